import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Sous la colline de Kojouh dort une lamia, et son haleine sort de terre en vapeur. Jadis, elle réclamait un chanteur par an, car le feu qu’elle avait en elle la tourmentait, et seule une chanson l’apaisait. Enfin vint une vieille femme aveugle. « Moi, je ne chante pas », dit-elle, « mais je sais écouter. » La lamia parla toute la nuit et, dès qu’elle eut tout dit, s’endormit. Depuis, raconte-t-on, on ne vient pas à Roupité pour un miracle, mais pour être écouté.',
  historyBg:
    'Kojouh est le reste d’un volcan depuis longtemps éteint, et l’eau qui l’entoure est à environ 75 degrés. À son pied se trouve la ville antique d’Héraclée Sintique, et au XXe siècle la prophétesse Vanga reçoit ici les gens.',
  funFactBg:
    'Qui allait chez Vanga apportait un morceau de sucre resté sous son oreiller. Elle le prenait dans la main et se mettait à parler.',
  folkTaleBg:
    'Vanga racontait que sous Roupité il y a une ville. Ses habitants étaient grands, leurs habits brillaient, et des bêtes ailées gardaient la porte. Un jour d’octobre, la colline s’ouvrit, et le feu les surprit au milieu d’un mot. Plus tard, les archéologues ont bel et bien déterré près de la colline des rues, des boutiques et des masques d’argile à la bouche ouverte. Les gens d’ici ne s’en étonnèrent pas. « La vapeur est chaude ? », demandent-ils. « Eh bien voilà, ils respirent encore. »',
  beliefsBg:
    'L’endroit malade s’arrose trois fois d’eau chaude, puis l’on remercie à voix haute. L’herbe près de la source ne s’arrache pas, et un caillou d’ici ne s’emprunte qu’à charge de retour : qui le rend rend aussi ses soucis.',
};
