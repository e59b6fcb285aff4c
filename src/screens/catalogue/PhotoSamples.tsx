/*
 * Builds a handful of made-up people at module load and draws them, with generated photos, as
 * samples of the image and avatar components. The names become people, and mapAvatarFromProps
 * turns these into the two lists that AvatarCount shows. The component itself holds no state; what
 * it reads while rendering is useLargeText, whose negation goes to some of the avatars.
 */
import { StyleSheet, View } from 'react-native';
import { AvatarCount } from '@/components/avatar/AvatarCount';
import { MemberAvatar } from '@/components/avatar/MemberAvatar';
import { mapAvatarFromProps } from '@/components/avatar/mapAvatarFromProps';
import { BounceIconBar } from '@/components/image/BounceIconBar';
import { Image } from '@/components/image/Image';
import { useLargeText } from '@/components/shownState';
import { NText } from '@/components/text/NText';
import { samplePhoto } from './samplePhoto';

/**
 * Each value is used twice in samplePhoto, as the number drawn on the photo and as the orientation
 * it is stored in. Image gets the same value, so its turning can be checked by whether the number
 * stands upright.
 */
const orientations = [1, 2, 3, 4, 5, 6, 7, 8];

const names = ['Hannah Brooks', 'Tom Anders Lind', 'Katrin', 'Yuki Mori', 'Sam Reed', 'Ana Paz'];
/**
 * Indexes 1 and 4 get a photo (Tom Anders Lind and Sam Reed). For the others the condition is
 * false, and spreading false adds no avatar key at all.
 */
const people = names.map((fullName, index) => ({
  fullName,
  username: fullName,
  ...(index % 3 === 1 && { avatar: { url: samplePhoto(index) } }),
}));
const [owner, ...others] = people;
/**
 * Tom Anders Lind and Katrin are contributors, Yuki Mori is the one invite. The newAudience key
 * equals Katrin's username, which is the full name here.
 */
const few = mapAvatarFromProps({
  sharing: { owner, contributors: others.slice(0, 2), invites: others.slice(2, 3) },
  newAudience: { Katrin: true },
});
/**
 * Listing the five others twice gives ten contributors, so usernames repeat in this list.
 */
const many = mapAvatarFromProps({
  sharing: { owner, contributors: [...others, ...others] },
  newAudience: { 'Ana Paz': true },
});

export function PhotoSamples() {
  const mobileLegibilityDisabled = !useLargeText();
  return (
    <>
      <View style={styles.grid}>
        {orientations.map(orientation => (
          <Image
            key={orientation}
            source={{ uri: samplePhoto(orientation, orientation) }}
            width={80}
            height={60}
            orientation={orientation}
            style={styles.photo}
          />
        ))}
      </View>
      <NText typeScale="bodySmall" text="Broken, and loading with its progress" />
      <View style={styles.grid}>
        <Image
          source={{ uri: '/desk/never' }}
          width={109}
          height={109}
          isDisplayBroken
          style={styles.photo}
        />
        <BounceIconBar progress={60} />
      </View>
      <View style={styles.grid}>
        <MemberAvatar
          firstName="Hannah"
          lastName="Brooks"
          size="large"
          isOwner
          {...{ mobileLegibilityDisabled }}
        />
        <MemberAvatar firstName="Hannah" lastName="Brooks" size="default" index={1} withShadow />
        <MemberAvatar source={{ uri: samplePhoto(3) }} size="default" isNew />
        <MemberAvatar firstName="Katrin" isTranslucent {...{ mobileLegibilityDisabled }} />
      </View>
      <AvatarCount avatars={few} plusIcon {...{ mobileLegibilityDisabled }} />
      <AvatarCount avatars={many} stackable withShadow {...{ mobileLegibilityDisabled }} />
    </>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10 },
  photo: { borderRadius: 4 },
});
