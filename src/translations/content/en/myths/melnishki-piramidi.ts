import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'A she-dragon built a city of sand for her wedding to a man: towers, gates, a throne. "Only let it not rain before he comes," she prayed. The young man was afraid and did not come. It began to rain. Every night she mended the towers, and he watched them from his window and grew old. In the end he set out, with a stick. They say nobody saw who opened to him. But in the morning the tallest tower had two peaks, side by side.',
  historyBg:
    'The rains carve the pyramids out of sand, clay and gravel, and the tallest reach about a hundred meters. Among them nestle Melnik, the smallest town in Bulgaria, and Rozhen Monastery.',
  funFactBg:
    'The wine cellars of Melnik are dug in the same sand. The wine in them often outlived the man who had poured it.',
  folkTaleBg:
    'A winemaker was digging a cellar and came to a little door of sand. He knocked, and it fell apart. From inside a she-dragon looked at him: "Now who is going to make it again?" He promised to leave her a barrel every autumn. He kept his word. His son left half a barrel, and his grandson only a cup. In the morning the cup stood on his doorstep, washed and full of sand. He turned it over, and the sand ran for three days. Since then, they say in Melnik, that family leaves full barrels.',
  beliefsBg:
    'If something collapses at night, the people of Melnik say: "The dragons are moving furniture." The first cup of new wine is poured on the sand. If it sinks in fast, the winter will be mild. If it sinks in slowly, another cup is needed.',
};
