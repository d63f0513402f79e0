import { expect, test } from '@playwright/test';
import { newAccount, signIn } from './people';

test('a lesson in a language without a voice leads to the voices, but asks first', async ({
  page,
  request,
}) => {
  await page.addInitScript(() => {
    const turkish = { name: 'Yelda', lang: 'tr-TR', voiceURI: 'yelda', localService: true };
    speechSynthesis.getVoices = () => [turkish as SpeechSynthesisVoice];
  });
  const { phone } = await newAccount(request);
  await signIn(page, phone);

  await page.goto('/#/lesson/english-a2/0');
  const link = page.getByRole('link', { name: 'Проверить голоса' });
  await link.click();
  await page.getByRole('button', { name: 'Остаться' }).click();
  await link.click();
  await page.getByRole('button', { name: 'Выйти' }).last().click();
  await expect(page).toHaveURL(/#\/voices$/);

  const card = (name: string) => page.getByRole('region', { name });
  await expect(card('Узбекский')).toContainText('Приблизительно');
  await expect(card('Узбекский')).toContainText('Yelda');
  await expect(card('Английский').getByRole('button').first()).toBeDisabled();
  await page.getByText('Голоса на устройстве: 1').click();
  await expect(page.getByText('Yelda · tr-TR', { exact: true })).toBeVisible();
});
