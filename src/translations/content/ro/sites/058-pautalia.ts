import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Kiustendil stă peste Pautalia romană, oraș cu băi minerale și cu un sanctuar al lui Asclepios, zeul tămăduitor. O parte din muzeu e așezată în vechea moschee a lui Ahmed Bei, unde sub cupolă sunt statui de marmură, altare și monede. Celelalte colecții vorbesc despre războaiele, meșteșugurile și costumele ținutului Kraiște. Lumea venea aici pentru apa caldă acum două mii de ani și încă vine.',
    admission: '4 leve (2 €)',
  },
  content: {
    heroSubtitle: 'Statui la căldură, sub cupolă',
    fullDescription:
      'Înainte să fie Kiustendil, orașul e Pautalia: roman, bogat și tot timpul în abur. Lumea vine să se scalde, să se vindece și să-i mulțumească lui Asclepios cu o mică placă de marmură. O parte din muzeu e într-o moschee veche, iar amestecul e minunat: zei păgâni, cupolă islamică, muzeograf bulgar.',
  },
};
