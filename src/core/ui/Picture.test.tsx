import { onlineManager } from '@tanstack/react-query';
import { act, render } from '@testing-library/react';
import type { ImageProps } from 'expo-image';
import { Picture } from './Picture';
import { retryPictures } from './useFailedPicture';

let image: ImageProps;
jest.mock('expo-image', () => ({
  Image: (props: ImageProps) => {
    image = props;
    return null;
  },
}));

test.each([
  ['a refresh', retryPictures],
  [
    'a loss of the network',
    () => {
      onlineManager.setOnline(false);
      onlineManager.setOnline(true);
    },
  ],
])('a picture that failed gives way to its fallback, and is tried again after %s', (_what, comeBack) => {
  render(<Picture source="https://example.com/a.webp" fallback={7} />);
  act(() => image.onError?.({ error: 'Not found' }));
  expect(image.source).toBe(7);
  act(comeBack);
  expect(image.source).toBe('https://example.com/a.webp');
});
