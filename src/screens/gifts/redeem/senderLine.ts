import type { Greeting } from '@/core/records/giftRecords';

const forms = ['one', 'two', 'othersOne'] as const;

/** Names the first two authors and counts the others. */
export function senderLine(greetings: readonly Greeting[]) {
  const [first, second] = greetings;
  return {
    tl: `gifting.greetingBodyRecipient.${forms[greetings.length - 1] ?? 'othersMany'}`,
    tp: { sender1: first?.firstName ?? '', sender2: second?.firstName ?? '', count: greetings.length - 2 },
  } as const;
}
