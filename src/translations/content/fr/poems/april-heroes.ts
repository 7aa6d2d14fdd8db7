import type { PoemTexts } from '../../language';

export const texts: PoemTexts = {
  'po-patya-dreven': {
    excerptBg: 'Par le chemin ancien, le vieux chemin,\nun cavalier suit un cavalier.',
    contextBg:
      'Composée spécialement pour ceux qui voyagent avec cette application. Son rythme est celui d’une vieille danse bulgare, et le chemin est le même que celui où tu vas, toi aussi, de lieu en lieu.',
    fullTextBg:
      'Par le chemin ancien, le vieux chemin,\nun cavalier suit un cavalier.\nLa pierre se souvient, la rivière chante,\nchaque montagne les connaît.\n\nQui est passé, qui s’est endormi,\nqui a laissé ici une étincelle ?\nLève les yeux et va de l’avant :\nle chemin t’attend depuis l’aube.',
  },
};
