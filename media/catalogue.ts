import type { MediaItem, Rarity } from './items';
import { mentions, type Mention } from './tables';

type Rule = (keys: readonly string[], path: string) => MediaItem;

const key = (keys: readonly string[]) => keys[0] ?? '';

/** What the entries of the app's tables stand for. The first table in this list that names a path decides. */
const byTable: Record<string, Rule> = {
  NTO_STAMP_MAP: (keys) => ({ kind: 'stamp', site: Number(key(keys)) }),
  VICTORY_STAMPS: (_, path) => ({ kind: 'stamp', site: Number(/НТО (\d+)/.exec(path)![1]) }),
  NTO_MAIN_IMAGES: (keys) => ({ kind: 'landscape', site: Number(key(keys)) }),
  NTO_GALLERY: (keys, path) => ({ kind: 'landscape', site: Number(key(keys)), view: stem(path) }),
  MYTH_STAMP_IMAGES: (keys) => ({ kind: 'mythStamp', place: key(keys) }),
  PLACE_PICTURES: (keys) => ({ kind: 'mythPlace', place: key(keys), form: 'picture' }),
  MYTH_PLACE_BANNERS: (keys) => ({ kind: 'mythPlace', place: key(keys), form: 'banner' }),
  HERO_PORTRAITS: (keys) => ({ kind: 'portrait', hero: key(keys) }),
  CARD_IMAGES: (keys) => ({ kind: 'card', card: key(keys) }),
  MYTH_CARDS: (keys) => ({ kind: 'card', card: key(keys) }),
  CARD_BACK_IMAGE: () => ({ kind: 'cardBack', series: 'heroes' }),
  MYTH_CARD_BACK_IMAGE: () => ({ kind: 'cardBack', series: 'myths' }),
  BADGE_TYPE_IMAGES: ([type = '', rarity]) => ({ kind: 'badge', type, rarity: rarity as Rarity }),
  REGION_BADGE_IMAGES: (keys) => ({ kind: 'badge', type: 'region', rarity: 'legendary', name: key(keys) }),
  SPECIAL_BADGE_IMAGES: (keys) => ({ kind: 'badge', type: 'special', rarity: 'legendary', name: key(keys) }),
  MEDAL_IMAGES: (keys) => ({ kind: 'medal', tier: key(keys) }),
  LEVEL_IMAGES: (keys) => ({ kind: 'level', level: Number(key(keys)) }),
  CREATURE_BANNERS: (keys) => ({ kind: 'creature', creature: key(keys), form: 'banner' }),
  CREATURE_PORTRAITS: (keys) => ({ kind: 'creature', creature: key(keys), form: 'portrait' }),
  ITEM_BANNERS: (keys) => ({ kind: 'artifact', artifact: key(keys), form: 'banner' }),
  ITEM_PICTURES: (keys) => ({ kind: 'artifact', artifact: key(keys), form: 'picture' }),
};
const tableOrder = Object.keys(byTable);

/** What a path that only newer tables name most probably is, by the folder it lies in. */
const byFolder: readonly (readonly [folder: RegExp, item: (name: string, path: string) => MediaItem])[] = [
  [/\/myths\/mesta\//, (_, path) => ({ kind: 'mythPlace', place: folder(path), form: 'picture' })],
  [/\/myths\/monster\//, (_, path) => ({ kind: 'creature', creature: folder(path), form: 'banner' })],
  [/\/heroes\//, (name) => ({ kind: 'portrait', hero: name })],
  [/\/cards\//, (name) => ({ kind: 'card', card: name })],
  [/\/badges\//, (name) => ({ kind: 'badge', type: 'special', rarity: 'epic', name })],
  [/\/medals\//, (name) => ({ kind: 'medal', tier: name.replace('-medal', '') })],
  [
    /\/level\/skins\//,
    (name, path) => ({ kind: 'level', level: Number(/\d+/.exec(name)?.[0] ?? 9), skin: folder(path) }),
  ],
  [/\/level\//, (name) => ({ kind: 'level', level: Number(/\d+/.exec(name)?.[0] ?? 9) })],
  [/\/Nagradi\/(UNIQUE|missions)/, (name) => ({ kind: 'artifact', artifact: name, form: 'picture' })],
  [
    /\/Nagradi\//,
    (name, path) => ({ kind: 'scene', name: `${folder(path)}${name === 'mission-hero' ? '-done' : ''}` }),
  ],
  [/\/artifacts\//, (name) => ({ kind: 'artifact', artifact: name, form: 'picture' })],
  [/\/(banners|stihotvorenia|scenes|venues)\//, (name) => ({ kind: 'scene', name })],
  [/(-banner|-bg|фон|era-complete|share-template)\.\w+$/, (name) => ({ kind: 'scene', name })],
  [/\/slots\/miths\//, (name) => ({ kind: 'object', name: `myth-${name}` })],
  [/./, (name) => ({ kind: 'object', name })],
];

const parts = (path: string) => path.split('/');
const stem = (path: string) =>
  parts(path)
    .at(-1)!
    .replace(/\.\w+$/, '');
const folder = (path: string) => parts(path).at(-2)!;

function itemOf({ path, table, keys }: Mention): MediaItem {
  if (path.endsWith('.mp3')) return { kind: 'sound', table, key: keys.join('.'), name: stem(path) };
  if (/\.gl(b|tf)$/.test(path)) return { kind: 'model', name: stem(path), detail: 'full' };
  const rule = byTable[table];
  return rule ? rule(keys, path) : byFolder.find(([place]) => place.test(path))![1](stem(path), path);
}

const rank = ({ table }: Mention) => (table in byTable ? tableOrder.indexOf(table) : tableOrder.length);

/** Pages of single sites name pictures that no table has; their folder tells the site. */
function sitesByFolder(all: readonly Mention[]): ReadonlyMap<string, number> {
  const sites = all.filter(({ table }) => table === 'NTO_STAMP_MAP' || table === 'NTO_STAMP_SOUNDS');
  return new Map(sites.map(({ path, keys }) => [folder(path), Number(key(keys))]));
}

let catalogue: ReadonlyMap<string, MediaItem> | undefined;

/** Every path of the media set, exactly as the app spells it, with what it stands for. */
export function mediaCatalogue(): ReadonlyMap<string, MediaItem> {
  if (catalogue) return catalogue;
  const all = mentions().sort((a, b) => rank(a) - rank(b));
  const sites = sitesByFolder(all);
  const items = new Map<string, MediaItem>();
  for (const mention of all) {
    const { path, table, keys } = mention;
    if (items.has(path)) continue;
    const item = itemOf(mention);
    const site = table in byTable || item.kind === 'sound' ? undefined : sites.get(folder(path));
    items.set(path, site ? { kind: 'landscape', site, view: stem(path) } : item);
    const model = /^(assets\/images\/artifacts\/)([^/]+)$/.exec(path);
    // the gallery and the camera ask for the same models in more and in less detail
    if (model && table === 'ARTIFACT_MODELS')
      for (const detail of ['high', 'low'] as const)
        items.set(`${model[1]}${detail}/${model[2]}`, { kind: 'model', name: stem(path), detail });
    // and whoever sets one on a spot of the earth asks for it by its slug
    if (table === 'ARTIFACT_MODELS' || table === 'UNIQUE_REWARD_MODELS')
      items.set(`assets/images/artifacts/${key(keys)}.glb`, {
        kind: 'model',
        name: stem(path),
        detail: 'full',
      });
  }
  return (catalogue = items);
}
