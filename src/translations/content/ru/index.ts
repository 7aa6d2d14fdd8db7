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
    'facts/1': () => import('./facts/january'),
    'facts/2': () => import('./facts/february'),
    'facts/3': () => import('./facts/march'),
    'facts/4': () => import('./facts/april'),
    'facts/5': () => import('./facts/may'),
    'facts/6': () => import('./facts/june'),
    'facts/7': () => import('./facts/july'),
    'facts/8': () => import('./facts/august'),
    'facts/9': () => import('./facts/september'),
    'facts/10': () => import('./facts/october'),
    'facts/11': () => import('./facts/november'),
    'facts/12': () => import('./facts/december'),
    'facts/general': () => import('./facts/general'),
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
