/** What a path of the media set stands for. The catalogue names it, a drawer or player makes it. */
export type Rarity = 'common' | 'uncommon' | 'rare' | 'epic' | 'legendary';

export type PictureItem =
  | { kind: 'stamp'; site: number }
  /** A site's main picture, or the view of its gallery that is named so. */
  | { kind: 'landscape'; site: number; view?: string }
  | { kind: 'mythStamp'; place: string }
  | { kind: 'mythPlace'; place: string; form: 'picture' | 'banner' }
  /** Wide pictures of no single place: holiday banners, route headers, backgrounds. */
  | { kind: 'scene'; name: string }
  | { kind: 'portrait'; hero: string }
  /** A card by its id in the catalogue of hero cards, or of myth cards ("myth-…"). */
  | { kind: 'card'; card: string }
  | { kind: 'cardBack'; series: 'heroes' | 'myths' }
  /** type: hero, visit, points, secret, region or special; name: the region, or the one badge that is meant. */
  | { kind: 'badge'; type: string; rarity: Rarity; name?: string }
  | { kind: 'medal'; tier: string }
  | { kind: 'level'; level: number; skin?: string }
  | { kind: 'artifact'; artifact: string; form: 'picture' | 'banner' }
  | { kind: 'creature'; creature: string; form: 'portrait' | 'banner' }
  /** Small things with one drawing each: digits, certificate, share template, icons. */
  | { kind: 'object'; name: string };

/** A sound by the table that names it and its key there, or by its file name alone. */
export type SoundItem = { kind: 'sound'; table: string; key: string; name: string };
export type ModelItem = { kind: 'model'; name: string; detail: 'full' | 'high' | 'low' };

export type MediaItem = PictureItem | SoundItem | ModelItem;
export type PictureKind = PictureItem['kind'];
export type ItemOf<K extends MediaItem['kind']> = Extract<MediaItem, { kind: K }>;
