import { artifacts } from './artifacts';
import { badges } from './badges';
import { cards } from './cards';
import { gallery } from './gallery';
import { heroes } from './heroes';
import { levels } from './levels';
import { messages } from './messages';
import { myths } from './myths';
import { poems } from './poems';
import { rewards } from './rewards';
import { routes } from './routes';
import { sites } from './sites';
import type { Language } from '../language';
import { voiceStories } from '../voices';

export const language: Language = {
  names: {
    artifacts,
    badges,
    cards,
    gallery,
    heroes,
    levels,
    messages,
    myths,
    poems,
    rewards,
    routes,
    sites,
  },
  stories: {
    places: () => import('./places'),
    trips: () => import('./trips'),
    guide: () => import('./guide'),
    ...voiceStories(() => import('./voices')),
    'sites/64': () => import('./sites/064-rilski-manastir'),
    'routes/april-uprising': () => import('./routes/april-uprising'),
    'routes/heroes-revolution': () => import('./routes/heroes-revolution'),
    'routes/medieval-bulgaria': () => import('./routes/medieval-bulgaria'),
    'routes/monasteries': () => import('./routes/monasteries'),
    'routes/revival': () => import('./routes/revival'),
    'routes/liberation-war': () => import('./routes/liberation-war'),
    'routes/thracian-heritage': () => import('./routes/thracian-heritage'),
    'routes/nature-wonders': () => import('./routes/nature-wonders'),
    'routes/bulgarian-tsars': () => import('./routes/bulgarian-tsars'),
    'routes/black-sea-odyssey': () => import('./routes/black-sea-odyssey'),
  },
};
