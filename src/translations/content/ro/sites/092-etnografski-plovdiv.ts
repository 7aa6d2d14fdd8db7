import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Casa lui Arghir Kuiumdjioglu, din 1847, e printre cele mai frumoase din Plovdiv, iar fațada ei se curbează ca o vioară. În cele douăsprezece odăi sunt azi un alambic de trandafiri, măști de kukeri, cimpoaie, paftale și tălăngi. Tavanele sunt sori de lemn, ferestrele, peste o sută, iar în curte sunt uneori concerte. Dacă ai timp de o singură casă în Orașul Vechi, asta e o alegere bună.',
    workingHours: 'Mar–dum 09:00–18:00 (lun închis)',
    admission: '6 leve (3 €)',
  },
  content: {
    heroSubtitle: 'O casă curbată ca o vioară',
    fullDescription:
      'Negustorul Arghir Kuiumdjioglu a cerut o casă care să se vadă de departe, iar meșterul i-a dat un val de lemn. Azi locuiesc în odăile ei cimpoaie, cazane pentru ulei de trandafiri, kukeri și mirese. Uită-te și în sus. Tavanele sunt făcute pentru oameni cărora le place să se întindă după prânz. Iar în curte se aude atât de bine, că și o șoaptă e aplaudată.',
  },
};
