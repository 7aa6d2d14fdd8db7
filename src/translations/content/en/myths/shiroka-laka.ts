import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'In the pool under the bridge lived a yuda, and every year she took one voice. The person stayed alive but never sang again. The turn came of a boy who played the bagpipe. He blew up the bag and played from sunrise to sunset without stopping, for the bag breathed in his place. The yuda waited for silence to take his voice, and began to listen. From that day on, they say, the bagpipes of Shiroka Laka never fall silent all at once. At the end they sigh a little longer by themselves.',
  historyBg:
    'According to tradition the village was founded by people who sought refuge deep in the mountains. The old houses and arched bridges have survived, and in the local school children learn folk songs and the bagpipe.',
  funFactBg:
    'The day of the local kukeri is called Pesponedelnik, "dogs\' Monday." Today the procession is on the first Sunday of March, but nobody has moved the name.',
  folkTaleBg:
    'The bridge collapsed every night. "It\'ll stand," said the yuda in the pool, "if you give me the first to cross it." In the morning the builder\'s wife came up the road with a warm loaf. He shuddered, grabbed the loaf and rolled it over the stones. Off rolled the loaf, and after it ran a dog. "There\'s your first!" shouted the builder. The yuda was honest and gave way. That\'s why, they laugh in Shiroka Laka, dogs have a feast day too.',
  beliefsBg:
    "A kuker ties on an odd number of bells, because evil can only count in pairs. A crooked mask isn't straightened in the middle of the street: whoever peeps underneath will dream of a stranger's face all year.",
};
