import type { Story } from '@/rules/guide/stories';

/** The Bulgarian text of a story. `tc` knows it in the language of the screen. */
export async function loadTale({ source, of }: Story): Promise<string> {
  if (source === 'creature') return of.nameBg;
  return [of.descriptionBg, of.teaserBg].filter(Boolean).join('\n\n');
}
