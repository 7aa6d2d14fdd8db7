import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Menadele l-au sfâșiat pe Orfeu. Tracii au strâns ce rămăsese din el și l-au dus pe cea mai înaltă stâncă, ca să nu mai coboare la umbre. I-au scobit un pat sub stele. Hades aștepta, fiindcă toți coboară. Acesta n-a coborât. Odată, se povestește, stăpânul morților a urcat el însuși și s-a oprit lângă patul de piatră. Era gol. Era cald. Iar deasupra stâncii, atât de sus că nu se vedea, cânta o pasăre.',
  historyBg:
    'Tracii au făcut din deal un sanctuar: sus de tot au scobit un mormânt, sub el nișe și trepte, iar mai târziu l-au împrejmuit cu un zid din blocuri uriașe. Cine a zăcut acolo nu scrie nicăieri.',
  funFactBg:
    'De obicei morții stau sub pământ. Omul de la Tatul a rămas în vârf, mai aproape de soare decât toți cei vii din jur.',
  folkTaleBg:
    'Un ciobănaș a dormit în patul de piatră, fiindcă era pe măsura lui. În somn, cineva cu degete lungi i-a așezat mâinile pe fluier: „Aici răsufli. Aici aștepți.” Dimineața a început să cânte și caprele s-au culcat. S-a speriat și a ascuns fluierul într-o nișă. L-au găsit abia nepoții lui. Era ca oricare altul, jurau ei, numai că în jurul găurilor lemnul era tocit de degete de două ori mai lungi decât cele omenești.',
  beliefsBg:
    'În mormânt nu te culci, nici în glumă: cine se potrivește începe să cânte în somn. În noaptea de Sânziene se urcă în tăcere și se așteaptă soarele. Primul care vorbește spune un an întreg povești.',
};
