import type { NamesOf } from '../names';

export const gallery: NamesOf<'gallery'> = {
  artifacts: {
    'trakijski-jrec': { nameBg: 'Guerrero tracio' },
    'mech-kubrat': { nameBg: 'La espada de Kubrat' },
    'krumova-chasha': { nameBg: 'La copa de Krum' },
    'tsar-samuil-korona': { nameBg: 'La corona de Samuel' },
    'prasten-kaloyan': { nameBg: 'El anillo de Kaloyan' },
    'skiptar-simeon': { nameBg: 'El cetro de Simeón' },
    'preslav-zlatna-tsarkva': { nameBg: 'La Iglesia Dorada de Preslav' },
    'krast-boris-i': { nameBg: 'Cruz de Boris I' },
    'istoriq-slawqnobylgarska': { nameBg: 'La Historia de Paisio' },
    'rafailov-krast': { nameBg: 'La Cruz de Rafael' },
    'radetzky-korab': { nameBg: 'El barco Radetzky' },
  },
  scenes: {
    'oborishte-scene': { hintBg: '📍 Visita el paraje histórico de Oborishte, cerca de Panagyurishte' },
    'botev-kozloduy': {
      nameBg: 'El desembarco en Kozloduy',
      hintBg: '📍 Visita el museo del vapor Radetzky, en Kozloduy',
    },
    'zalavyaneto-levski': {
      nameBg: 'La captura de Levski',
      hintBg: '📍 Visita la posada de Kakrina, cerca de Lovech',
    },
    'batak-scene': { hintBg: '📍 Visita la iglesia histórica de Sveta Nedelya, en Batak' },
  },
  creatures: {
    vampir: { nameBg: 'Vampiro' },
  },
  uniqueRewards: {
    'oganqt-na-shipka': {
      nameBg: 'El Fuego de Shipka',
      hintBg:
        '🏆 Visita los lugares de la guerra ruso-turca (Pleven + Shipka) y completa la misión del Levantamiento de Abril',
    },
    'tarnovska-korona': {
      nameBg: 'La corona de Tarnovo',
      hintBg: '🏆 Visita Tsarevets, Pliska y Preslav y completa la misión de los zares búlgaros',
    },
    'salzata-na-rila': {
      nameBg: 'La Lágrima de Rila',
      hintBg:
        '🏆 Visita el monasterio de Rila, las pirámides de Stob y los lagos de Rila y completa la misión de los lugares santos',
    },
    'zlatoto-na-trakite': {
      nameBg: 'El Oro de los Tracios',
      hintBg:
        '🏆 Visita los dos sitios de Madara y el museo de Kardzhali y completa la misión “El Mundo Místico de los Tracios”',
    },
    'pazitel-na-balgariq': {
      nameBg: 'Guardián de Bulgaria',
      hintBg: '🏆 Visita 200 lugares y desbloquea los 4 premios únicos',
    },
  },
  routeRewards: {
    monasteries: { nameBg: 'Los lugares santos' },
    'ilinden-preobrazhenie': { nameBg: 'El Levantamiento de Ilinden' },
    'liberation-war': { nameBg: 'El monumento de Shipka' },
  },
  camera: {
    'rafailov-krast': 'La Cruz de Rafael',
    'coin-tsar-ivan-asen': 'Moneda de Iván Asen II',
    'rev-orajia': 'Armas revolucionarias',
    'bust-sevt-iii': 'Busto de Seutes III',
    'paisiy-istoriya': 'Historia eslavo-búlgara',
    'pechat-BRCK': 'Sello del Comité Revolucionario',
    'znameto-na-shipka': 'Guerra Ruso-Turca',
  },
};
