import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Stepan Hindliian face negoț cu India și își ridică o casă în care pereții îi povestesc călătoriile. Veneția, Constantinopolul și alte porturi îndepărtate sunt pictate prin odăi, iar o cișmea de marmură din odaia de oaspeți împrăștia cândva apă de trandafiri. Casa din Orașul Vechi e din prima jumătate a secolului al XIX-lea și e printre puținele cu baie adevărată. Tavanul salonului e o stea.',
    admission: '6 leve (3 €)',
    tips: 'Oprește-te lângă cișmea și închipuie-ți trandafirii. Un bilet combinat pentru mai multe case din Orașul Vechi iese mai ieftin decât cele separate.',
  },
  content: {
    heroSubtitle: 'O cișmea cu apă de trandafiri în salon',
    fullDescription:
      'Negustorul Stepan Hindliian a navigat până în India și voia să-și amintească în fiecare zi. De aceea are în casă orașe pe pereți, o cișmea de marmură din care picura apă de trandafiri și o baie cu podea caldă. Odăile miros a ceară și a lemn vechi. Cum treci pragul, te oprești repede din vizitat și începi să-ți alegi unde ți-ai bea ceaiul.',
  },
};
