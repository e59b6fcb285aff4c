import { inTurn } from './inTurn';

test('a change waits for the one before it, also for a refused one; another thing does not', async () => {
  const sent: string[] = [];
  let refuse = (_reason: Error) => {};
  const send = (name: string) => () => {
    sent.push(name);
    return Promise.resolve(name);
  };
  const first = inTurn('switch', () => {
    sent.push('on');
    return new Promise((_resolve, reject) => {
      refuse = reject;
    });
  });
  const second = inTurn('switch', send('off'));
  await inTurn('other switch', send('other'));
  expect(sent).toEqual(['on', 'other']);
  refuse(new Error('no'));
  await expect(first).rejects.toThrow('no');
  await expect(second).resolves.toBe('off');
});
