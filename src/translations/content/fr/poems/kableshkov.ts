import type { PoemTexts } from '../../language';

export const texts: PoemTexts = {
  'karvavoto-pismo': {
    excerptBg:
      'À l’heure où je vous écris cette lettre, le drapeau flotte devant le konak et les fusils tonnent, accompagnés par l’écho des cloches de l’église.',
    contextBg:
      'Kablechkov l’écrit à Koprivchtitsa le 20 avril 1876. Un garçon de dix-neuf ans la porte à Panaguiourichté au galop. Elle est signée de sang, et c’est pourquoi nous l’appelons la Lettre sanglante. Le texte a été conservé par Zahari Stoyanov.',
    fullTextBg:
      'Frères !\n\nHier est arrivé au village, de Plovdiv, Nedjeb Aga, qui a voulu emprisonner plusieurs personnes avec moi. Comme je connaissais votre décision, prise à l’assemblée d’Oborichté, j’ai appelé quelques braves et, une fois armés, nous avons marché sur le konak, nous l’avons attaqué et avons tué le mudir et quelques gendarmes…\n\nÀ l’heure où je vous écris cette lettre, le drapeau flotte devant le konak et les fusils tonnent, accompagnés par l’écho des cloches de l’église, et les braves s’embrassent dans les rues !…\n\nSi vous avez été, frères, de vrais patriotes et apôtres de la liberté, suivez notre exemple à Panaguiourichté aussi…\n\nKoprivchtitsa, 20 avril 1876\n\nT. Kablechkov',
  },
};
