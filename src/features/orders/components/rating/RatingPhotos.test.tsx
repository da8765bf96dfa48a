import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { eventBus } from '@/core/utils/emitters';
import { chooseImages } from '@/core/utils/photos';
import { RatingPhotos } from './RatingPhotos';

jest.mock('@/core/utils/photos');

function Rating() {
  const [photos, setPhotos] = useState<string[]>([]);
  return <RatingPhotos photos={photos} onChange={setPhotos} />;
}

test('photos stay when others, chosen before them, take longer to load', async () => {
  const loaded: ((photos: string[]) => void)[] = [];
  jest.mocked(chooseImages).mockImplementation(() => new Promise((resolve) => loaded.push(resolve)));
  eventBus.on('showBottomSheet', ({ content }) => render(content));
  render(<Rating />);

  fireEvent.click(screen.getByRole('button', { name: 'Photos 0/6' }));
  fireEvent.click(screen.getByText('Choose from Gallery'));
  fireEvent.click(screen.getByText('Choose from Gallery'));
  await act(async () => loaded[1](['soup.jpeg']));
  await act(async () => loaded[0](['noodles.jpeg', 'tea.jpeg']));
  expect(screen.getByRole('button', { name: 'Photos 3/6' })).toBeTruthy();
});
