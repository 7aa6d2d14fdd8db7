import type { NamesOf } from '../names';

export const artifacts: NamesOf<'artifacts'> = {
  artifacts: {
    'levski-pistolet': { nameBg: "Levski's Pistol" },
    'levski-apostol': { nameBg: 'Vasil Levski – The Apostle of Freedom' },
    'istoriq-slawqnobylgarska': { nameBg: 'Slavic-Bulgarian History' },
    'preslav-zlatna-tsarkva': { nameBg: 'Golden Medallion of Preslav' },
    'trakijski-jrec': { nameBg: 'Thracian Priest' },
    'tsar-samuil-korona': { nameBg: 'Crown of Tsar Samuil' },
    'coin-tsar-ivan-asen': { nameBg: 'Coin of Tsarevets' },
    'krumova-chasha': { nameBg: "Krum's Skull Cup" },
    'rodopski-kristal': { nameBg: 'Rhodope Crystal' },
    'dionisii-fire': { nameBg: 'Fire of Dionysus' },
    'zlaten-riton': { nameBg: 'Golden Rhyton' },
    'narodna-nosiya': { nameBg: 'Bulgarian Folk Costume' },
    'uniforma-opalchenec': { nameBg: 'Bulgarian Volunteer Uniform' },
    'baba-vida-kluch': { nameBg: 'Key of Baba Vida' },
    'oborishte-scene': { nameBg: 'The Oborishte Assembly' },
  },
  collections: {
    'levski-relics': 'Relics of Levski',
    'vazrazhdane-docs': 'Documents of the Revival',
    'april-uprising': 'Symbols of the April Uprising',
    'medieval-treasures': 'Medieval Treasures',
    'thracian-treasures': 'Thracian Treasures',
  },
};
