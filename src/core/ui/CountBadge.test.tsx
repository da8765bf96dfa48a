import { render } from '@testing-library/react';
import { CountBadge } from './CountBadge';

test.each([
  [-2, ''],
  [0, ''],
  [9, '9'],
  [10, '9+'],
])('a count of %d shows "%s"', (count, text) => {
  expect(render(<CountBadge count={count} />).container.textContent).toBe(text);
});
