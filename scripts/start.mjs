import { checkPort } from './checkPort.mjs';
import { build, checkBuildValues, checkNode, install, serve } from './setup.mjs';

checkNode();
checkBuildValues();
await checkPort('npm start');
await install();
await build();
await serve('service/main.ts');
