import type { Page } from '@playwright/test';

/**
 * Chooses the next half hour that a provider can come. In the first minute of an hour, the full hour that the
 * form proposes is too early by the time it is confirmed.
 */
export async function chooseVisitTime(page: Page): Promise<void> {
  await page.getByRole('button', { name: 'Date And Time' }).tap();
  await page.getByRole('radio', { name: '30', exact: true }).tap();
  await page.getByRole('button', { name: 'Confirm', exact: true }).tap();
}
