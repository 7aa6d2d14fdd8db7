import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Dans le rocher de Madara, il y a un endroit lisse comme une porte fermée. On raconte que les dragons y passaient pour dormir de l’autre côté du temps. Un petit berger vit la pierre onduler comme un rideau et y glissa sa houlette pour qu’elle ne se referme pas. Il prit peur et la retira aussitôt. Le bois était pourri, et sur le manche il y avait son nom, gravé d’un couteau tremblant de vieillard.',
  historyBg:
    'Au pied de la paroi se trouvent une grotte des nymphes, un sanctuaire païen et les traces des premières églises. Le cavalier a été taillé au début du VIIIe siècle et est protégé par l’UNESCO.',
  funFactBg:
    'Les inscriptions autour du cavalier sont en grec et parlent de traités, de présents et d’or. La plus ancienne mentionne le khan Tervel.',
  folkTaleBg:
    'Un dragon gardait sous Madara une eau comme il n’y en avait pas dans toute la plaine. Le khan Asparoukh lui envoya trois présents : un sabre, de l’or et une cruche vide. Le dragon rendit le sabre, car il avait des griffes. Il rendit l’or, car il en avait davantage. La cruche, il la tourna longtemps. « Et ça, c’est pour quoi ? » « Pour que tu aies quelqu’un qui t’attende », répondit le messager. Depuis, assure-t-on à Madara, l’eau descend toute seule du rocher, et le dragon veille à ce que les cruches d’en bas ne restent pas vides.',
  beliefsBg:
    'Au lever du soleil, on pose la paume sur le rocher et on se tait : ce que tu rêves la nuit même est arrivé de l’autre côté. L’eau de la grotte se boit sans parler, pour que les nymphes n’entendent pas ta voix et ne la réclament pas.',
};
