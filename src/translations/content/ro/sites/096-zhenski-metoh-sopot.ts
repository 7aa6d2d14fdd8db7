import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Ziduri înalte, o poartă joasă și o curte plină de flori: așa arată mănăstirea de maici din Sopot, descrisă de Vazov în „Sub jug”. Călugărițele de aici țeseau, creșteau viermi de mătase și învățau fetele să citească. După aceleași ziduri își găsea Levski adăpost, iar surorile știau când să tacă. Biserica mănăstirii e mică și caldă, cu icoane de pe vremea Renașterii naționale.',
    admission: 'Gratuit',
  },
  content: {
    heroSubtitle: 'O poartă joasă după care se păstrează taine',
    fullDescription:
      'Vazov a pus aici niște surori care știu totul despre toți. Călugărițele adevărate știau ceva mai greu: să tacă. După zidul acesta se ascundea Levski, învățau fete, se torcea mătase și înfloreau trandafiri. Poarta e joasă dinadins. Dacă intri cu fruntea plecată, auzi întâi curtea.',
  },
};
