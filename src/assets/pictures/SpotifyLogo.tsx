import { Circle, Path, Text } from 'react-native-svg';
import { FONT_FAMILY_BODY_BOLD } from '@/platform/appConfig';
import { Picture, tone } from './pictureParts';

const GREEN = '#17A34A';

export const SpotifyLogo = () => (
  <Picture size={[113, 34]} accessibilityLabel="Spotify">
    <Circle cx={17} cy={17} r={17} fill={GREEN} />
    <Path d="M14.5 22V11l9-2v11" stroke={tone.white} strokeWidth={2.2} strokeLinejoin="round" />
    <Circle cx={12.2} cy={22.5} r={3.3} fill={tone.white} />
    <Circle cx={21.2} cy={20.5} r={3.3} fill={tone.white} />
    <Text x={40} y={24} fontFamily={FONT_FAMILY_BODY_BOLD} fontSize={20} fill={GREEN}>
      Spotify
    </Text>
  </Picture>
);
