import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Irina, adică „pace”, se numește femeia al cărei portret de mozaic privește de pe podeaua unei case romane târzii din Plovdiv. Casa era mare, cu curte, fântână și odăi de oaspeți, și stătea pe strada principală din Filipopolis. Azi e sub bulevard și cobori la ea prin pasajul subteran. Deasupra capului trec mașini, iar aici e secolul al IV-lea.',
    workingHours: '09:00–18:00 (mar–dum)',
    admission: 'Cu bilet de la casa din pasaj',
    tips: 'Caută intrarea în pasajul subteran Arheologhiceski. Cu cele două bazilici iese o plimbare frumoasă doar printre mozaicuri, vreo trei ore.',
  },
  content: {
    heroSubtitle: 'Femeia care așteaptă sub bulevard',
    fullDescription:
      'Cobori în pasaj ca să treci bulevardul și întâlnești o femeie cu ochi mari, care te așteaptă de șaisprezece veacuri. Numele e scris lângă ea: Irina, „pace” în greacă. Dacă era stăpâna casei sau doar o urare pentru oaspeți, nu știe nimeni. În jurul ei se văd odăi, o curte și o stradă pe care huruiau cândva care.',
  },
};
