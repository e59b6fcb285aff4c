import { chromium } from '@playwright/test';
import { openLogin, signIn } from '../../journeys/lumoraTest';
import { addEntry, conversationOf } from '../../service/friends/conversations';
import { friendshipWith } from '../../service/friends/friendships';
import { sendToFriend } from '../../service/friends/sendToFriend';
import { digestOf } from '../../service/media/mediaUrls';
import { startService } from '../../service/startService';
import { findPerson } from '../../service/world/findRecords';
import { makePicture } from '../../service/world/makePicture';
import type { World } from '../../service/world/world';
import { findChromium } from '../findChromium';
import { rideToEnd } from './support/rideToEnd';

// Scrolls from the newest of 1,000 messages to the oldest, whose pages are fetched on the way.

const MESSAGES = 1000;
const HOUR_MS = 3_600_000;

/** Photos either way, each exchange followed by a comment. */
function fillConversation(world: World) {
  const [hannah, daniel] = [findPerson(world, 'hannah'), findPerson(world, 'daniel')];
  const friendship = hannah && daniel && friendshipWith(world, hannah, daniel.username);
  if (!hannah || !daniel || !friendship) throw new Error('Nobody to measure with');
  for (let turn = 0; conversationOf(world, friendship).length < MESSAGES; turn += 1) {
    const [sender, receiver] = turn % 2 ? [hannah, daniel] : [daniel, hannah];
    const at = Date.now() - (MESSAGES - turn) * HOUR_MS;
    const pictures = Array.from({ length: 1 + (turn % 6) }, (_, scene) =>
      makePicture(world, sender, { scene }),
    );
    const sent = sendToFriend(world, friendship, sender, pictures, at);
    if (!sent) throw new Error('The photos were not sent');
    const digest = digestOf(pictures[0]?.key ?? '');
    const remark = { id: world.nextId(), text: 'What a day that was!', digest, about: sent.entry };
    addEntry(world, friendship, { actorId: receiver.id, remark }, at + 1);
  }
}

async function main() {
  const service = await startService();
  fillConversation(service.world);
  const browser = await chromium.launch({ executablePath: findChromium() });
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await page.goto(`${service.origin}/app/`);
  await openLogin(page);
  await signIn(page, 'hannah');
  await page.getByRole('tab', { name: 'More' }).click();
  await page.getByText('Friends', { exact: true }).click();
  await page.getByRole('button', { name: /^Daniel Reyes/ }).click();
  await page.getByTestId('conversation').locator('img').first().waitFor();
  await page.waitForTimeout(2000);

  await rideToEnd(page, {
    testID: 'conversation',
    lastText: /accepted (the|your) friend request/i,
    lastName: 'The oldest message',
  });
  await browser.close();
  await service.close();
}

void main();
