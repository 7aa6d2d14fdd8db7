import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Il y a des milliers d’années, une rivière traversait une grotte de marbre, le plafond est tombé, et les deux morceaux qui n’ont pas cédé sont aujourd’hui les Ponts merveilleux. Le grand a environ quarante-cinq mètres de haut et une cathédrale entière tiendrait dessous ; sous le petit souffle un air froid même le jour le plus chaud. Les gens des villages voisins racontent qu’un dragon vivait en dessous et qu’on le chassa avec des ânes chargés d’amadou en feu. Autour des ponts pousse une vieille forêt d’épicéas, et les refuges servent du patatnik (galette de pommes de terre) et des myrtilles.',
    workingHours: 'Accès libre à toute heure. En hiver, la route peut être verglacée.',
    admission: 'Gratuit',
    tips: 'Descends sous le grand pont par les escaliers : d’en haut, il a l’air d’une simple prairie. On est à environ 1 450 m d’altitude, prends donc de quoi te couvrir. Les routes d’Assenovgrad et de Tchépélaré ont beaucoup de virages.',
  },
  content: {
    heroSubtitle: 'Une grotte qui a perdu son toit',
    fullDescription:
      'En haut, une prairie, des épicéas et un panneau disant que l’une des merveilles des Rhodopes est tout près. Tu descends les marches et soudain se dresse au-dessus de toi une voûte de marbre sous laquelle on pourrait garer un immeuble. Les Ponts merveilleux sont les restes d’une grotte creusée par une rivière petite mais obstinée. En bas, il fait frais, l’écho te corrige, et moineaux et hirondelles volent au milieu de l’arche.',
  },
};
