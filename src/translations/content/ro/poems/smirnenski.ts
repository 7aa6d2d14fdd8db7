import type { PoemTexts } from '../../language';

export const texts: PoemTexts = {
  'smirnenski-da-bade-den': {
    excerptBg:
      'E neagră noaptea și e crudă,\ne rece noaptea ca un mormânt.\nDin pieptul sfâșiat de pământ\nun sânge cald, încet, îl udă.',
    contextBg:
      'Prima carte a lui Smirnenski e plină de râs. A doua, din 1922, poartă numele acestei poezii. Războiul a trecut, orașul e flămând, iar poetul de douăzeci și trei de ani vrea un singur lucru: să se facă ziuă pentru toți.',
    fullTextBg:
      'E neagră noaptea și e crudă,\ne rece noaptea ca un mormânt.\nDin pieptul sfâșiat de pământ\nun sânge cald, încet, îl udă.\nPrintre ruine fumegânde\nrăzboiul, demon fără ochi,\nși-a-ntins steagurile flămânde\nși spada-n spadă sună-ntruna.\nÎn bezna deasă, de nepătruns,\nse-nalță, rău prevestitor,\nconturul unei cruci imense,\nși mii de oameni, de pretutindeni,\nîntr-acolo merg, goniți din urmă\nde furia zeului de aur.\nȘi bezna se face mai adâncă,\nmulțimile abia se scurg.\nDe aer pieptul li-e setos,\nși ochii lor cerșesc lumină,\nun singur dor, un singur vis\nîn suflete arde, se topește,\nși printre lacrimi și jug de sânge,\nprin groaza beznei înghețate,\nun strigăt răzvrătit răsună:\n„Să fie zi! Să fie zi!”',
  },
};
