import { HERO_VOICES } from '@/data/guide/voices';

import type { VoiceTexts } from './language';

type Texts = Readonly<Record<string, VoiceTexts>>;

/** One story for each hero. All of them load from the same file, because they are short. */
export const voiceStories = (load: () => Promise<{ texts: Texts }>) =>
  Object.fromEntries(
    Object.keys(HERO_VOICES).map((slug) => [
      `voices/${slug}`,
      async () => ({ texts: (await load()).texts[slug] }),
    ]),
  );
