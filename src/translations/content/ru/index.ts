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
    trips: () => import('./trips'),
    places: () => import('./places'),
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
    'sites/1': () => import('./sites/001-nikola-vaptsarov'),
    'sites/2': () => import('./sites/002-neofit-rilski'),
    'sites/3': () => import('./sites/003-velyanova-kashta'),
    'sites/4': () => import('./sites/004-banska-shkola'),
    'sites/5': () => import('./sites/005-sveta-troitsa'),
    'sites/6': () => import('./sites/006-vihren'),
    'sites/7': () => import('./sites/007-dobarsko'),
    'sites/8': () => import('./sites/008-melnik-muzey'),
    'sites/9': () => import('./sites/009-kordopulova-kashta'),
    'sites/10': () => import('./sites/010-rozhenski-manastir'),
    'sites/11': () => import('./sites/011-rupite'),
    'sites/12': () => import('./sites/012-samuilova-krepost'),
    'sites/13': () => import('./sites/013-nesebar'),
    'sites/14': () => import('./sites/014-muzey-na-solta'),
    'sites/15': () => import('./sites/015-pomoriysko-ezero'),
    'sites/16': () => import('./sites/016-poda'),
    'sites/17': () => import('./sites/017-hram-burgas'),
    'sites/18': () => import('./sites/018-malko-tarnovo'),
    'sites/19': () => import('./sites/019-petrova-niva'),
    'sites/20': () => import('./sites/020-sozopol-muzey'),
    'sites/21': () => import('./sites/021-tsarevo'),
    'sites/22': () => import('./sites/022-voennomorski-muzey'),
    'sites/23': () => import('./sites/023-varna-muzey'),
    'sites/24': () => import('./sites/024-devnya-mozayki'),
    'sites/25': () => import('./sites/025-tsarevets'),
    'sites/26': () => import('./sites/026-arbanasi'),
    'sites/27': () => import('./sites/027-tarnovo-muzey'),
    'sites/28': () => import('./sites/028-aleko'),
    'sites/29': () => import('./sites/029-baba-vida'),
    'sites/30': () => import('./sites/030-muzey-vidin'),
    'sites/31': () => import('./sites/031-magurata'),
    'sites/32': () => import('./sites/032-belogradchik'),
    'sites/33': () => import('./sites/033-muzey-belogradchik'),
    'sites/34': () => import('./sites/034-ledenika'),
    'sites/64': () => import('./sites/064-rilski-manastir'),
    guide: () => import('./guide'),
    ...voiceStories(() => import('./voices')),
  },
};
