import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Stara Zagora stă peste un oraș roman numit după împăratul Traian, iar multe dintre străzile ei sunt drepte încă de atunci. S-a dezgropat forumul: o piață cu lespezi de marmură, ziduri și rânduri de bănci pe care vara e din nou muzică. Augusta Traiana avea dreptul să bată monedă proprie și păzea drumurile Traciei. Orașul de deasupra nu ascunde pietrele vechi, ci se plimbă printre ele.',
    workingHours: 'Tot anul',
    admission: 'Gratuit',
    tips: 'Vezi și Locuințele Neolitice din oraș, printre cele mai bine păstrate din Europa. Pentru seară, verifică dacă e concert la forum.',
  },
  content: {
    heroSubtitle: 'O piață romană cu bilete la concert',
    fullDescription:
      'Stara Zagora are străzi pe care nu te poți rătăci: drepte, lungi și pline de tei. Obiceiul e vechi. Sub ele zace Augusta Traiana, oraș roman cu piață, băi, porți și lespezi de marmură. Forumul e dezgropat, iar în serile calde, pe băncile vechi se așază iar oameni. Doar togele s-au schimbat în geci, pentru orice eventualitate.',
  },
};
