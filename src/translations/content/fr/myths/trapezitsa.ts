import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Le jour où Tarnovo tomba, une table resta mise sur la colline. On raconte que cette même nuit on entend encore des verres sous terre. Un tailleur de pierre fut surpris là-haut par la nuit et vit une longue table et des boyards aux visages pâles. Une place était vide, et près de l’assiette un nom était écrit. « Ce n’est pas moi », dit le tailleur de pierre, qui pourtant ne savait pas lire. « Pas encore », acquiesça le plus vieux, et il redressa le couteau près de l’assiette.',
  historyBg:
    'À Trapézitsa, on a découvert les fondations d’une vingtaine d’églises et de nombreuses maisons de boyards. Dans l’une d’elles ont reposé pendant près de trois siècles les reliques de saint Jean de Rila.',
  funFactBg:
    'D’où vient le nom, ce n’est pas sûr : de « trapeza », la table, d’un fossé, ou des gardiens des cols. C’est juste avant le déjeuner qu’on en discute le plus vivement.',
  folkTaleBg:
    'Assen et Pierre dînaient au même pot avec deux cuillères. Vint un vieillard affamé. Pierre lui donna sa cuillère, Assen sa place. « Lequel de vous sera le tsar ? », demanda l’invité. « Lui », se montrèrent les frères l’un l’autre. Le vieillard essuya la cuillère et la planta en terre. « Jusqu’où ira son ombre, bâtissez. » Au couchant, l’ombre alla jusqu’au-delà de la rivière. Les frères se regardèrent et, plaisante-t-on à Tarnovo, décidèrent de commencer par le bout le plus proche.',
  beliefsBg:
    'Avant de manger sur la colline, romps une bouchée et mets-la de côté pour celui qui est en retard depuis 1393. À la nuit, on ne tire pas les chaises : si l’une grince toute seule, c’est qu’elle est prise.',
};
