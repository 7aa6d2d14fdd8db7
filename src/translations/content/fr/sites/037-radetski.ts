import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '« Le doux Danube blanc ondule » : c’est de ce vapeur que parle la chanson, même si le vrai est parti depuis longtemps à la ferraille. Le Radetzky d’aujourd’hui en est la copie exacte, construite dans les années soixante avec les petites pièces de plus d’un million d’écoliers de tout le pays. À bord, les cabines, la passerelle et le salon où, le 17 mai 1876, des passagers soi-disant jardiniers sortent leurs armes et se révèlent être les hommes de Botev.',
    workingHours: '09:00–17:00 (mar–dim)',
    admission: '4 leva (2 €)',
  },
  content: {
    heroSubtitle: 'Le bateau acheté avec les sous des écoliers',
    fullDescription:
      'Le Radetzky attend au quai de Kozlodouï, astiqué et paré, comme s’il allait siffler dans une minute. C’était un vapeur de passagers ordinaire, avec petit-déjeuner, meubles de peluche et horaires. Puis un groupe de jardiniers est monté avec des caisses étrangement lourdes. Aujourd’hui on monte à bord avec un billet, et plus rien n’étonne le capitaine.',
  },
};
