import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Pe vârful Snejanka, deasupra stațiunii Pamporovo, stă un turn care se vede din tot mijlocul Rodopilor și de pe care se vede tot mijlocul Rodopilor. Altitudinea e de 1.926 de metri, iar de pe platformă recunoști Rila, Pirin, Stara Planina și, cu noroc, Marea Egee. Iarna pornesc de aici cele mai lungi pârtii, iar vara, poteci de pădure cu zmeură pe margini.',
    workingHours: 'Tot anul (turnul 09:30–16:30)',
    admission: 'Telescaun: 15 leve (7,50 €) dus-întors',
    tips: 'Telescaunul merge și în afara sezonului de schi, dar nu zilnic, așa că întreabă dinainte. Pe jos, din stațiune, urci cam o oră prin pădure.',
  },
  content: {
    heroSubtitle: 'Un turn alb cu harta sudului în jur',
    fullDescription:
      'Pe vârful Snejanka, liftul face ultimii metri în locul tău. Cum ieși pe platformă, pădurea de jos se face mușchi, pârtiile, dungi albe, iar Pamporovo, o mână de țigle. Bunicul sigur va căuta Marea Egee. Bunica va căuta o fereastră care se închide. Amândoi au dreptate, fiindcă priveliștea e mare, iar vântul și mai mare.',
  },
};
