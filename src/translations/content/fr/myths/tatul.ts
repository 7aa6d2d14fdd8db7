import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Les ménades déchirèrent Orphée. Les Thraces recueillirent ce qui restait de lui et le portèrent sur le plus haut rocher, pour qu’il ne redescende plus chez les ombres. Ils lui taillèrent un lit sous les étoiles. Hadès attendait, car tous descendent. Celui-ci ne descendit pas. Une fois, raconte-t-on, le maître des morts monta lui-même et s’arrêta près du lit de pierre. Il était vide. Il était chaud. Et au-dessus du rocher, si haut qu’on ne le voyait pas, un oiseau chantait.',
  historyBg:
    'Les Thraces firent de la colline un sanctuaire : tout en haut ils taillèrent un tombeau, dessous des niches et des marches, et plus tard l’entourèrent d’un mur d’énormes blocs. Qui y reposait, ce n’est écrit nulle part.',
  funFactBg:
    'D’habitude, les morts se couchent sous la terre. L’homme de Tatoul est resté au sommet, plus près du soleil que tous les vivants alentour.',
  folkTaleBg:
    'Un petit berger passa la nuit dans le lit de pierre, car il était à sa taille. En rêve, quelqu’un aux longs doigts lui plaça les mains sur la flûte : « Ici, on respire. Ici, on attend. » Au matin, il se mit à jouer, et les chèvres se couchèrent. Il prit peur et cacha la flûte dans une niche. Seuls ses petits-enfants la retrouvèrent. Elle était comme n’importe quelle autre, juraient-ils, sauf qu’autour des trous le bois était usé par des doigts deux fois plus longs que ceux des hommes.',
  beliefsBg:
    'On ne se couche pas dans le tombeau, même pour rire : celui qui se trouve à la bonne taille se met à chanter en dormant. La veille de la Saint-Jean, on monte en silence et on attend le soleil. Le premier qui parle raconte des contes toute l’année.',
};
