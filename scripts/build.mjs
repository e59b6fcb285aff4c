import { build, checkBuildValues } from './setup.mjs';

checkBuildValues();
await build();
