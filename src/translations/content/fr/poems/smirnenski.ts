import type { PoemTexts } from '../../language';

export const texts: PoemTexts = {
  'smirnenski-da-bade-den': {
    excerptBg:
      'La nuit est noire, elle est sinistre,\nla nuit est froide comme la mort.\nDu sein déchiré de la terre\ncoule lentement un sang brûlant.',
    contextBg:
      'Le premier livre de Smirnenski est plein de rires. Le deuxième, de 1922, porte le titre de ce poème. La guerre est finie, la ville a faim, et le poète de vingt-trois ans ne veut qu’une chose : que le jour se lève pour tous.',
    fullTextBg:
      'La nuit est noire, elle est sinistre,\nla nuit est froide comme la mort.\nDu sein déchiré de la terre\ncoule lentement un sang brûlant.\nDans les ruines encore fumantes,\nle démon sans yeux de la guerre\na déployé ses drapeaux de proie,\net l’épée sans fin sonne sur l’épée.\nDans l’ombre épaisse, impénétrable,\nse dresse la silhouette mauvaise\nd’on ne sait quelle croix immense,\net des foules par milliers, de partout,\nmarchent vers elle, poussées là-bas\npar la fureur du dieu de l’or.\nEt l’ombre se fait plus profonde,\nles foules avancent à grand-peine.\nLes poitrines ont soif d’un peu d’air,\nles yeux implorent la lumière ;\nun seul désir, un même rêve\nbrûle et se fond dans les âmes,\net par les larmes et le joug sanglant,\npar l’horreur de la froide ténèbre,\nun cri révolté tonne partout :\n« Que le jour soit ! Que le jour soit ! »',
  },
};
