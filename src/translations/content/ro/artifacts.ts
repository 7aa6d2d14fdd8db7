import type { NamesOf } from '../names';

export const artifacts: NamesOf<'artifacts'> = {
  artifacts: {
    'levski-pistolet': { nameBg: 'Pistolul lui Levski' },
    'levski-apostol': { nameBg: 'Vasil Levski – Apostolul Libertății' },
    'istoriq-slawqnobylgarska': { nameBg: 'Dozezod slavo-bulgară' },
    'preslav-zlatna-tsarkva': { nameBg: 'Medalioanul de aur de la Preslav' },
    'trakijski-jrec': { nameBg: 'Preot Trac' },
    'tsar-samuil-korona': { nameBg: 'Coroana țarului Samuil' },
    'coin-tsar-ivan-asen': { nameBg: 'Moneda de la Țarevets' },
    'krumova-chasha': { nameBg: 'Cupa craniului lui Krum' },
    'rodopski-kristal': { nameBg: 'Cristalul Rodopilor' },
    'dionisii-fire': { nameBg: 'Focul lui Dionisos' },
    'zlaten-riton': { nameBg: 'Riton de aur' },
    'narodna-nosiya': { nameBg: 'Costum popular bulgăresc' },
    'uniforma-opalchenec': { nameBg: 'Uniforma voluntarului bulgar' },
    'baba-vida-kluch': { nameBg: 'Cheia Baba Vida' },
    'oborishte-scene': { nameBg: 'Adunarea de la Oboriște' },
  },
  collections: {
    'levski-relics': 'Relicvele lui Levski',
    'vazrazhdane-docs': 'Documentele Renașterii naționale',
    'april-uprising': 'Simbolurile Răscoalei din Aprilie',
    'medieval-treasures': 'Comori medievale',
    'thracian-treasures': 'Comori tracice',
  },
};
