import type { MediaReference } from './mediaReferences';

export type Rarity = 'common' | 'uncommon' | 'rare' | 'epic' | 'legendary';

export type PictureItem =
  | { kind: 'stamp'; site: number }
  /** The main picture of a site, or with `view` a picture of its gallery. */
  | { kind: 'landscape'; site: number; view?: string }
  | { kind: 'mythStamp'; place: string }
  | { kind: 'mythPlace'; place: string; form: 'picture' | 'banner' }
  /** A wide picture that shows no particular place, such as a holiday banner, a route header or a background. */
  | { kind: 'scene'; name: string }
  | { kind: 'portrait'; hero: string }
  /** `card` is the id of a hero card, or of a myth card ("myth-…"). */
  | { kind: 'card'; card: string }
  | { kind: 'cardBack'; series: 'heroes' | 'myths' }
  /** `type` is hero, visit, points, secret, region or special. `name` is the region, or the name of a special badge. */
  | { kind: 'badge'; type: string; rarity: Rarity; name?: string }
  | { kind: 'medal'; tier: string }
  | { kind: 'level'; level: number; skin?: string }
  | { kind: 'artifact'; artifact: string; form: 'picture' | 'banner' }
  | { kind: 'creature'; creature: string; form: 'portrait' | 'banner' }
  /** Pictures with a drawing of their own, such as digits, the certificate, the share template and icons. */
  | { kind: 'object'; name: string };

/** A sound by its table in the app and its key there. Sounds outside of tables are identified by their file name. */
export type SoundItem = { kind: 'sound'; table: MediaReference['table']; key: string; name: string };
export type ModelItem = { kind: 'model'; name: string; detail: 'full' | 'high' | 'low' };

/** What a media file shows, plays or models. The catalogue gives one for each path. */
export type MediaItem = PictureItem | SoundItem | ModelItem;
export type PictureKind = PictureItem['kind'];
export type MediaItemOf<K extends MediaItem['kind']> = Extract<MediaItem, { kind: K }>;
