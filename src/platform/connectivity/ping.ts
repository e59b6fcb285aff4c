/** One HEAD request; any response counts, because it shows that the other side was reached. */
export async function ping(url: string, timeout: number): Promise<boolean> {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), timeout);
  try {
    await fetch(url, { method: 'HEAD', credentials: 'omit', cache: 'no-store', signal: controller.signal });
    return true;
  } catch {
    return false;
  } finally {
    clearTimeout(timer);
  }
}

export const REACHABILITY_TIMEOUT = 10_000;
