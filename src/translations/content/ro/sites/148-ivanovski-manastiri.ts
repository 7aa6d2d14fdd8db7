import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'În stâncile albe de deasupra râului Rusenski Lom, călugării și pictorii au lăsat una dintre cele mai vii galerii ale secolului al XIV-lea. Biserica de la Ivanovo e o peșteră naturală, la zeci de metri deasupra râului, pictată cu figuri care se mișcă, plâng și se întorc. Țarul Ivan Alexandru e printre donatori. Patrimoniul mondial o primește încă din 1979, iar rândunicile, cu mult înainte.',
    workingHours: 'Aprilie–noiembrie: 09:00–18:00, iarna: închis',
    admission: '5 leve (2,50 €)',
    tips: 'Până la biserică urci niște trepte, cam 10 minute. Înăuntru intră grupuri mici, iar iarna poteca poate fi închisă.',
  },
  content: {
    heroSubtitle: 'Peștera în care sfinții aleargă',
    fullDescription:
      'Bisericile rupestre de la Ivanovo n-au niciun perete drept și se pare că pictorilor le-a plăcut. Figurile lor se apleacă, se ceartă, întorc spatele, una chiar doarme. Sunt pictate în secolul al XIV-lea de oameni care văzuseră ce era mai bun în vremea lor. Fereastra dă spre Rusenski Lom, de jos se aud broaște, iar tavanul e atât de jos, că îngerii îți vorbesc aproape la ureche.',
  },
};
