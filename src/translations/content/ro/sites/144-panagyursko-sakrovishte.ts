import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Nouă vase din aur curat sunt scoase din lut lângă Panaghiuriște, pe 8 decembrie 1949. Frații Deikov săpau pentru o fabrică de țigle și la început au crezut că e alamă. E serviciul de vin al unui rege trac, cu ritonuri în formă de capete de animale și cu o greutate totală de peste șase kilograme. Muzeul arată tezaurul și povestea lui, iar alături sunt tunul din lemn de cireș și odăile răsculaților.',
    admission: '6 leve (3 €) / ghid 10 leve',
    tips: 'Originalul e adesea în vizită prin lume: întreabă dacă e acasă. Caută găurile mici din ritonuri, prin care curgea vinul.',
  },
  content: {
    heroSubtitle: 'Nouă vase de aur și un tun de cireș',
    fullDescription:
      'La Panaghiuriște, lucrurile cele mai de preț sunt găsite sau făcute de oameni obișnuiți. Serviciul de aur al unui rege trac iese de sub cazmalele a trei frați. Tunul de cireș e scobit de meșteri din partea locului care nu făcuseră niciodată arme. Muzeul le arată aproape unul lângă altul și începi să te întrebi care strălucește mai tare.',
  },
};
