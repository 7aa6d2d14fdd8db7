import type { PoemTexts } from '../../language';

export const texts: PoemTexts = {
  'bay-ganyo': {
    excerptBg:
      'On aida Baï Ganio à ôter de ses épaules la pèlerine turque, il jeta sur lui un manteau belge, et tous dirent que Baï Ganio était désormais un parfait Européen.',
    contextBg:
      'Des amis se réunissent autour d’un verre de vin, et chacun raconte quelque chose sur Baï Ganio : un marchand d’essence de rose qui parcourt l’Europe avec ses besaces et beaucoup d’aplomb. Le rire commence dès la gare.',
    fullTextBg:
      'On aida Baï Ganio à ôter de ses épaules la pèlerine turque, il jeta sur lui un manteau belge, et tous dirent que Baï Ganio était désormais un parfait Européen.\n\n– Allez, que chacun de nous raconte quelque chose sur Baï Ganio.\n\n– Allez ! crièrent-ils tous.\n\n– Moi, je raconte.\n\n– Attendez, j’en sais davantage…\n\n– Non, moi ; toi, tu ne sais rien.\n\nUn brouhaha s’éleva. Enfin, nous tombâmes d’accord pour que Stati commence. Et il commença.\n\nNotre train entra sous l’immense voûte de la gare de Pest. Baï Ganio et moi passâmes au buffet. Sachant que nous allions rester là une heure entière, je m’installai bien tranquillement à une table et commandai un en-cas et une bière. Autour de moi, du monde, une fourmilière ! Et du beau monde. Les Hongrois, vous savez, ne sont pas trop selon mon cœur, mais les Hongroises, ça, contre elles je n’ai rien. Distrait par le bruit, je ne vis pas à quel moment Baï Ganio avait filé du restaurant avec ses besaces. Où est Baï Ganio ? Son verre est vide. Je regardai autour de moi, je le cherchai des yeux dans tout le restaurant : personne.',
  },
  'do-chikago': {
    excerptBg:
      'À gauche tombent des gerbes d’eau écumante, bouclées, impétueuses, qui se perdent à une centaine de mètres plus bas dans une masse bouillonnante d’où monte un puissant grondement.',
    contextBg:
      'À l’été 1893, Aléko traverse l’océan pour voir l’exposition universelle de Chicago. Il en rapporte le premier grand récit de voyage bulgare. Le voici devant les chutes du Niagara, puis devant les policiers de New York.',
    fullTextBg:
      'De l’endroit où nous sommes maintenant, nous voyons, en gros, ceci : derrière le parapet de pierre sur lequel nous nous penchons, à gauche tombent des gerbes d’eau écumante, bouclées, impétueuses, qui se perdent à une centaine de mètres plus bas dans une masse bouillonnante d’où monte un puissant grondement ; cette masse bouillonnante projette une poussière d’eau, de diamant ; plus haut, cette poussière s’éclaircit, devient vapeur transparente, et les rayons du soleil, en s’y brisant, forment un arc-en-ciel en demi-cercle…\n\n…\n\nQuels géants, quels beaux hommes que ces policemen !… Vraiment, à les voir de loin, dressés au bord du trottoir, aux carrefours, grands, athlétiques, bien faits, dans des uniformes propres de drap gris qu’on dirait mis du matin, une ceinture autour de leur ventre modéré, avec leurs casques gris, leurs gants blancs et, au lieu de sabres et de revolvers, rien qu’un petit bâton court de 50 centimètres à la main, on les prendrait pour des statues posées là pour orner la ville.',
  },
  'razni-hora': {
    excerptBg:
      'Notre commis du greffe est un comique terrible. Nous mourons de rire quand il se met à bombarder l’injuste destin.',
    contextBg:
      'Une chronique de la dernière année d’Aléko. Un fonctionnaire se plaint de l’injustice du monde, et plus il parle, mieux nous voyons ce qu’il ferait lui-même si l’occasion se présentait.',
    fullTextBg:
      'Notre commis du greffe est un comique terrible. Nous mourons de rire quand il se met à bombarder l’injuste destin.\n\n– Eh, que le diable l’emporte, crie-t-il dans la pose de Gambetta, qu’est-ce que c’est que cet ordre du monde ? Je n’arrive pas à le comprendre. Et comment le comprendre, mon frère ? Prenez donc, je vous prie, madame Polixénie : il y a trente ans, elle se promenait en phaéton, et aujourd’hui, je vous prie, elle se promène toujours en phaéton ; et moi, voilà trente ans que je m’échine, et je ne dis pas un phaéton, qui vous parle de phaéton ! mais une livre, tu comprends, une seule livre turque, je meurs d’envie de l’avoir, à tout hasard, dans la poche du milieu de mon porte-monnaie, et jusqu’à ce jour, mon frère, j’en meurs toujours d’envie. Ce n’est pas qu’il ne me soit pas passé d’argent par les mains, il en est passé ; mais je veux dire que, juste quand il t’en faut, tu plonges la main : rien ! Il y a des fois où l’on bouillirait. Alors, est-ce juste, ça, dites-moi ?',
  },
};
