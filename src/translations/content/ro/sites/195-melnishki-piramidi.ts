import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: 'Nisip care face pe catedrala',
    fullDescription:
      'Unele seamănă cu turnuri, altele, cu ciuperci uriașe, iar una e sigur o cămilă, dacă o privești din dreapta. Piramidele de la Melnik sunt din nisip, lut și pietriș, dar se ridică până la o sută de metri. Nu le-a construit nimeni și fiecare ploaie le mai termină puțin. Cele mai frumoase sunt după-amiaza târziu, când coastele se aprind în galben.',
  },
};
