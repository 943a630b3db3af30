import type { Page } from '@playwright/test';

/** Opens the games for money. What the tutorial has uncovered takes no press for a second. */
export async function openCarrom(page: Page) {
  await page.getByTestId('main-tab-3').click();
  await page.getByTestId('carrom-end-Finish the tutorial').click();
  await page.waitForTimeout(1100);
}
