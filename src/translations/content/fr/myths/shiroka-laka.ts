import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Dans le trou d’eau sous le pont vivait une youda, et chaque année elle prenait une voix. L’homme restait vivant, mais ne chantait plus. Vint le tour d’un jeune joueur de cornemuse. Il gonfla l’outre et joua du lever au coucher du soleil sans s’arrêter, car l’outre respirait pour lui. La youda attendait un silence pour lui prendre la voix, et elle se prit à écouter. Depuis ce jour, raconte-t-on, les cornemuses de Chiroka Laka ne se taisent pas d’un coup. À la fin, elles soupirent encore un peu toutes seules.',
  historyBg:
    'Selon la tradition, le village fut fondé par des gens qui cherchaient protection au fond de la montagne. Les vieilles maisons et les ponts en arc sont conservés, et à l’école du village des enfants apprennent les chants populaires et la cornemuse.',
  funFactBg:
    'Le jour des koukeri d’ici s’appelle Pesponédelnik, « lundi des chiens ». Le cortège a lieu aujourd’hui le premier dimanche de mars, mais personne n’a déplacé le nom.',
  folkTaleBg:
    'Le pont s’écroulait chaque nuit. « Il tiendra », dit la youda du fond de l’eau, « si tu me donnes le premier qui passera. » Au matin parut sur la route la femme du maître d’œuvre avec une galette chaude. Il frémit, saisit la galette et la fit rouler sur les pierres. La galette roula, et un chien après elle. « Le voilà, ton premier ! », cria-t-il. La youda était honnête et céda. C’est pourquoi, plaisante-t-on à Chiroka Laka, les chiens aussi ont leur fête.',
  beliefsBg:
    'Le kouker s’attache un nombre impair de cloches, car le mal ne sait compter que par deux. On ne redresse pas un masque de travers au milieu de la rue : qui regarde dessous rêve toute l’année du visage d’un autre.',
};
