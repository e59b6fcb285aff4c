import { drawFramesAhead } from '../frameSpecs/drawFrame';
import { pictureFile } from './pictureFiles';
import { SCENE_COUNT } from './scenes';

/** Draws the small pictures before anybody asks, so that the first look at an album is quick. */
export async function drawAhead() {
  const files = new Map<string, Buffer>();
  for (const size of ['thumbnail', 'preview'] as const) {
    for (let scene = 0; scene < SCENE_COUNT; scene += 1) {
      await pictureFile({ files }, { key: '', id: scene, scene, orientation: 1 }, size);
    }
  }
  await drawFramesAhead();
}
