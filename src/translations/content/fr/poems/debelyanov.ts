import type { PoemTexts } from '../../language';

export const texts: PoemTexts = {
  'debelyanov-bashtinata-kushta': {
    excerptBg:
      'Revenir à la maison paternelle,\nquand le soir humblement s’éteint\net qu’une nuit calme ouvre son sein calme\npour accueillir tristes et malheureux.',
    contextBg:
      'La maison est toujours debout à Koprivchtitsa, et dans la cour est assise une femme de pierre qui attend. Debelianov écrit sur elle loin de là, dans la bruyante Sofia. Il tombe au front à vingt-neuf ans, sans être revenu.',
    fullTextBg:
      'Revenir à la maison paternelle,\nquand le soir humblement s’éteint\net qu’une nuit calme ouvre son sein calme\npour accueillir tristes et malheureux.\nJeter comme un fardeau la fatigue noire\nque des jours sans consolation t’ont léguée\net, à pas timides, éveiller dans la cour\nla joie timide devant l’hôte attendu.\n\nQue la vieille femme t’accueille au seuil\net que, le front sur son épaule sans force,\ntu te perdes dans son sourire si bon,\nrépétant longtemps : maman, maman…\nEntrer humblement dans la chambre connue,\nton dernier port et ton dernier abri,\net murmurer tout bas dans le silence,\ntes yeux las plongés dans la vieille icône :\nje suis venu attendre un couchant paisible,\ncar mon soleil a parcouru sa route…\n\nÔ plaintes cachées d’un triste voyageur\nqui se souvint en vain de mère et patrie !',
  },
  'debelyanov-cherna-pesen': {
    excerptBg:
      'Je suis mourant et je nais en lumière,\nâme diverse, âme discordante :\nle jour, sans me lasser, je bâtis ;\nla nuit, sans pitié, je détruis.',
    contextBg:
      'Parfois, on ne se comprend pas soi-même : on veut le silence, et tout gronde autour ; on veut la tempête, et tout se tait. Debelianov le dit en seize vers faciles à retenir et difficiles à oublier.',
    fullTextBg:
      'Je suis mourant et je nais en lumière,\nâme diverse, âme discordante :\nle jour, sans me lasser, je bâtis ;\nla nuit, sans pitié, je détruis.\n\nSi j’appelle des jours humbles et clairs,\ndes tempêtes tonnent sur la mer sombre,\net si je cherche la tempête, près de moi\ntoute plainte et tout murmure expirent.\n\nJ’ai soif d’une aurore au flot de feu,\net de ses rayons elle m’aveugle ;\nau printemps, je dépéris comme en automne,\nen automne, je fleuris comme au printemps.\n\nDans la course du temps impassible\ns’éteint muette une vie non vécue,\net mes pleurs qui cherchaient un port se meurent,\ndispersés dans un vaste désert.',
  },
};
