import type { PoemTexts } from '../../language';

export const texts: PoemTexts = {
  'yavorov-dve-hubavi-ochi': {
    excerptBg: 'Doi ochi frumoși. Sufletul unui copil\nîn doi ochi frumoși; – muzică – raze.',
    contextBg:
      'Iavorov scrie despre niște ochi în care nu e nimic ascuns. Citește poezia rar, apoi citește-o de la coadă la cap: a doua ei jumătate e oglinda primei.',
    fullTextBg:
      'Doi ochi frumoși. Sufletul unui copil\nîn doi ochi frumoși; – muzică – raze.\nNu cer și nu făgăduiesc…\nSufletul meu se roagă,\ncopile,\nsufletul meu se roagă!\nPatimi și nevoi\nvor arunca mâine peste ei\nvălul de rușine și păcat.\nVălul de rușine și păcat –\nnu-l vor arunca peste ei\npatimi și nevoi.\nSufletul meu se roagă,\ncopile,\nsufletul meu se roagă…\nNu cer și nu făgăduiesc! –\nDoi ochi frumoși. Muzică, raze\nîn doi ochi frumoși. Sufletul unui copil…',
  },
  'yavorov-zatochenici': {
    excerptBg:
      'Roșesc, în soarele ce-apune,\nîntinderile largi de mare;\nde joc năprasnic ostenite,\ndorm valurile furtunoase…',
    contextBg:
      'Un vapor duce în surghiun niște răsculați prinși. Stau pe punte cu lanțuri la mâini și privesc cum ultimul munte se scufundă în noapte. Iavorov însuși a umblat cu o ceată prin Macedonia și știe pe nume astfel de oameni.',
    fullTextBg:
      'Roșesc, în soarele ce-apune,\nîntinderile largi de mare;\nde joc năprasnic ostenite,\ndorm valurile furtunoase…\nUșor se leagănă vaporul\ncu vânt prielnic, liniștit,\nși voi pieriți departe-n ceață,\nvoi, țărm de-acasă, țărm iubit.\n\nȘi greu va bate-odată ceasul\nîntoarcerii pe-același drum:\nuscat și ape, nesfârșită,\nlumea ne va fi vis de-acum!\nIar Vardar, Dunăre, Marița,\nBalcanul, Strandja și Pirin\nne-or lumina până la groapă\ndin amintire, în senin.\n\nSfărâmători de jug de veacuri,\nun trădător mișel ne-a vândut;\nam slujit datoria de fii,\ndușmanul osânda ne-a vrut…\nȘi-am fi putut, patrie dragă,\nam fi putut, cu-ntregul jar,\nsă ducem lupta – mândră soartă! –\npe lângă sfântul tău altar.\n\nDar vasul, vai, nu se oprește;\ntot mai departe, mai departe\nzboară și ne duce… Își întinde\nnoaptea aripa – și de-acum\nabia se mai zăresc, în umbră,\npe cerul vânăt, fără glas,\ngânditorii uriași de piatră\nai Athosului ce-a rămas.\n\nIar noi, prin lacrimi ce ne frig,\nîntoarcem pentru ultima oară\nspre locurile ce ni-s dragi\npriviri stinse – ultima oară\nîntindem mâini în lanțuri grele\nspre raiul nostru cel pierdut…\n\nAmară jale ne-otrăvește. –\nAdio, loc unde-am crescut!',
  },
};
