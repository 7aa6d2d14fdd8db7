import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El antiguo cuartel de Pleven tiene veinticuatro salas, y en ellas cabe todo el norte de Bulgaria, de los dientes de mamut a la guerra. Impresionan sobre todo las del asedio de 1877, cuando Osmán Bajá defiende la ciudad casi cinco meses. Junto a los sables y los mapas hay también cosas corrientes: cartas, pipas, cantimploras de soldado. El largo pasillo es un paseo por diez mil años.',
    admission: '6 leva (3 €) / 3 leva (1,50 €) escolares',
  },
  content: {
    heroSubtitle: 'Un cuartel tomado por los mamuts',
    fullDescription:
      'El edificio del museo de Pleven se construyó para soldados, y se nota en el pasillo: largo, recto y listo para pasar revista. Ahora forman en él dientes de mamut, mosaicos romanos, fusiles de haiducos y arcones de ajuar. Veinticuatro salas son muchas y nadie espera que las recuerdes. Elige tres cosas que salvarías de una inundación y míralas bien.',
  },
};
