import { storageKey } from '../media/mediaUrls';
import { sceneFormat } from '../media/scenes';
import type { Person, Picture } from './records';
import type { World } from './world';

/** Adds a drawn picture to someone's storage. Many pictures share a scene, so thousands cost no drawing. */
export function makePicture(world: World, owner: Pick<Person, 'id'>, fields: Partial<Picture> = {}): Picture {
  const id = world.nextId();
  const scene = fields.scene ?? id;
  const [width, height] = sceneFormat(scene);
  const picture: Picture = {
    id,
    key: storageKey(owner.id, `picture ${id}`),
    ownerId: owner.id,
    albumId: 0,
    orientation: 1,
    filename: `IMG_${String(id % 10000).padStart(4, '0')}.jpg`,
    caption: '',
    takenAt: Date.now(),
    duration: 0,
    width,
    height,
    bytes: 900_000 + (id % 37) * 41_000,
    ...fields,
    scene,
  };
  world.pictures.set(id, picture);
  return picture;
}

/** Gives someone a copy of a picture under the same digest, as happens when friends send photos. */
export function copyPicture(world: World, picture: Picture, owner: Person, albumId: number): Picture {
  const key = picture.key.replace(/^\d+\/\d+_/, `${owner.id}/${owner.id}_`);
  const copy = { ...picture, id: world.nextId(), key, ownerId: owner.id, albumId };
  world.pictures.set(copy.id, copy);
  const file = world.files.get(picture.key);
  if (file) world.files.set(key, file);
  return copy;
}
