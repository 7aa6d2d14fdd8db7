import type { MediaItem, Rarity } from './mediaItems';
import { findMediaReferences, type MediaReference } from './mediaReferences';

type ItemRule = (keys: readonly string[], path: string) => MediaItem;

const firstKey = (keys: readonly string[]) => keys[0] ?? '';

/** What the entries of the app's tables stand for. If several tables name a path, the first one in this list decides. */
const rulesByTable: Partial<Record<MediaReference['table'], ItemRule>> = {
  NTO_STAMP_MAP: (keys) => ({ kind: 'stamp', site: Number(firstKey(keys)) }),
  VICTORY_STAMPS: (_, path) => ({ kind: 'stamp', site: Number(/НТО (\d+)/.exec(path)![1]) }),
  NTO_MAIN_IMAGES: (keys) => ({ kind: 'landscape', site: Number(firstKey(keys)) }),
  NTO_GALLERY: (keys, path) => ({ kind: 'landscape', site: Number(firstKey(keys)), view: stem(path) }),
  MYTH_STAMP_IMAGES: (keys) => ({ kind: 'mythStamp', place: firstKey(keys) }),
  PLACE_PICTURES: (keys) => ({ kind: 'mythPlace', place: firstKey(keys), form: 'picture' }),
  MYTH_PLACE_BANNERS: (keys) => ({ kind: 'mythPlace', place: firstKey(keys), form: 'banner' }),
  HERO_PORTRAITS: (keys) => ({ kind: 'portrait', hero: firstKey(keys) }),
  CARD_IMAGES: (keys) => ({ kind: 'card', card: firstKey(keys) }),
  MYTH_CARDS: (keys) => ({ kind: 'card', card: firstKey(keys) }),
  MYTH_CARD_BACK_IMAGE: () => ({ kind: 'cardBack', series: 'myths' }),
  BADGE_TYPE_IMAGES: ([type = '', rarity]) => ({ kind: 'badge', type, rarity: rarity as Rarity }),
  REGION_BADGE_IMAGES: (keys) => ({
    kind: 'badge',
    type: 'region',
    rarity: 'legendary',
    name: firstKey(keys),
  }),
  SPECIAL_BADGE_IMAGES: (keys) => ({
    kind: 'badge',
    type: 'special',
    rarity: 'legendary',
    name: firstKey(keys),
  }),
  MEDAL_IMAGES: (keys) => ({ kind: 'medal', tier: firstKey(keys) }),
  LEVEL_IMAGES: (keys) => ({ kind: 'level', level: Number(firstKey(keys)) }),
  CREATURE_BANNERS: (keys) => ({ kind: 'creature', creature: firstKey(keys), form: 'banner' }),
  CREATURE_PORTRAITS: (keys) => ({ kind: 'creature', creature: firstKey(keys), form: 'portrait' }),
  ITEM_BANNERS: (keys) => ({ kind: 'artifact', artifact: firstKey(keys), form: 'banner' }),
  ITEM_PICTURES: (keys) => ({ kind: 'artifact', artifact: firstKey(keys), form: 'picture' }),
};
const tableOrder = Object.keys(rulesByTable);

/** For paths from other tables: what they stand for, guessed from their folder. The first match decides. */
const rulesByFolder: readonly (readonly [folder: RegExp, item: (name: string, path: string) => MediaItem])[] =
  [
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

function itemOf({ path, table, keys }: MediaReference): MediaItem {
  if (path.endsWith('.mp3')) return { kind: 'sound', table, key: keys.join('.'), name: stem(path) };
  if (/\.gl(b|tf)$/.test(path)) return { kind: 'model', name: stem(path), detail: 'full' };
  const rule = rulesByTable[table];
  return rule ? rule(keys, path) : rulesByFolder.find(([place]) => place.test(path))![1](stem(path), path);
}

const rank = ({ table }: MediaReference) =>
  table in rulesByTable ? tableOrder.indexOf(table) : tableOrder.length;

/** Some pictures of sites are in no table. Their folder is that of the site's stamp or sound. */
function sitesByFolder(references: readonly MediaReference[]): ReadonlyMap<string, number> {
  const siteFiles = references.filter(
    ({ table }) => table === 'NTO_STAMP_MAP' || table === 'NTO_STAMP_SOUNDS',
  );
  return new Map(siteFiles.map(({ path, keys }) => [folder(path), Number(firstKey(keys))]));
}

let catalogue: ReadonlyMap<string, MediaItem> | undefined;

/** Every media path that the app uses, spelled as in the app, with what it stands for. */
export function getMediaCatalogue(): ReadonlyMap<string, MediaItem> {
  if (catalogue) return catalogue;
  const references = findMediaReferences().sort((a, b) => rank(a) - rank(b));
  const sites = sitesByFolder(references);
  const items = new Map<string, MediaItem>();
  for (const reference of references) {
    const { path, table, keys } = reference;
    if (items.has(path)) continue;
    const item = itemOf(reference);
    const site = table in rulesByTable || item.kind === 'sound' ? undefined : sites.get(folder(path));
    items.set(path, site ? { kind: 'landscape', site, view: stem(path) } : item);
    const model = /^(assets\/images\/artifacts\/)([^/]+)$/.exec(path);
    // the gallery loads a more detailed version of each model, the camera a simpler one
    if (model && table === 'ARTIFACT_MODELS')
      for (const detail of ['high', 'low'] as const)
        items.set(`${model[1]}${detail}/${model[2]}`, { kind: 'model', name: stem(path), detail });
    // models placed at geographic coordinates are loaded by their slug
    if (table === 'ARTIFACT_MODELS' || table === 'UNIQUE_REWARD_MODELS')
      items.set(`assets/images/artifacts/${firstKey(keys)}.glb`, {
        kind: 'model',
        name: stem(path),
        detail: 'full',
      });
  }
  return (catalogue = items);
}
