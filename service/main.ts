/*
 * Starts the service with port, host and scenario from the environment and, once it has started,
 * has pictures drawn in the background. If the start fails, it prints the reason and exits with
 * code 1.
 */
import { drawAhead } from './media/drawAhead';
import { startService } from './startService';

/**
 * An empty PORT counts as unset because of the || operator, so it gives 4100 and not 0.
 */
const port = Number(process.env.PORT || 4100);

// Loopback unless told otherwise: the service lets anybody who reaches it act as anybody.
const host = process.env.SERVICE_HOST || undefined;

startService({ port, host, scenario: process.env.SCENARIO }).then(
  service => {
    const isEverywhere = host === '0.0.0.0' || host === '::';
    console.log(`Lumora runs at http://${!host || isEverywhere ? 'localhost' : host}:${port}`);
    if (host) console.log(`It listens on ${host}: whoever reaches that address can use it and its desk.`);
    const stop = () => service.close().then(() => process.exit(0));
    process.on('SIGINT', stop);
    process.on('SIGTERM', stop);
    // Not awaited; the catch keeps a failed drawing from becoming an unhandled rejection, which
    // would end the process.
    drawAhead(service.world, 1).catch((error: Error) =>
      console.error(`No pictures can be drawn: ${error.message}`),
    );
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
