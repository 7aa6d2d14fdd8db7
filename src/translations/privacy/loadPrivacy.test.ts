import { CONTACT_EMAIL } from '@/services/settings';

import { LANGUAGE_OPTIONS } from '../useLanguageStore';
import { loadPrivacy, type Privacy } from './loadPrivacy';

/** The paragraphs and list items of each section, by number. */
const shape = ({ sections }: Privacy) =>
  sections.map(({ title, text }) => [
    parseInt(title, 10),
    text.split('\n').map((line) => line.slice(0, 2) === '- '),
  ]);

test.each(LANGUAGE_OPTIONS)('the policy in $locale says as much as the Bulgarian one', async ({ locale }) => {
  const policy = await loadPrivacy(locale);
  expect(shape(policy)).toEqual(shape(await loadPrivacy('bg')));
  expect(policy.sections).toHaveLength(10);
  expect(policy.sections[9]!.text).toContain(CONTACT_EMAIL);
});

test('a language without a policy gets the Bulgarian one', async () => {
  expect(await loadPrivacy('constructor')).toBe(await loadPrivacy('bg'));
});
