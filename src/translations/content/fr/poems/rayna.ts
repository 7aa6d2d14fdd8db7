import type { PoemTexts } from '../../language';

export const texts: PoemTexts = {
  'rayna-zname': {
    excerptBg:
      'Elle s’est assise, Raïna, assise\nsur la galerie, Raïna, là-haut,\nelle coud un drapeau et chante.',
    contextBg:
      'À Panaguiourichté, on chante Raïna Kniaguinia, la Princesse, aujourd’hui encore. Ces paroles ont été composées pour ton enregistrement à la manière des chansons populaires : avec des répétitions, une mère qui interroge et une jeune fille qui répond.',
    fullTextBg:
      'Elle s’est assise, Raïna, assise\nsur la galerie, Raïna, là-haut,\nelle coud un drapeau et chante.\n\n« Que couds-tu, Raïna, que brodes-tu ?\nDes présents pour une noce ?\nUne chemise pour ton frère ? »\n\n« Je ne couds, mère, ni présents,\nni chemise pour mon frère.\nJe couds un lion à crinière d’or\npour guider de jeunes braves. »\n\nL’aube, Raïna, l’aube se lève,\nles cloches sonnent tout là-haut,\nRaïna la princesse est à cheval,\nsur elle flotte le drapeau.',
  },
};
