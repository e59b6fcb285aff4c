import { checkPort } from './checkPort.mjs';
import { checkBuildValues, checkNode, install, serve } from './setup.mjs';

checkNode();
checkBuildValues();
const port = await checkPort('npm run dev');
await install();
await serve('scripts/devServer.ts', { PORT: String(port) });
