import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La intrarea în Ledenika cresc, iarna și primăvara, coloane de gheață, așa că își merită pe deplin numele. Mai înăuntru se încălzește, cam 8 grade, și se înșiră vreo zece săli în ale căror pietre lumea vede de mult un crocodil, un Moș Crăciun și un cap de uriaș. Strâmta Trecere a Păcătoșilor îi lasă doar pe cei cu conștiința curată, iar în lacul cel mic îți înmoi mâna pentru o dorință.',
    workingHours: '09:00–18:00 (vara), 09:00–17:00 (iarna)',
    admission: '6 leve (3 €) / 3 leve (1,50 €) copii',
    tips: 'Peștera e la vreo 16 km de Vrața, pe un drum cu multe curbe. Gheață găsești cel mai sigur între februarie și mai.',
  },
  content: {
    heroSubtitle: 'Iarna și-a uitat aici valiza',
    fullDescription:
      'Intrarea în Ledenika se poartă pe dos: primăvara, când afară înfloresc spânzii, înăuntru gheața abia e mai frumoasă. Apoi peștera se face mai blândă și mai ciudată. Luminile desenează pe pereți, picăturile măsoară secunde, iar pietrele se prefac în animale. Ce vezi exact depinde de cât de foame îți e.',
  },
};
