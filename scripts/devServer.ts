import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { createServer, type IncomingMessage, request } from 'node:http';
import { type AddressInfo, connect, createServer as createProbe } from 'node:net';
import { setTimeout as pause } from 'node:timers/promises';
import { startService } from '../service/startService';

/** The application finds the service on its own origin, so one server stands in front of service and bundler. */
const HOST = '127.0.0.1';
/** The bundler takes whichever loopback address the computer names first. */
const LOOPBACK = 'localhost';
const APP_PAGE = /^\/app\/?(\?|$)/;
const BUNDLER_PATH =
  /^\/(hot|message|symbolicate|logs|assets|_expo|favicon\.ico)\b|^[^?]*\.(bundle|map)(\?|$)/;

async function freePort() {
  const probe = createProbe().listen(0, HOST);
  await once(probe, 'listening');
  const { port } = probe.address() as AddressInfo;
  await once(probe.close(), 'close');
  return port;
}

async function startBundler() {
  const port = await freePort();
  // With CI set the bundler watches no files.
  const { CI: _, ...env } = process.env;
  const args = ['--import', './scripts/endWithParent.mjs', require.resolve('expo/bin/cli')];
  const bundler = spawn(process.execPath, [...args, 'start', '--localhost', '--port', `${port}`], {
    env: {
      ...env,
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
      INSTAGRAM_CLIENT_SECRET: '',
      MULTIPASS_US_SECRET: '',
    },
    stdio: ['ignore', 'inherit', 'inherit'],
  });
  bundler.on('exit', code => process.exit(code ?? 0));
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => bundler.kill(signal));
  process.on('exit', () => bundler.kill());
  while (!(await fetch(`http://${LOOPBACK}:${port}/status`).catch(() => undefined))) await pause(200);
  return port;
}

async function main() {
  const [service, bundlerPort] = await Promise.all([
    startService({ scenario: process.env.SCENARIO }),
    startBundler(),
  ]);
  const servicePort = Number(new URL(service.origin).port);

  function targetOf({ url = '/' }: IncomingMessage) {
    // Asked with "platform=android", the bundler would answer as it does a phone; the page reads its own URL.
    if (APP_PAGE.test(url)) return { port: bundlerPort, path: '/' };
    const path = url.replace(/^\/app\//, '/');
    return path !== url || BUNDLER_PATH.test(url) ? { port: bundlerPort, path } : { port: servicePort, path };
  }

  /** The service starts afresh for its own pages only, so it has to know who asks. */
  async function tellService({ url, headers }: IncomingMessage) {
    const head = request({ host: HOST, port: servicePort, method: 'HEAD', path: url, headers }).end();
    const [answer] = (await once(head, 'response')) as [IncomingMessage];
    answer.resume();
  }

  const server = createServer(async (incoming, response) => {
    const { method, headers, url = '/' } = incoming;
    // The service reads the scenario from the URL of the page.
    if (APP_PAGE.test(url)) await tellService(incoming);
    const forwarded = request({ host: LOOPBACK, method, headers, ...targetOf(incoming) }, answer => {
      response.writeHead(answer.statusCode ?? 502, answer.headers);
      answer.on('error', () => response.destroy()).pipe(response);
    });
    forwarded.on('error', () => response.destroy());
    response.on('close', () => forwarded.destroy());
    incoming.pipe(forwarded);
  });

  server.on('upgrade', (incoming, socket, head) => {
    const { port, path } = targetOf(incoming);
    const upstream = connect(port, LOOPBACK);
    const headers = Object.entries(incoming.headers).map(([name, value]) => `${name}: ${value}\r\n`);
    upstream.write(`GET ${path} HTTP/1.1\r\n${headers.join('')}\r\n`);
    upstream.write(head);
    upstream.on('error', () => socket.destroy()).pipe(socket);
    socket.on('error', () => upstream.destroy()).pipe(upstream);
  });

  const port = Number(process.env.PORT);
  await once(server.listen(port, HOST), 'listening');
  console.log(`Lumora runs at http://localhost:${port}; a saved change shows at once.`);
}

void main();
