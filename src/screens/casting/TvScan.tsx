import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { Sheet } from '@/components/dialogs/Sheet';
import { ZYRCAST_INTRO } from '@/core/featureConstants';
import { useTranslate } from '@/i18n/useTranslate';
import { OpeningShield } from '@/kit/modals/OpeningShield';
import { SafeAreaViewFixed } from '@/kit/screenFrame/SafeAreaViewFixed';
import { useRouteParams } from '@/navigation/navigation';
import { selectIsDoneZyrcastIntro, selectTvSession } from '@/state/selectors';
import { CastIntroduction } from './guide/CastIntroduction';
import { useFirstTimeHelp } from './guide/useFirstTimeHelp';
import { Scan } from './scanner/Scan';
import { CastSettings } from './session/CastSettings';

/** The cast sheet of a playlist: its running cast, or the way to a new one. */
export function TvScan() {
  const t = useTranslate();
  const { playlistId = -1 } = useRouteParams<'TvScan'>();
  const casts = useSelector(selectTvSession);
  const [tvLoginToken, setTvLoginToken] = useState(casts?.sessionIds[playlistId]?.[0] ?? '');
  const intro = useFirstTimeHelp(ZYRCAST_INTRO, selectIsDoneZyrcastIntro);

  function step() {
    if (tvLoginToken) return <CastSettings tvLoginToken={tvLoginToken} setTvLoginToken={setTvLoginToken} />;
    if (!intro.isShown) return <Scan setTvLoginToken={setTvLoginToken} />;
    return <CastIntroduction buttonTl="playlists.tv.okayISeeTheQrCode" onPress={intro.acknowledge} />;
  }
  return (
    <Sheet hasCloseBtn={false} label={t('playlists.tv.castToTv')}>
      <SafeAreaViewFixed edges={['bottom']} style={styles.content}>
        {step()}
        <OpeningShield key={`${!!tvLoginToken} ${intro.isShown}`} />
      </SafeAreaViewFixed>
    </Sheet>
  );
}

const styles = StyleSheet.create({ content: { flexShrink: 1, paddingTop: 28 } });
