import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Pe 10 noiembrie 1444, regele Vladislav al III-lea Iagello, de douăzeci de ani, se năpustește călare spre tabăra sultanului de lângă Varna și nu se mai întoarce. Mausoleul lui e zidit într-un tumul tracic, în mijlocul unui parc liniștit, iar în el zace un cavaler de piatră pe un mormânt gol: trupul regelui n-a fost găsit niciodată. În muzeul de alături sunt armuri, steaguri și o hartă a bătăliei, din care se vede cât de puțin a lipsit.',
    workingHours: '10:00–17:00 (mar–dum)',
    admission: '6 leve (3 €)',
    tips: 'Fă turul ambilor tumuli: bătălia se înțelege cel mai bine de sus. Parcul e umbros și plăcut pentru copii, iar lupta e comemorată în fiecare toamnă.',
  },
  content: {
    heroSubtitle: 'Parcul păzește un cavaler fără mormânt',
    fullDescription:
      'Doi stăpânitori, o câmpie mare și o zi care hotărăște soarta Balcanilor. Azi cresc copaci în același loc, iar copiii urcă pe tumulii înierbați ca să vadă mai departe. În muzeu, săbiile par prea grele pentru oameni. Le-au purtat niște băieți puțin mai mari decât cei care dau bacalaureatul.',
  },
};
