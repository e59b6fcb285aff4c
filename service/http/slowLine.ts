import { createHash, randomInt } from 'node:crypto';
import type { IncomingMessage } from 'node:http';
import { setTimeout as wait } from 'node:timers/promises';

const SHORTEST_MS = 300;
const LONGEST_MS = 3000;

/** SLOW_LINE asks for a slow line: as a number it is the seed, and anything else means a new one. */
export function askedSeed(): string | undefined {
  const { SLOW_LINE: asked } = process.env;
  if (!asked) return undefined;
  return /^\d+$/.test(asked) ? asked : String(randomInt(1_000_000));
}

/**
 * A line on which each exchange takes its own time, so that requests and responses overtake one another. The same
 * seed gives the same request the same time, whatever comes between.
 */
export class SlowLine {
  private readonly counts = new Map<string, number>();
  private readonly waysBack = new WeakMap<IncomingMessage, number>();

  constructor(private readonly seed: string) {}

  async there(request: IncomingMessage) {
    const name = `${request.method} ${request.url?.split('?')[0]}`;
    const count = (this.counts.get(name) ?? 0) + 1;
    this.counts.set(name, count);
    const chance = createHash('sha1').update(`${this.seed} ${name} ${count}`).digest();
    const whole = SHORTEST_MS + (chance.readUInt32BE(0) / 2 ** 32) * (LONGEST_MS - SHORTEST_MS);
    const there = (chance.readUInt32BE(4) / 2 ** 32) * whole;
    this.waysBack.set(request, whole - there);
    await wait(there);
  }

  async back(request: IncomingMessage) {
    await wait(this.waysBack.get(request) ?? 0);
  }
}
