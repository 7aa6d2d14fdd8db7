import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Bai Ganio s-a născut pe hârtie, iar autorul lui, în casa aceasta bogată din Svishtov, în ianuarie 1863. Aleko Konstantinov e jurist, călător și om care știe să râdă de el însuși, de aceea își zice Norocosul. Casa păstrează mobile, manuscrise și haine, iar într-o vitrină aparte e inima lui, străpunsă de glonț. Glonțul din mai 1897 era pentru tovarășul lui de drum.',
    workingHours: 'Vara: 08:30–17:00 (lun–vin), 09:00–16:00 (sâm–dum); Iarna: 08:30–17:00 (lun–vin)',
    admission: '3 leve (1,50 €)',
    tips: 'Citește un foileton de Aleko înainte să intri. Malul Dunării e la zece minute de mers și e un sfârșit frumos de plimbare.',
  },
  content: {
    heroSubtitle: 'Norocosul care râde de el însuși',
    fullDescription:
      'Ce-ar spune Aleko despre propriul muzeu? Probabil că întâi ar întreba unde poate bea o cafea. În casa în care s-a născut sunt oglinzi scumpe, cărți, fotografii din călătorii și multe zâmbete printre rânduri. Apoi vine vitrina în fața căreia lumea amuțește. Amândouă sunt ale lui: râsul și prețul lui.',
  },
};
