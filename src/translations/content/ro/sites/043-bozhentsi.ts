import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Bojenți e la o pădure distanță de Gabrovo și la două sute de ani distanță de azi. Vreo sută de case cu acoperișuri grele de piatră, cerdacuri de lemn și caldarâm stau așa cum le-au lăsat negustorii de lână, miere și ceară. Tradiția vorbește despre boieroaica Bojana, care își află adăpost aici după căderea orașului Tărnovo. Satul e rezervație și ce e nou vine doar în vizită.',
    workingHours: 'Tot anul',
    admission: 'Gratuit (casele-muzeu cu bilet)',
    tips: 'Lasă mașina înainte de sat și ia-o pe caldarâm cu încălțări cu talpă groasă. Așază-te la un ceai de plante: aici graba nu ajută.',
  },
  content: {
    heroSubtitle: 'Satul cu acoperișuri de piatră',
    fullDescription:
      'Lespezile de pe acoperișurile din Bojenți cântăresc tone și țin casele pe pământ și pe vântul cel mai tare. Sub ele au locuit negustori care în timpul săptămânii cutreierau lumea, iar duminica udau mușcatele. Caldarâmul e denivelat dinadins: așa apa fuge, iar tu mergi încet și vezi mai multe.',
  },
};
