import { checkPort } from './checkPort.mjs';
import { build, checkBuildValues, checkNode, install, run } from './setup.mjs';

checkNode();
checkBuildValues();
await checkPort('npm start');
await install();
await build();
const { code } = await run(process.execPath, ['--import', 'tsx', 'service/main.ts'], { quiet: false });
process.exit(code);
