/*
 * Collects portraits, scene pictures and frame drawings as functions not yet called, then lets
 * several workers call them one after another until none is left.
 */
import { frameDrawings } from '../frameSpecs/drawFrame';
import type { World } from '../world/world';
import { portraitFile } from './drawPortrait';
import { pictureFile } from './pictureFiles';
import { portraits } from './portraits';
import { SCENE_COUNT } from './scenes';

/** Draws what lists and albums show before anybody asks, so many pictures at a time. */
export async function drawAhead(world: World, sideBySide: number) {
  const pictures = [
    ...Array.from({ length: SCENE_COUNT }, (_, scene) => ({ key: '', id: scene, scene, orientation: 1 })),
    ...[...world.pictures.values()].filter(({ orientation }) => orientation !== 1),
  ];
  const drawings = [
    ...[...portraits.keys()].map(name => () => portraitFile(name)),
    ...(['thumbnail', 'preview'] as const).flatMap(size =>
      pictures.map(picture => () => pictureFile(world, picture, size)),
    ),
    ...frameDrawings(),
  ].values();
  // All workers loop over the same iterator, so each drawing is taken once and a slow one holds up
  // its own worker alone.
  const drawRest = async () => {
    for (const draw of drawings) await draw();
  };
  await Promise.all(Array.from({ length: sideBySide }, drawRest));
}
