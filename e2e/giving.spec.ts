import type { Page } from '@playwright/test';
import {
  ann,
  at,
  device,
  enterPin,
  expect,
  expectTrueResult,
  payWhileOffline,
  popup,
  pressOk,
  signedIn,
  test,
} from './journey';

const payButton = (page: Page) => at(page, 'payment_confirmation_button_payment_confirm_button');

/** Leads a member to the confirmation of what is given. */
async function giveTo(page: Page, project: string, digits: string) {
  await signedIn(page);
  await device(page, 'open', 'quorraScreen');
  await page.getByText(project).click();
  await at(page, 'project_details_fund_button').click();
  await at(page, 'fund_immediately_screen_amount_input_text_input_amount').pressSequentially(
    digits,
  );
  await at(page, 'fund_immediately_screen_fundBtn_button').click();
}

test('a member gives to a project once, with the card that is marked', async ({
  page,
  sandbox,
}) => {
  await giveTo(page, 'Clean Reefs', '1250');
  await payWhileOffline(page, sandbox, payButton(page));
  await enterPin(page, '1111');
  await expect(page.getByText('PIN is invalid.')).toBeVisible();
  await enterPin(page);
  await expect(page.getByText('You funded')).toBeVisible();
  expect(await expectTrueResult(page, sandbox)).toMatchObject({
    from: 'card-1001-0',
    to: 'Reef Keepers',
    left: 1_250,
  });
});

test('a project that ends before it is paid gets nothing, and is offered no more', async ({
  page,
  sandbox,
}) => {
  await giveTo(page, 'Clean Reefs', '1250');
  const check = await sandbox.hold({ operation: 'verificationProjectForDonate' });
  await payButton(page).click();
  await enterPin(page);
  await check.asked();
  await sandbox.member(ann, { projects: [] });
  await check.comes();
  await expect(popup(page)).toHaveText('This project has ended.');
  await pressOk(page);
  await expect(popup(page)).toBeHidden();
  expect(await sandbox.ledger()).toEqual([]);
  for (const left of ['Confirmation', 'Fund Immediately', 'Project Summary']) {
    await page.getByText(left, { exact: true }).waitFor();
    await page.goBack();
  }
  await expect(page.getByText('No project found')).toBeVisible();
});
