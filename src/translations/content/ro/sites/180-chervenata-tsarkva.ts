import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Biserica Roșie de lângă Peruștița e o ruină, dar arcele ei de cărămidă se ridică și azi la paisprezece metri deasupra viilor. E construită la sfârșitul secolului al V-lea sau la începutul celui de-al VI-lea, în formă de trifoi cu patru foi, cum rar se vede în Balcani. Pe pereți erau cândva picturi în două straturi, din care au rămas doar urme palide. Spre seară, cărămida soarbe soarele și numele nu mai are nevoie de lămuriri.',
    workingHours: 'Tot anul (pe lumină)',
    admission: '3 leve (1,50 €)',
    tips: 'Stai la mijloc și privește în sus, spre cupola care lipsește. În jur sunt crame cu mavrud, soiul roșu de aici, care primesc oaspeți dacă suni dinainte.',
  },
  content: {
    heroSubtitle: 'Un trifoi de cărămidă printre vii',
    fullDescription:
      'În mijlocul câmpului de lângă Peruștița stau arce atât de înalte, că vrăbiile de pe ele par puncte pe „i”. E Biserica Roșie: un lăcaș în formă de trifoi cu patru foi, care se desparte de cărămizile lui foarte încet, de o mie cinci sute de ani. Acoperiș nu e. În schimb, cerul intră pe gratis, iar la apus se face roșu de tot.',
  },
};
