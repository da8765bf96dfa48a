import type { Page } from '@playwright/test';

/** Chooses the next half hour that a provider can come. */
export async function chooseVisitTime(page: Page): Promise<void> {
  await page.getByRole('button', { name: 'Date And Time' }).tap();
  await page.getByRole('button', { name: 'Confirm', exact: true }).tap();
}
