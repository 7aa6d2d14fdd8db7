import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Vladimir Dimitrov pictează fetele din satele Kiustendilului ca pe niște sfinte, iar merele din spatele lor, ca pe niște aureole. Contemporanii îi zic simplu Maestrul. Trăiește sărac, își împarte banii și lasă sute de pânze în care roșul luminează și pe cer înnorat. Galeria păstrează cea mai mare colecție de tablouri ale lui, iar alături, lucrări ale altor artiști din ținut.',
    workingHours: '10:00–18:00 (mar–dum)',
    admission: '5 leve (2,50 €)',
    tips: 'Dă-te trei pași înapoi de pânzele mari, apoi apropie-te. Casa lui din satul Șișkovți e și ea muzeu, la vreo douăzeci de minute cu mașina.',
  },
  content: {
    heroSubtitle: 'Fete, mere și mult roșu',
    fullDescription:
      'Maestrul nu pictează țărănci, pictează regine care din întâmplare și-au pus șorț. După capetele lor luminează mere și flori, ca o aureolă de aur. Galeria din Kiustendil are cele mai multe pânze ale lui Vladimir Dimitrov, iar când intri în sală parcă ți-a aprins cineva o lampă de culoarea verii. Rămâi până găsești tabloul care îți va lipsi afară.',
  },
};
