import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La pequeña iglesia de Dobarsko se pinta en 1614 y está dedicada a los santos guerreros Teodoro Tirón y Teodoro Estratelates. Por fuera es baja y modesta; por dentro no queda un palmo vacío: cientos de rostros con unos colores que aguantan desde hace cuatro siglos. Lo que más preguntas despierta es el resplandor que rodea a Cristo, parecido a un cohete. La tradición une el pueblo a los soldados cegados de Samuel, que se lavaron los ojos en su manantial.',
    admission: '2 leva (1 €)',
    tips: 'Haz fotos sin flash, que daña las pinturas. Si la puerta está cerrada, pregunta en el pueblo: la llave suele andar cerca.',
  },
  content: {
    heroSubtitle: 'Un cielo de 1614 en una iglesia baja',
    fullDescription:
      'Agacha la cabeza para entrar, luego levántala y olvídate de bajarla. En esta iglesia hablan todas las paredes: santos a caballo, banquetes, milagros, tormentas. Los maestros no firmaron, pero dejaron cientos de rostros. Tienen los ojos tan vivos que, sin querer, te dan ganas de decir “Buenos días”.',
  },
};
