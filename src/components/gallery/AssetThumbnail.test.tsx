/*
 * Checks which length label a video thumbnail shows, with a fixed answer in place of the real
 * still.
 */
import { render, screen } from '@testing-library/react-native';
import { AssetThumbnail } from './AssetThumbnail';

jest.mock('@/platform/videoStill', () => ({ takeVideoStill: async () => 'still' }));

it.each([
  [{ duration: 90 }, '15', ['15s']],
  [{ duration: 90, startTime: 5, endTime: 12.4 }, '15', ['7s']],
  [{ duration: 15.9 }, '15', []],
  [{ duration: 90 }, '90', []],
])(
  'names what is left of a video that is longer than allowed: %j, %s seconds',
  async (times, limit, parts) => {
    render(<AssetThumbnail item={{ uri: 'a', type: 'video', ...times }} index={0} maxVideoLength={limit} />);
    await screen.findByTestId('thumb0', {}, { timeout: 30_000 });
    expect(screen.queryAllByText(/\d+s/).map(text => `${text.props.children}`)).toEqual(parts);
  },
);
