import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'They say the miller used to stop the water, put away the key and go to bed, and at midnight the stone began to turn by itself. In the morning the whitest of flour lay under it, and not a grain was missing from the barn. One night the man stayed to watch. A shadow was pouring handfuls of moonlight into the hopper and grinding slowly, as if for a long journey. "Who is it for?" he whispered. The shadow handed him a little bag. His own name was embroidered on it.',
  historyBg:
    'Etar near Gabrovo is the first open-air museum in Bulgaria and has welcomed visitors since 1964. The watermill, the fulling mill and the woodcarving wheels are driven only by the water of the river Sivek.',
  funFactBg:
    "Etar is an old name of the river Yantra. The museum itself, though, is on its tributary, the Sivek, which turns all the wheels and doesn't mind about the name.",
  folkTaleBg:
    'Sly Peter made a bet that he would spend the night in the mill. In came the talasam: "Who are you?" "My name is Last Year," said Peter, and went on frying his bacon. The talasam reached for it, and Peter slapped his fingers with the hot slice. He shrieked, and the others came running: "Who burned you?" "Last Year!" "If it was last year, why are you shrieking now?" And off they went. Peter slept until noon, and there was bacon left for breakfast.',
  beliefsBg:
    "The first handful of flour from a new stone is left on the doorstep for the master nobody has seen. After dark you don't call anyone by name near the wheel: water remembers names and then grinds them.",
};
