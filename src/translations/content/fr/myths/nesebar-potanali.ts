import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Par les matins calmes, les pêcheurs voient des rues sous leurs barques. On raconte que l’ancre de l’un d’eux s’accrocha. Il tira, et d’en bas on tira aussi. Il plongea et vit une porte à l’anneau de fer, brillant comme si on le touchait tous les jours. Il frappa. Non par courage, par politesse. Rien ne se passa. Mais le soir même, à trois rues du rivage, sa femme entendit sous le plancher une voix : « Qui est là ? »',
  historyBg:
    'La mer a emporté des quartiers entiers de la ville antique. Sous l’eau, des plongeurs ont découvert des remparts, des portes et des tours. Le vieux Nessebar est sur la liste de l’UNESCO depuis 1983.',
  funFactBg:
    'La tradition compte dans cette petite ville quarante églises. Les savants en ont trouvé moins, mais personne n’a compté celles qui sont sous l’eau.',
  folkTaleBg:
    'Une lamia grise se coucha devant le port et ne laissait plus sortir les navires. On lui jetait du pain, on lui jetait des tonneaux de vin, et elle en voulait encore. Alors le sacristain lui lâcha la cloche de l’église engloutie. La lamia l’avala, et depuis elle sonnait à chaque mouvement. Elle ne pouvait ni guetter, ni se cacher. De honte, elle gagna le large. Par houle morte, jurent les pêcheurs, la cloche bat encore, et les femmes du rivage se signent sans demander pour qui.',
  beliefsBg:
    'Une pièce trouvée dans les hauts-fonds se rejette à l’eau. Si la vague la rapporte trois fois, elle est à toi. Les jeunes mariés font le tour de la ville du côté de l’eau, pour que ceux d’en bas sachent aussi qu’il y a noce en haut.',
};
