import type { PoemTexts } from '../../language';

export const texts: PoemTexts = {
  'gorski-patnik': {
    excerptBg:
      'Pueblo, en tiempos viejos bravo,\n¡qué yugo llevas hoy!\nTu libertad se ha perdido,\nte oprime el mal del invasor.',
    contextBg:
      'El primer poema rebelde búlgaro, impreso en 1857. Rakovski escribe antes de que la lengua búlgara tenga reglas y recorta las palabras para que quepan en el verso. Por eso suena extraño, y los jóvenes lo leían de noche y a la mañana siguiente se echaban al monte.',
    fullTextBg:
      'Pueblo, en tiempos viejos bravo,\n¡qué yugo llevas hoy!\nTu libertad se ha perdido,\nte oprime el mal del invasor.\n\n¡Cayó el trono de tus zares!\n¡Tu gloria se oscureció!\n¡El turco robó tu brillo,\ntu cielo se ensombreció!\n\nEl claro sol te es tiniebla,\nte cubre niebla y dolor,\nen tu campo no hay ya trigo,\n¡te persigue un hado atroz!\n\n…\n\nAcepta, pueblo querido,\nesta primera labor;\nque sea señal de amor\nque encienda los corazones.',
  },
};
