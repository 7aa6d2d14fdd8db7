import { palette } from '../kit';
import { mail, robe, suit, toga, uniform, vestment } from './dress';
import { beards } from './hair';
import { brimmedHat, clericCap, crown, furCap, glasses, kerchief, laurel, officerCap } from './headgear';
import type { Person } from './person';
import { sword } from './weapons';

const { madder } = palette;

/** Whom a town has put on a pedestal before its museum, and who is on no card. */
export const townsfolk = {
  vaptsarov: {
    ground: 'stone',
    hair: 'black',
    face: { brow: 1.5, stern: 0.8, jaw: 0.98, nose: 2, mouth: 'firm' },
    back: 'short',
    top: 'swept',
    dress: suit({ neck: 'tie' }),
  },
  makariopolski: {
    ground: 'indigo',
    hair: 'brown',
    face: { brow: 1.2, stern: 0.8, nose: 3, age: 0.5 },
    back: 'long',
    beard: beards.full(40),
    moustache: 'drooping',
    hat: clericCap({ sign: true }),
    dress: vestment('#3E2A25', '#7A5A4A'),
  },
  ficheto: {
    ground: 'ochre',
    hair: 'white',
    face: { brow: 1.4, stern: 0.4, nose: 5, age: 1.2, ears: true },
    back: 'short',
    moustache: 'hanging',
    hat: furCap({ height: -40 }),
    dress: robe('#4A2C24', '#7A5642'),
  },
  aprilov: {
    ground: 'stone',
    hair: 'grizzled',
    face: { brow: 1, stern: 0.4, age: 0.6, nose: 2, mouth: 'firm' },
    back: 'short',
    beard: beards.whiskers,
    top: 'receding',
    dress: suit({ neck: 'cravat' }),
  },
  delchev: {
    ground: 'madder',
    hair: 'black',
    face: { brow: 1.6, stern: 1.2, jaw: 1.04, nose: 1 },
    back: 'short',
    moustache: 'curled',
    top: 'parted',
    dress: uniform('#3E2A25', '#7A5642', madder),
  },
  peshev: {
    ground: 'stone',
    hair: 'black',
    face: { brow: 1.2, stern: 0.2, jaw: 1.06, chin: 2, age: 0.5, mouth: 'calm' },
    back: 'short',
    top: 'receding',
    dress: suit({ neck: 'tie' }),
  },
  stamboliyski: {
    ground: 'gold',
    hair: 'black',
    face: { brow: 2, stern: 1.8, jaw: 1.12, chin: 4, noseWidth: 1.1 },
    back: 'short',
    moustache: 'curled',
    top: 'wild',
    dress: suit({ neck: 'bow' }),
  },
  'elin-pelin': {
    ground: 'wheat',
    hair: 'brown',
    face: { brow: 1.1, stern: -0.4, jaw: 1.04, age: 0.5, mouth: 'smile' },
    back: 'short',
    moustache: 'bushy',
    hat: brimmedHat({}),
    dress: suit({ neck: 'tie' }),
  },
  /** The blind seer, in the kerchief that everybody knows her by. */
  vanga: {
    ground: 'plum',
    hair: 'grey',
    face: { closed: true, age: 1.1, brow: 0.7, nose: 3, jaw: 1.02, ears: false },
    back: false,
    wrap: kerchief('#2B2526', ['#5E4E48', '#8A7B68']),
    dress: robe('#2B2526', '#5E4E48'),
  },
  /** A painter with the hair and beard of a prophet. */
  maystora: {
    ground: 'ochre',
    hair: 'grey',
    face: { brow: 1.1, stern: -0.4, nose: 6, age: 1, jaw: 0.9 },
    back: 'long',
    beard: beards.full(60),
    moustache: 'drooping',
    top: 'middle',
    dress: robe('#6B5A50', '#9A8A78'),
  },
  dospevski: {
    ground: 'ochre',
    hair: 'black',
    face: { brow: 1.3, stern: 0.4, nose: 2 },
    back: 'full',
    beard: beards.full(),
    moustache: 'curled',
    top: 'swept',
    dress: suit({ neck: 'cravat' }),
  },
  /** The strong man of Klisura who fired the cherry-tree cannon. */
  borimechka: {
    ground: 'madder',
    skin: 'weathered',
    hair: 'black',
    face: { brow: 2.2, stern: 2, jaw: 1.14, chin: 4, noseWidth: 1.2 },
    back: 'full',
    moustache: 'drooping',
    beard: beards.trimmed,
    hat: furCap({}),
    dress: robe('#4A2C24', '#7A5642'),
  },
  danov: {
    ground: 'stone',
    hair: 'white',
    face: { brow: 1.2, stern: 0.2, age: 0.9 },
    back: 'short',
    beard: beards.full(14),
    moustache: 'drooping',
    top: 'receding',
    hat: glasses,
    dress: suit({ neck: 'bow' }),
  },
  /** The gladiator who was born on the Struma. */
  spartacus: {
    ground: 'madder',
    hair: 'black',
    skin: 'weathered',
    face: { brow: 1.8, stern: 2.4, jaw: 1.1, chin: 3, nose: 2 },
    back: 'short',
    top: 'curls',
    beard: beards.trimmed,
    moustache: 'drooping',
    dress: mail('#7A5642', 5),
    held: sword(-214, -6, 420),
  },
  /** A private of 1885, in his cap and greatcoat. */
  soldier: {
    ground: 'stone',
    hair: 'brown',
    face: { brow: 1.3, stern: 1.6, jaw: 1.02 },
    back: 'short',
    moustache: 'drooping',
    hat: officerCap('#6A6E5A', '#4A4E3E'),
    dress: uniform('#6A6E5A', '#9A9E8A', madder),
  },
  /** Twenty years old, king of Poland and Hungary, fallen before Varna. */
  varnenchik: {
    ground: 'indigo',
    hair: 'brown',
    skin: 'fair',
    face: { soft: true, brow: 1, stern: 0.8, jaw: 0.94 },
    back: 'long',
    hat: crown({ pearls: false }),
    dress: mail('#7A1F1A', 5),
    held: sword(-214, -6, 380),
  },
  trajan: {
    ground: 'stone',
    hair: 'brown',
    face: { brow: 1, stern: 1.4, jaw: 1.02, nose: 4, mouth: 'firm' },
    back: 'short',
    top: 'parted',
    hat: laurel(),
    dress: toga(),
  },
} satisfies Record<string, Person>;
