import { drawAhead } from './media/drawAhead';
import { startService } from './startService';

const port = Number(process.env.PORT || 4100);

startService({ port, scenario: process.env.SCENARIO }).then(
  service => {
    console.log(`Lumora runs at http://localhost:${port}`);
    const stop = () => service.close().then(() => process.exit(0));
    process.on('SIGINT', stop);
    process.on('SIGTERM', stop);
    drawAhead().catch((error: Error) => console.error(`No pictures can be drawn: ${error.message}`));
  },
  (error: NodeJS.ErrnoException) => {
    console.error(
      error.code === 'EADDRINUSE'
        ? `Port ${port} is in use. Stop the other program or choose a port, for example PORT=4200 npm start.`
        : error.message,
    );
    process.exit(1);
  },
);
