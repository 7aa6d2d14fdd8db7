import type { NamesOf } from '../names';

export const cards: NamesOf<'cards'> = {
  cards: {
    kubrat: { nameBg: 'Kan Kubrat' },
    tervel: { nameBg: 'Kan Tervel' },
    omurtag: { nameBg: 'Jan Omurtag' },
    'boris-pokrastitel': { nameBg: 'Príncipe Boris I' },
    'patriarch-evtimiy': { nameBg: 'Patriarca Eutimio' },
    'bonus-kaloyan': { nameBg: 'La batalla de Adrianópolis' },
    'bonus-rayna': { nameBg: 'La Bandera de Samara' },
    sofroniy: { nameBg: 'Sofronio de Vratsa' },
    'hadji-dimitar': { nameBg: 'Hadzhi Dimitar' },
    'stefan-karadja': { nameBg: 'Stefan Karadzha' },
    karavelov: { nameBg: 'Lyuben Karavelov' },
    benkovski: { titleBg: 'La Banda Volante' },
    rayna: { titleBg: 'La abanderada' },
    'bonus-april': { nameBg: 'El Levantamiento de Abril' },
    smirnenski: { nameBg: 'Hristo Smirnenski', titleBg: 'El poeta de la rebelión' },
    debelyanov: { nameBg: 'Dimcho Debelyánov', titleBg: 'El elegíaco silencioso' },
    yavorov: { nameBg: 'Peyo Yávorov', titleBg: 'El poeta maldito' },
    saedinenie: { nameBg: 'la Unificación (1885)' },
  },
  series: {},
  rarities: {
    common: { labelBg: 'Común' },
    uncommon: { labelBg: 'Poco común' },
    rare: { labelBg: 'Rara' },
    epic: { labelBg: 'Épica' },
    legendary: { labelBg: 'Legendaria' },
  },
  types: {},
  eras: {},
};
