import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Koprivshtitsa es toda una ciudad en colores: azul, ocre, teja y guinda, y entre los muros corre el Topolnitsa. Casi cuatrocientos edificios son monumentos culturales, la mayoría del siglo XIX, y muchos siguen habitados. Aquí están las casas museo de Kableshkov, Karavelov, Benkovski, Debelyánov, Oslekov y Lyutov. En el puentecito de piedra donde suena el primer disparo de abril de 1876, los niños siempre preguntan si daba miedo.',
    workingHours: 'Todo el año',
    admission: 'Gratis (casas museo con entrada)',
    tips: 'Una entrada conjunta sale mejor que seis sueltas. Ven entre semana o quédate a dormir: por la noche la ciudad se queda casi sola.',
  },
  content: {
    heroSubtitle: 'Casas azules junto a un río valiente',
    fullDescription:
      'Koprivshtitsa se puede recorrer por colores: el azul de los Lyutov, el ocre de los muros, el guinda de los portones. También por los puentes que saltan el Topolnitsa y sus arroyos. O puedes sencillamente seguir a algún gato. Tarde o temprano todos los caminos pasan junto al puente donde un fusil dice, en abril de 1876, que se acabó la espera.',
  },
};
