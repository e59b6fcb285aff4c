import { device } from './device';

type Task = (body: { data: unknown; error: null }) => Promise<unknown>;

export const definedTasks = new Map<string, Task>();

export function defineTask(name: string, task: Task) {
  definedTasks.set(name, task);
  for (const data of device.waitingPushes.splice(0)) setTimeout(() => task({ data, error: null }));
}
