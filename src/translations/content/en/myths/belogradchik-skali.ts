import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'A child cried in the convent. The nun Valentina stood before the sisters with a baby in her arms, and below, on a white horse, Antonius was waiting. The abbess raised the cross and cursed them. Thunder struck. The mother turned to stone, the horseman turned to stone, and so did the sisters, just as they had looked away. Only the crying did not turn to stone. On quiet evenings it still passes among the rocks, and then the nun seems to bend down.',
  historyBg:
    'The rocks were laid down over two hundred million years ago. Romans, Bulgarians and Ottomans merely filled the gaps between them with walls, and so one of the most unusual fortresses in these lands was born.',
  funFactBg:
    'Belogradchik means "little white town." But if you have come to see white rocks, you\'ll be surprised: everything here is red.',
  folkTaleBg:
    'During the Unclean Days a bear leader came by with a bear on a chain. A karakondjul met him and jumped on his back. "Get off," said the bear. The bear leader had not known she could speak. Nor had the karakondjul. They ran off in two directions and ran until the first rooster crowed. They say the bear sat down on the rocks to see which of them would come back first. She is sitting there still. If you look at her at sunset, you can tell she finds it funny.',
  beliefsBg:
    "You don't point at the stone nun, you greet her: she is a mother too. A sick child is carried under the rocks before sunrise. Whatever weighed on it stays with the stone, and the stone is heavy as it is.",
};
