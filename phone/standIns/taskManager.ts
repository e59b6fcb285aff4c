type Task = (body: { data: unknown; error: null }) => Promise<unknown>;

export const definedTasks = new Map<string, Task>();

export const defineTask = (name: string, task: Task) => void definedTasks.set(name, task);
