/** Whole minutes of an estimate, or 0 if the text has no number. */
export function minutesOf(estimate: number | string): number {
  return Math.max(0, Number.parseInt(String(estimate), 10) || 0);
}

/** Texts for the minutes left, and how far the ring is filled. It is never quite full. */
export function arrivalIn(minutesLeft: number) {
  const minutes = Math.min(minutesLeft, 30);
  const progress = Math.min((30 - minutes) / 30, 0.8);
  if (minutes < 5) {
    return { timeRemaining: 'Arriving Soon', statusMessage: 'Your order is almost here!', progress };
  }
  const from = Math.min(Math.floor(minutes / 5) * 5, 25);
  return {
    timeRemaining: `${from} - ${from + 5} mins`,
    statusMessage: 'Your order is on the way',
    progress,
  };
}
