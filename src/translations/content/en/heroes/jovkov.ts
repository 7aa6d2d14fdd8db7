import type { LifeTexts } from '../../language';

export const texts: LifeTexts = {
  biographyBg:
    "Yordan Yovkov was born in 1880 in Zheravna, among wooden houses and woolen rugs. Later his family moved to Dobrudzha, where there are no mountains and the sky begins right at the wheat.\n\nThere he became a village schoolteacher. He spoke little and listened much: how the carts creak, what old men tell each other by the well, how a horse breathes at night. He fought in three wars and saw sorrow he did not want to shout about. Instead he told stories quietly. About the outlaw Shibil, who comes down from the mountain for the sake of a girl. About the sick child who sets out to look for a white swallow. About Seraphim, who gives a poor woman the money for his new coat.\n\nThere are hardly any bad people in his stories.\n\nHe wrote slowly and crossed out a great deal, so that only the words he could not do without were left. For years he worked far from home, in Bucharest, and still saw the fields of Dobrudzha before him.\n\nHe died in Plovdiv in 1937. If one day you see a white swallow, think of him. And if you don't, keep looking up, for he believed it was there.",
};
