import { render } from '@testing-library/react-native';
import { App } from './App';

test('x', () => {
  const r = render(<App />);
  expect(r.getByText('Loading...')).toBeTruthy();
});
