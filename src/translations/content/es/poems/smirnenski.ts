import type { PoemTexts } from '../../language';

export const texts: PoemTexts = {
  'smirnenski-da-bade-den': {
    excerptBg:
      'La noche es negra y es siniestra,\nla noche es fría como la muerte.\nDel pecho roto de la tierra\nmana despacio sangre ardiente.',
    contextBg:
      'El primer libro de Smirnenski está lleno de risas. El segundo, de 1922, lleva el nombre de este poema. La guerra ha terminado, la ciudad pasa hambre, y el poeta de veintitrés años quiere una sola cosa: que amanezca para todos.',
    fullTextBg:
      'La noche es negra y es siniestra,\nla noche es fría como la muerte.\nDel pecho roto de la tierra\nmana despacio sangre ardiente.\nEntre las ruinas humeantes\nel demonio sin ojos de la guerra\nha desplegado, fiero, sus banderas\ny espada contra espada suena y suena.\nEn la tiniebla espesa, impenetrable,\nse alza la silueta maléfica\nde no se sabe qué cruz enorme,\ny multitudes de miles, de todas partes,\ncaminan, empujadas hacia allí\npor la furia del dios de oro.\nY la tiniebla se hace más honda,\nlas multitudes avanzan apenas.\nDe aire están sedientos los pechos,\nlos ojos ruegan que haya luz;\nun solo anhelo, un solo sueño\narde y se funde en las almas,\ny entre las lágrimas y el yugo sangriento,\nentre el horror de la fría tiniebla,\nun grito alzado truena en todas partes:\n“¡Que haya día! ¡Que haya día!”',
  },
};
