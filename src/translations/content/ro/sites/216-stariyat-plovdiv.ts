import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Vechiul Plovdiv se colindă pe caldarâm, pe trei coline, iar fiecare pas e din alt veac: o poartă romană, o streașină din epoca Renașterii naționale, o cișmea veche. Casele sunt ale unor negustori care văzuseră Viena și Constantinopolul și s-au întors cu poftă de fațade curbate, nișe pictate și saloane simetrice. Prin poarta de cetate Hisar Kapia ajungi la casele Balabanov, Hindliian și Kuiumdjioglu. Aici locuiesc și pictori, de aceea miroase adesea a vopsea și a cafea. În vârf, pe Nebet Tepe, orașul începe acum mai bine de șase mii de ani.',
    workingHours: 'Tot anul',
    admission: 'Gratuit. Casele-muzeu sunt cu bilet.',
    tips: 'Pornește devreme și cu încălțări cu talpă moale: pietrele alunecă și de la rouă. Un bilet comun e bun pentru câteva case la alegere; întreabă de el la prima casă de bilete.',
  },
  content: {
    heroSubtitle: 'Trei coline acoperite cu caldarâm',
    fullDescription:
      'În Orașul Vechi din Plovdiv, străzile sunt mai bătrâne decât casele, iar casele sunt mai late sus decât jos. Etajele se apleacă peste caldarâm și aproape că își dau mâna peste stradă. După zidurile groase sunt curți cu smochini și cișmele, după porți, muzee, ateliere și oameni obișnuiți care își întind rufele. Pornește fără plan. Aici, rătăcitul face parte din plimbare.',
  },
};
