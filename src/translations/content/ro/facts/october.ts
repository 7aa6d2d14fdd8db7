import type { FactTexts } from '../../language';

export const texts: FactTexts = {
  '10-1': {
    text: 'E Acoperământul Maicii Domnului. Pe munți poate fi deja zăpadă, de aceea bătrânii ziceau: „Se acoperă și pământul.”',
    cta: 'Alege următoarea oprire',
  },
  '10-2': {
    text: 'Știai că la Muzeul Etnografic din Plovdiv casa e la fel de interesantă ca și colecția? Tavanul ei e un cer întreg de sculptură.',
    cta: 'Vezi muzeul',
  },
  '10-3': {
    text: 'Gaița ascunde ghinde pentru iarnă și uită jumătate. Așa plantează singură o pădure de stejar.',
    cta: 'Pornește prin pădure',
  },
  '10-4': {
    text: 'Dracii din picturile Mănăstirii Rila sunt unul mai caraghios decât altul. Zugravii nu le-au cruțat pe vrăjitoare.',
    cta: 'Vezi picturile',
  },
  '10-5': {
    text: 'Dascălul are sărbătoare, iar clasa are un plan: excursie. Cea mai bună lecție e cea la care ajungi pe jos.',
    cta: 'Alege o excursie',
  },
  '10-6': {
    text: 'În ziua asta, în 1014, moare țarul Samuil. Se zice că inima lui n-a îndurat să-și vadă oastea orbită.',
    cta: 'Fă cunoștință cu țarul Samuil',
  },
  '10-7': {
    text: 'Știai că minerii din Rodopi găsesc cristale mai mari decât o cutie de prânz? La Smolian le poți vedea.',
    cta: 'Vezi cristalele',
  },
  '10-8': {
    text: 'Braga se bea cu banița, plăcinta cu brânză, banița se mănâncă cu bragă. Care e prima, nu știe nimeni.',
    cta: 'Descoperă un loc gustos',
  },
  '10-9': {
    text: 'Biserica din Dobărsko păstrează un chip pe care unii l-au asemuit cu un om în rachetă.',
    cta: 'Vezi biserica',
  },
  '10-10': {
    text: 'Ceața de toamnă umple văile ca laptele. Cine o ia în sus iese la soare.',
    cta: 'Alege un vârf',
  },
  '10-11': {
    text: 'Știai că la Preslav se făceau icoane din ceramică? Una e alcătuită din douăzeci de plăcuțe.',
    cta: 'Vezi Preslav',
  },
  '10-12': {
    text: 'Cimpoiului nu-i place ploaia: i se moaie pielea. De aceea cimpoierul îl poartă sub ipingea.',
    cta: 'Ascultă Rodopii',
  },
  '10-13': {
    text: 'În peștera Bacio Kiro s-au descoperit urmele unora dintre primii oameni moderni din Europa.',
    cta: 'Vezi peștera',
  },
  '10-14': {
    text: 'E Sfânta Parascheva. Ea păzește casa și femeile, iar azi degetele nu se ating de ac.',
    cta: 'Descoperă o biserică veche',
  },
  '10-15': {
    text: 'Știai că, în 1876, vreo două sute de răsculați țin Mănăstirea Drianovo nouă zile împotriva a mii de oameni?',
    cta: 'Vezi mănăstirea',
  },
  '10-16': {
    text: 'E ziua aviației bulgare: în 1912, niște bulgari zboară deasupra Adrianopolului într-unul dintre primele zboruri de luptă.',
    cta: 'Alege un loc înalt',
  },
  '10-17': {
    text: 'Gutuile stau pe dulap, ca să miroasă hainele. Până la Crăciun, dulapul e deja livadă.',
    cta: 'Vezi o casă din vremea Renașterii',
  },
  '10-18': {
    text: 'În 1801 din Teteven au rămas doar câteva case. Oamenii s-au întors și l-au ridicat din nou.',
    cta: 'Vezi muzeul din Teteven',
  },
  '10-19': {
    text: 'Azi e Sfântul Ioan de Rila, ocrotitorul Bulgariei. Se zice că i-a înapoiat țarului Petru aurul și a păstrat fructele.',
    cta: 'Vezi Mănăstirea Rila',
  },
  '10-20': {
    text: 'Știai că lângă Sandanski a fost un oraș episcopal cu un cartier întreg de biserici? Podelele sunt încă la locul lor.',
    cta: 'Vezi bazilica',
  },
  '10-21': {
    text: 'În ziua asta, în 1867, moare Gheorghi Rakovski. Înainte de el haiducii erau mulți, după el au devenit cete.',
    cta: 'Fă cunoștință cu Rakovski',
  },
  '10-22': {
    text: 'Frunzele fagilor cad cum dă bruma peste noapte. Cel mai auriu weekend e unul singur și nu se repetă.',
    cta: 'Pornește chiar acum',
  },
  '10-23': {
    text: 'Cetatea Țepina stăpânea jumătate de munte. Despotul Slav se simțea acolo ca un țar.',
    cta: 'Vezi Țepina',
  },
  '10-24': {
    text: 'Castanele de sub Belasița cad singure și sunt dulci. Sărbătoarea lor miroase a copt și a fum.',
    cta: 'Vezi Cetatea lui Samuil',
  },
  '10-25': {
    text: 'Știai că Toma Vișanov din Bansko a învățat să picteze tocmai la Viena? Apoi neamul lui a pictat jumătate de ținut.',
    cta: 'Vezi icoanele',
  },
  '10-26': {
    text: 'De Sfântul Dumitru, în 1185, Asan și Petru ridică răscoala la Tărnovo. Începe iarna, începe și țaratul.',
    cta: 'Fă cunoștință cu frații',
  },
  '10-27': {
    text: 'De ziua șoarecilor nu se deschid lăzile de zestre și despre șoareci se tace. Altfel veneau să vadă cine îi pomenește.',
    cta: 'Descoperă o casă veche',
  },
  '10-28': {
    text: 'În cetatea Oveci se intră pe un pod de vreo sută cincizeci de metri. Sub el e o prăpastie.',
    cta: 'Vezi Oveci',
  },
  '10-29': {
    text: 'Când se dă ceasul înapoi, serile sunt numai bune de povești. Și lamiei îi plac zilele scurte.',
    cta: 'Găsește un loc de poveste',
  },
  '10-30': {
    text: 'Știai că autorul „Abecedarului cu pește” s-a făcut apoi medic? Petăr Beron l-a scris la douăzeci și ceva de ani.',
    cta: 'Vezi Muzeul Educației',
  },
  '10-31': {
    text: 'Mâine e ziua deșteptătorilor neamului. Seara asta e bună pentru o carte pe care nu ți-a cerut-o încă nimeni.',
    cta: 'Alege un loc cu istorie',
  },
};
