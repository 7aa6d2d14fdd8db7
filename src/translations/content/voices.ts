import { HERO_VOICES } from '@/data/guide/voices';

import type { VoiceTexts } from './language';

type Texts = Readonly<Record<string, VoiceTexts>>;

/** What the heroes say is short enough for one file in each language. */
export const voiceStories = (load: () => Promise<{ texts: Texts }>) =>
  Object.fromEntries(
    Object.keys(HERO_VOICES).map((slug) => [
      `voices/${slug}`,
      async () => ({ texts: (await load()).texts[slug] }),
    ]),
  );
