/** How many different scenes there are; pictures beyond that number show them again. */
export const SCENE_COUNT = 60;

/** Width and height of a scene's original: mostly landscape, every third portrait, some square. */
export function sceneFormat(scene: number): [number, number] {
  const index = Math.abs(scene) % SCENE_COUNT;
  if (index % 10 === 9) return [2000, 2000];
  return index % 3 === 1 ? [1800, 2400] : [2400, 1800];
}

export const sceneKinds = [
  'mountains',
  'sunset',
  'forest',
  'city',
  'meadow',
  'lake',
  'dunes',
  'aurora',
  'flowers',
  'beach',
  'balloons',
  'autumn',
] as const;

export type SceneKind = (typeof sceneKinds)[number];

/** The number of a scene of one kind; each kind has five variations. */
export const sceneOf = (kind: SceneKind, variation: number) =>
  sceneKinds.indexOf(kind) + sceneKinds.length * (variation % (SCENE_COUNT / sceneKinds.length));

export function describeScene(scene: number): { kind: SceneKind; variation: number } {
  const index = Math.abs(scene) % SCENE_COUNT;
  const kind = sceneKinds[index % sceneKinds.length] ?? 'lake';
  return { kind, variation: Math.floor(index / sceneKinds.length) };
}
