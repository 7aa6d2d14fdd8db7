import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  description:
    'Sept siècles de khans et de tsars : des premiers talus de Pliska à la dernière cour au bord du Danube.',
  outcome: 'Débloque « Titre Royal »',
  stages: [
    {
      title: 'Pliska — la première capitale',
      subtitle: '681 — le khan Asparoukh',
      description:
        'Ici, rien ne te sépare de l’horizon. C’est justement ce qui plaît aux cavaliers d’Asparoukh : un endroit d’où l’on voit qui arrive. Puis le bois devient pierre, le camp capitale, et la plaine État.',
      keyFacts: [
        'En 681, Byzance reconnaît le nouvel État par un traité',
        'Le talus extérieur entoure plus de vingt kilomètres carrés',
        'Le palais a des bains et des passages souterrains',
        'Pliska est capitale jusqu’en 893',
      ],
      interactiveIdeas: ['AR : Pliska avec toutes ses murailles', 'Prends le passage secret'],
    },
    {
      title: 'Pliska — la Grande Basilique',
      subtitle: 'Près de cent mètres de long',
      description:
        'Le prince Boris baptise son peuple et lui bâtit une église comme il n’y en a pas alentour. La Grande Basilique est longue de quatre-vingt-dix-neuf mètres, et qui y entrait oubliait sûrement ce qu’il voulait dire.',
      keyFacts: [
        'Elle est construite dans la seconde moitié du IXe siècle',
        'À côté se trouvait le palais de l’archevêque',
        'Dessous, on a découvert les traces d’un bâtiment plus ancien',
        'Une partie des murs a été refaite',
      ],
      interactiveIdeas: ['3D : la basilique du sol au toit'],
    },
    {
      title: 'Le Cavalier de Madara',
      subtitle: 'À vingt-trois mètres au-dessus du sol',
      description:
        'Un cavalier, un lion et un chien marchent sur la paroi à pic depuis environ mille trois cents ans. Autour d’eux sont gravés en grec les mots des souverains bulgares : les archives de pierre d’un jeune État.',
      keyFacts: [
        'La paroi a une centaine de mètres de haut',
        'Les inscriptions mentionnent le khan Tervel',
        'Il est sur la liste de l’UNESCO depuis 1979',
        'Il n’y a pas d’autre relief rupestre pareil dans l’Europe du haut Moyen Âge',
      ],
      interactiveIdeas: ['Lis les inscriptions de près', 'Le cavalier s’anime'],
    },
    {
      title: 'Madara — ensemble muséal',
      description:
        'Sous le cavalier, il y a toute une ville sacrée : un palais, un temple païen, puis aussi une église chrétienne. On y a trouvé une inscription où Omourtag offre un sacrifice au dieu Tangra. L’inscription est en grec, mais la foi vient tout droit de la steppe.',
      keyFacts: [
        'Omourtag règne de 814 à 831',
        'Il conclut une paix de trente ans avec Byzance',
        'La Grande Grotte est un sanctuaire dès les Thraces',
        'Pour son acoustique, on y donne aujourd’hui des concerts',
      ],
      interactiveIdeas: ['L’inscription d’Omourtag en 3D'],
    },
    {
      title: 'Véliki Preslav — la capitale',
      subtitle: 'L’âge d’or de Siméon',
      description:
        'Siméon transfère la capitale et, des années durant, pare la nouvelle ville de marbre et de céramique peinte. Dans les rues, les lettrés discutent en bulgare du mot le plus juste, et écrivent des livres que lira ensuite tout le monde slave.',
      keyFacts: [
        'Preslav est capitale à partir de 893',
        'L’icône de saint Théodore est assemblée avec des carreaux de céramique',
        'Le trésor d’or de Preslav est découvert en 1978',
        'La ville intérieure a sa propre muraille',
      ],
      interactiveIdeas: ['AR : la salle du trône de Siméon', 'Assemble l’icône de céramique'],
    },
    {
      title: 'Véliki Preslav — l’Église ronde',
      subtitle: 'L’église à la coupole d’or',
      description:
        'Ronde, avec douze niches et un marbre qui joue au soleil : l’Église dorée est petite, mais éblouissante. Un lettré du Moyen Âge la mentionne en passant, et nous savons ainsi presque exactement quand elle fut bâtie.',
      keyFacts: [
        'Elle est élevée au début du Xe siècle',
        'On l’appelle aussi l’église de Siméon',
        'Les colonnes et une partie des murs ont été redressées',
      ],
      interactiveIdeas: ['Vois la coupole qui manque'],
    },
    {
      title: 'Tsarevets — le Second Empire',
      subtitle: 'Les frères Assen et Pierre',
      description:
        'En 1185, deux frères annoncent que saint Dimitri a quitté Salonique et est venu chez les Bulgares. Le peuple les croit et se soulève, et Tarnovo devient capitale pour plus de deux cents ans.',
      keyFacts: [
        'L’insurrection est proclamée dans l’église Saint-Dimitri',
        'Kaloyan, le troisième frère, bat les croisés en 1205',
        'Sous Ivan Assen II, l’empire atteint trois mers',
        'Le palais des tsars se tient au milieu de la colline',
      ],
      interactiveIdeas: ['AR : une réception du tsar à Tsarevets', 'Quiz : quel tsar des Assen es-tu ?'],
    },
    {
      title: 'Arbanassi — résidences de boyards',
      subtitle: 'La colline des boyards',
      description:
        'La tradition dit que les maisons d’été des boyards du tsar étaient ici. Les maisons que tu verras sont plus tardives, mais l’esprit est le même : un haut mur, une lourde porte et, derrière, une vie large.',
      keyFacts: ['La maison Konstantsaliev est un musée de la vie d’autrefois'],
      interactiveIdeas: ['Ouvre la lourde porte'],
    },
    {
      title: 'Véliko Tarnovo — Musée régional d’histoire',
      subtitle: 'La mémoire de Tarnovgrad',
      description:
        'Un sceau, une bague, une pièce à l’effigie du tsar : c’est parfois tout ce qui reste d’un règne. Le musée les réunit pour que tu comptes les tsars non par dates, mais par les choses qu’ils ont tenues en main.',
      keyFacts: [
        'Les monnaies médiévales ont été frappées à Tarnovo même',
        'Il y a aussi des trouvailles de Trapézitsa, la deuxième colline fortifiée',
      ],
      interactiveIdeas: ['Frappe ta propre monnaie'],
    },
    {
      title: 'Kaliakra — la forteresse de la côte',
      subtitle: 'Le cap des despotes',
      description:
        'Pendant que les Chichman règnent à Tarnovo, la Dobroudja a son propre maître et sa propre flotte. Balik, Dobrotitsa et Ivanko tiennent Kaliakra et se disputent avec Tarnovo, Constantinople et Gênes, parfois avec toutes à la fois.',
      keyFacts: [
        'La Dobroudja porte le nom du despote Dobrotitsa',
        'La forteresse a trois ceintures de murs',
        'Ivanko conclut un traité avec Gênes en 1387',
      ],
      interactiveIdeas: ['Monte sur le navire de Dobrotitsa'],
    },
    {
      title: 'La forteresse de Tcherven',
      subtitle: 'La ville de pierre au-dessus du Tcherni Lom',
      description:
        'Tcherven est l’une des grandes villes des terres du nord de l’empire de Tarnovo. Dans ses rues raides, deux charrettes se croisent à peine, mais chaque quartier a son église.',
      keyFacts: [
        'On a découvert plus de dix églises',
        'La tour a une douzaine de mètres de haut',
        'Forgerons et potiers travaillent près de la rivière',
        'La ville connaît son apogée au XIVe siècle',
      ],
      interactiveIdeas: ['3D : la tour de Tcherven de l’intérieur'],
    },
    {
      title: 'Baba Vida — la dernière forteresse',
      subtitle: '1396 — le tsar Ivan Sratsimir',
      description:
        'Tarnovo est déjà tombée, mais à Vidin règne encore un tsar bulgare. En 1396, Ivan Sratsimir ouvre ses portes aux croisés. Ils perdent la bataille de Nikopol, et avec eux s’en va aussi le dernier trône.',
      keyFacts: [
        'Ivan Sratsimir est le fils du tsar Ivan Alexandre',
        'Il frappe ses propres monnaies à son effigie',
        'Il meurt en captivité, loin de Vidin',
        'Le nom médiéval de Vidin est Bdin',
      ],
      interactiveIdeas: ['La dernière nuit de l’empire de Vidin', 'Final : « Titre Royal »'],
    },
  ],
};
