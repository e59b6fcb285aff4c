import type { Page } from '@playwright/test';

/** The way to the connection that Playwright itself watches the page through; it has no public one. */
interface Watched {
  _connection: {
    toImpl(page: Page): {
      delegate: { _mainFrameSession: { _client: { send(method: string): Promise<void> } } };
    };
  };
}

/**
 * While Playwright listens to the network, the browser copies every picture that the page has let go of, all at once
 * when memory is cleaned up. That can take longer than anything the page does, and no user's browser does it.
 */
export async function withoutRecording(page: Page, action: () => Promise<void>) {
  const connection = (page as unknown as Watched)._connection.toImpl(page).delegate._mainFrameSession._client;
  await connection.send('Network.disable');
  await action();
  await connection.send('Network.enable');
}
