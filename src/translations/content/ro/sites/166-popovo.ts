import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Lângă Popovo, romanii au construit o cetate cu turnuri înalte, iar muzeul din oraș începe de acolo. Cetatea se numește Kovacevsko Kale și a dat la iveală monede, arme, podoabe și unelte din mai multe veacuri. Urmează costume de căpănți și de strămutați, meșteșuguri și odăi de la începutul secolului al XX-lea, când calea ferată schimbă orașul.',
    workingHours: 'Lun–vin 09:00–18:00, Sâm–dum 10:00–18:00',
    admission: '5,87 leve / 3,91 leve redus / copii sub 7 ani gratuit',
    tips: 'Leagă muzeul de Kovacevsko Kale, la vreo 6 km de oraș, unde o parte din ziduri și turnuri sunt refăcute. Vino într-o zi de lucru: atunci are cine să-ți povestească.',
  },
  content: {
    heroSubtitle: 'O cetate, un tren și un șorț de căpăncă',
    fullDescription:
      'Popovo îi datorează mult unei gări, dar istoria lui nu începe cu peronul. În împrejurimi, romanii au ridicat o cetate cu turnuri groase, iar căpănții, bulgari din partea locului, purtau șorțuri pe care aproape niciun model nu se repetă. Muzeul le adună pe amândouă. La ieșire înțelegi de ce unele orașe nu sunt în manual: sunt prea ocupate să trăiască.',
  },
};
