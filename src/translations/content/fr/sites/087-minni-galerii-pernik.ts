import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Sous Pernik, il y a une autre ville, de galeries, de rails et d’étais de bois, où des hommes ont travaillé sans soleil pendant plus d’un siècle. Le musée est dans une vraie mine, avec environ 600 mètres de galeries sous la colline. On y voit les outils, les lampes et les signaux de danger, et l’on y parle aussi des chevaux qui tiraient les wagonnets. Quand le guide éteint un instant la lumière, chacun comprend ce que coûtait une pièce chaude.',
    admission: '5 leva (2,50 €) / billet groupé avec le musée 6 leva (3 €)',
    tips: 'Il fait frais et humide toute l’année, prends une veste. La visite est guidée, vérifie l’heure d’avance.',
  },
  content: {
    heroSubtitle: 'Une ville sous la ville, où il fait toujours nuit',
    fullDescription:
      'Tu descends de quelques mètres et l’été s’arrête. Sous Pernik partent des galeries avec des étais de bois, des rails et des wagonnets, et des grains noirs brillent sur les parois. Pendant plus d’un siècle, on a creusé ici de la chaleur pour les poêles des autres. Le guide n’éteint la lampe qu’un instant. C’est cet instant dont tu te souviendras le plus longtemps.',
  },
};
