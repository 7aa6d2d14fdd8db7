import type { NamesOf } from '../names';

export const artifacts: NamesOf<'artifacts'> = {
  artifacts: {
    'levski-pistolet': { nameBg: 'Le pistolet de Levski' },
    'levski-apostol': { nameBg: "Vassil Levski – L'Apôtre de la liberté" },
    'istoriq-slawqnobylgarska': { nameBg: 'Histoire slavobulgare' },
    'preslav-zlatna-tsarkva': { nameBg: "Médaillon d'or de Preslav" },
    'trakijski-jrec': { nameBg: 'Prêtre Thrace' },
    'tsar-samuil-korona': { nameBg: 'Couronne du tsar Samuel' },
    'coin-tsar-ivan-asen': { nameBg: 'Monnaie de Tsarevets' },
    'krumova-chasha': { nameBg: 'Coupe-crâne de Kroum' },
    'rodopski-kristal': { nameBg: 'Cristal des Rhodopes' },
    'dionisii-fire': { nameBg: 'Feu de Dionysos' },
    'zlaten-riton': { nameBg: "Rhyton d'or" },
    'narodna-nosiya': { nameBg: 'Costume folklorique bulgare' },
    'uniforma-opalchenec': { nameBg: 'Uniforme de volontaire bulgare' },
    'baba-vida-kluch': { nameBg: 'Clé de Baba Vida' },
    'oborishte-scene': { nameBg: "L'Assemblée d'Oborishté" },
  },
  collections: {
    'levski-relics': 'Reliques de Levski',
    'vazrazhdane-docs': 'Documents de la Renaissance nationale',
    'april-uprising': "Symboles de l'Insurrection d'avril",
    'medieval-treasures': 'Trésors médiévaux',
    'thracian-treasures': 'Trésors thraces',
  },
};
