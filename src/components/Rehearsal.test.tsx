/*
 * Walks one rehearsal from start to finish, with mocks that count the child's renders and effects.
 */
import { renderAsync, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from '@/kit/text/Text';
import { Rehearsal } from './Rehearsal';

const [rendered, effect] = [jest.fn(), jest.fn()];

function Child() {
  rendered();
  useEffect(effect);
  return <Text>Album</Text>;
}

it('renders its children without showing them or running their effects, and then lets them be', async () => {
  const tree = () => (
    <Rehearsal>
      <Child />
    </Rehearsal>
  );
  await renderAsync(tree());
  expect(rendered).toHaveBeenCalled();
  expect(effect).not.toHaveBeenCalled();
  expect(screen.toJSON()).toBeNull();

  rendered.mockClear();
  // The rehearsal is over by now and gives null, so even the new child element from tree() is not
  // rendered.
  await screen.rerenderAsync(tree());
  expect(rendered).not.toHaveBeenCalled();
});
