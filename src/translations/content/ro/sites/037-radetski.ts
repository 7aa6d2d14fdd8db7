import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "„Tăcută, alba Dunăre se-nvolbură” se cântă despre vaporul acesta, deși cel adevărat s-a dus de mult la fier vechi. „Radetzky” de azi e copia lui exactă, construită în anii '60 din mărunțișul a peste un milion de elevi din toată țara. La bord sunt cabinele, puntea căpitanului și salonul unde, pe 17 mai 1876, pasagerii grădinari scot armele și se dovedesc a fi cetașii lui Botev.",
    workingHours: '09:00–17:00 (mar–dum)',
    admission: '4 leve (2 €)',
  },
  content: {
    heroSubtitle: 'Vaporul cumpărat din mărunțiș de școlari',
    fullDescription:
      '„Radetzky” stă la cheiul din Kozlodui, lustruit și gata, de parcă peste un minut ar da semnalul. Cândva era un vapor obișnuit de pasageri, cu mic dejun, mobilă de pluș și orar. Apoi se urcă un grup de grădinari cu lăzi suspect de grele. Azi la bord se intră cu bilet, iar pe căpitan nu-l mai miră nimic.',
  },
};
