import type { NamesOf } from '../names';

export const artifacts: NamesOf<'artifacts'> = {
  artifacts: {
    'levski-pistolet': { nameBg: 'La pistola de Levski' },
    'levski-apostol': { nameBg: 'Vasil Levski – El Apóstol de la Libertad' },
    'istoriq-slawqnobylgarska': { nameBg: 'Historia eslavo-búlgara' },
    'preslav-zlatna-tsarkva': { nameBg: 'Medallón de oro de Preslav' },
    'trakijski-jrec': { nameBg: 'Sacerdote Tracio' },
    'tsar-samuil-korona': { nameBg: 'Corona del zar Samuel' },
    'coin-tsar-ivan-asen': { nameBg: 'Moneda de Tsarevets' },
    'krumova-chasha': { nameBg: 'Copa de cráneo de Krum' },
    'rodopski-kristal': { nameBg: 'Cristal de los Ródope' },
    'dionisii-fire': { nameBg: 'Fuego de Dioniso' },
    'zlaten-riton': { nameBg: 'Ritón de oro' },
    'narodna-nosiya': { nameBg: 'Traje folclórico búlgaro' },
    'uniforma-opalchenec': { nameBg: 'Uniforme de voluntario búlgaro' },
    'baba-vida-kluch': { nameBg: 'Llave de Baba Vida' },
    'oborishte-scene': { nameBg: 'La Asamblea de Oborishte' },
  },
  collections: {
    'levski-relics': 'Reliquias de Levski',
    'vazrazhdane-docs': 'Documentos del Renacimiento nacional',
    'april-uprising': 'Símbolos del Levantamiento de Abril',
    'medieval-treasures': 'Tesoros medievales',
    'thracian-treasures': 'Tesoros tracios',
  },
};
