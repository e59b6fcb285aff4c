import { availableParallelism } from 'node:os';
import { drawAhead } from '../service/media/drawAhead';
import { seedWorld } from '../service/world/seedWorld';
import { World } from '../service/world/world';

const world = new World();
seedWorld(world);
void drawAhead(world, availableParallelism()).finally(() => world.close());
