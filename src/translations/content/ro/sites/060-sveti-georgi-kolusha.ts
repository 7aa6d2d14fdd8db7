import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Biserica Sfântul Gheorghe din cartierul Kolușa e ridicată acum vreo mie de ani și e cea mai veche din Kiustendil. Cupola e mică, pereții sunt din cărămidă și piatră, iar înăuntru au rămas picturi timpurii sub cele din epoca Renașterii naționale. Tradiția spune că aici e îngropat țarul Mihail Șișman, căzut în bătălia de la Velbăjd, în 1330. Curtea ei e unul dintre cele mai liniștite locuri din oraș.',
    admission: '3 leve (1,50 €)',
  },
  content: {
    heroSubtitle: 'Vecinul milenar din Kolușa',
    fullDescription:
      'În cartierul Kolușa, printre curți cu cireși și mașini parcate, stă o biserică de vreo mie de ani. Sfântul Gheorghe e joasă și rotunjoară, cu bolți încrucișate și cărămizi care își schimbă culoarea după ploaie. Cele mai vechi picturi s-au șters atât de tare, că trebuie să le aștepți. Înăuntru nu intră mai mult de vreo douăzeci de oameni. Tocmai cât să se audă când unul dintre ei oftează.',
  },
};
