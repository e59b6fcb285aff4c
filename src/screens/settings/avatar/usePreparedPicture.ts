import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import i18n from '@/i18n/i18n';
import { fileDownload } from '@/platform/fileDownload';
import { imageTools } from '@/platform/imageTools';
import type { PixelSize } from '@/platform/imageTools/types';
import { useToast } from '@/state/notifications/toastHooks';
import { CENTRED, framingSize } from './avatarFraming';

export interface PreparedPicture {
  uri: string;
  size: PixelSize;
}

interface PictureSource {
  cloudAvatar?: string | undefined;
  galleryAvatar?: string | undefined;
}

async function download(url: string) {
  const { statusCode, path } = await fileDownload.start({ url, fileName: `avatar-${Date.now()}.jpg` })
    .promise;
  if (statusCode !== 200) throw new Error(`The picture's server responded with ${statusCode}`);
  return path;
}

async function processSourceImage({
  cloudAvatar,
  galleryAvatar = '',
}: PictureSource): Promise<PreparedPicture> {
  const file = cloudAvatar ? await download(cloudAvatar) : galleryAvatar;
  const size = framingSize(await imageTools.size(file));
  return { uri: await imageTools.render(file, { size, format: 'jpeg' }), size };
}

/** The new picture as a local file of a handy size, and how the user has framed it. */
export function usePreparedPicture(first: PictureSource) {
  const toast = useToast();
  const hasFirst = Boolean(first.cloudAvatar || first.galleryAvatar);
  const [picture, setPicture] = useState<PreparedPicture>();
  const [isImageLoading, setIsImageLoading] = useState(hasFirst);
  const framing = useSharedValue(CENTRED);
  const wanted = useRef<PictureSource>(undefined);

  async function prepare(source: PictureSource) {
    wanted.current = source;
    setIsImageLoading(true);
    const prepared = await processSourceImage(source).catch(() => undefined);
    if (wanted.current !== source) return;
    setIsImageLoading(false);
    if (!prepared) return toast.say(i18n.t('contents.couldNotProcessItem'));
    framing.value = CENTRED;
    setPicture(prepared);
  }

  const prepareFirst = useEffectEvent(() => hasFirst && prepare(first));
  useEffect(() => {
    void prepareFirst();
    return () => {
      wanted.current = undefined;
    };
  }, []);
  return { picture, isImageLoading, framing, prepare };
}
