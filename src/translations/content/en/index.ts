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
    'routes/april-uprising': () => import('./routes/april-uprising'),
    'routes/levski-path': () => import('./routes/levski-path'),
    'routes/heroes-revolution': () => import('./routes/heroes-revolution'),
    'routes/medieval-bulgaria': () => import('./routes/medieval-bulgaria'),
    'routes/monasteries': () => import('./routes/monasteries'),
    'routes/revival': () => import('./routes/revival'),
    'routes/liberation-war': () => import('./routes/liberation-war'),
    'routes/thracian-heritage': () => import('./routes/thracian-heritage'),
    'routes/nature-wonders': () => import('./routes/nature-wonders'),
    'routes/ilinden-preobrazhenie': () => import('./routes/ilinden-preobrazhenie'),
    'routes/bulgarian-tsars': () => import('./routes/bulgarian-tsars'),
    'routes/black-sea-odyssey': () => import('./routes/black-sea-odyssey'),
    trips: () => import('./trips'),
    'facts/general': () => import('./facts/general'),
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
    'sites/64': () => import('./sites/064-rilski-manastir'),
    'sites/208': () => import('./sites/208-tsepina'),
    'sites/209': () => import('./sites/209-krepost-ustra'),
    'sites/210': () => import('./sites/210-antichen-stadion'),
    'sites/211': () => import('./sites/211-kazanlashka-grobnitsa'),
    'sites/212': () => import('./sites/212-zemenski-manastir'),
    'sites/213': () => import('./sites/213-glozhenski-manastir'),
    'sites/214': () => import('./sites/214-cherepishki-manastir'),
    'sites/215': () => import('./sites/215-sveti-chetirideset-machenitsi'),
    'sites/216': () => import('./sites/216-stariyat-plovdiv'),
    'sites/217': () => import('./sites/217-muzey-na-rozata'),
    'sites/218': () => import('./sites/218-zheravna'),
    'sites/219': () => import('./sites/219-muzey-velingrad'),
    guide: () => import('./guide'),
    ...voiceStories(() => import('./voices')),
  },
};
