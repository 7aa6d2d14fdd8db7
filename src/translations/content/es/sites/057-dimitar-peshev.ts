import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Una carta escrita en la Asamblea Nacional en marzo de 1943 ayuda a salvar a casi cincuenta mil judíos búlgaros. Su autor es Dimitar Peshev, de Kyustendil, vicepresidente del Parlamento, que pierde el cargo por ella. Para los judíos de la costa del Egeo, de la Macedonia del Vardar y de Pirot no llega la salvación. La casa reconstruida de Peshev guarda pocos objetos y muchos documentos, y uno sale preguntándose qué habría hecho.',
    workingHours: '09:00–17:00 (mar–sáb)',
    admission: '3 leva (1,50 €)',
    tips: 'Lee el texto de la carta hasta el final: debajo hay 43 firmas. El museo es pequeño y basta media hora, pero no corras.',
  },
  content: {
    heroSubtitle: 'Una carta más fuerte que una orden',
    fullDescription:
      'Dimitar Peshev habría podido callarse. En marzo de 1943 los trenes están listos, las listas están escritas y él es vicepresidente del Parlamento, con mucho que perder. En vez de callarse, escribe. El museo de su Kyustendil natal es pequeño: fotos, documentos, un texto de unas pocas páginas. Léelo despacio. La mayoría nunca se ve ante una elección así, pero es bueno saber que una sola voz también pesa.',
  },
};
