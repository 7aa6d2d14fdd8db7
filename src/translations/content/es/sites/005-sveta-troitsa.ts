import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El campanario de piedra de la Santísima Trinidad se ve desde cualquier rincón del casco antiguo y marca las horas de Bansko. La iglesia se termina en 1835, cuando las autoridades solo toleran templos bajos y modestos, pero los vecinos la levantan tan grande que durante mucho tiempo pocas iglesias búlgaras pueden medirse con ella. La talla es de Velyan Ognev, y el alto muro del patio escondía su tamaño a ojos ajenos.',
    admission: 'Gratis',
    tips: 'Da también una vuelta por el patio, tras el muro alto, aunque no haya misa. Para entrar hay que llevar cubiertos los hombros y las rodillas.',
  },
  content: {
    heroSubtitle: 'La iglesia grande de la ciudad pequeña',
    fullDescription:
      'La iglesia de la Santísima Trinidad es más grande de lo que un pueblo de montaña debería poder permitirse. Los vecinos de Bansko la construyen con dinero del comercio, con astucia ante las autoridades y con piedras llevadas a mano. Dentro hay penumbra y olor a cera, y sobre el patio el campanario mide el tiempo de todo Bansko.',
  },
};
