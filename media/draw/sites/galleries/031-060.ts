import { cave } from '../../landscapes/caves';
import { gorge } from '../../landscapes/gorges';
import { together } from '../../motifs/figure';
import * as animals from '../../motifs/animals';
import * as churches from '../../motifs/churches';
import * as fortresses from '../../motifs/fortresses';
import * as household from '../../motifs/household';
import * as houses from '../../motifs/houses';
import * as monuments from '../../motifs/monuments';
import * as plants from '../../motifs/plants';
import * as rocks from '../../motifs/rocks';
import * as ruins from '../../motifs/ruins';
import * as treasures from '../../motifs/treasures';
import * as vessels from '../../motifs/vessels';
import { outside, room, shown, type GalleryViews } from './view';

export const views: GalleryViews = {
  31: {
    mechka: {
      figure: animals.bear(),
      scene: cave({ tone: 'amber', light: 'mouth', size: 0.9 }),
      hour: 'noon',
    },
    vino: {
      figure: treasures.barrel(),
      scene: cave({ tone: 'rose', light: 'lamp', stones: 6, size: 0.8 }),
      hour: 'noon',
    },
    prilep: {
      figure: animals.bat(),
      scene: cave({ tone: 'moss', light: 'mouth', lift: 180, size: 0.8 }),
      hour: 'noon',
    },
  },
  32: {
    velikani: outside(rocks.redGiants(), 'morning', {
      behind: 'hills',
      trees: 'leaves',
      ground: 'meadow',
      front: 'leaves',
      size: 1.15,
    }),
    porta: outside(fortresses.gatehouse({ wall: '#E9CF9A' }), 'gold', {
      behind: 'cliffs',
      trees: 'firs',
      ground: 'square',
      front: 'none',
    }),
  },
  33: {
    sofra: room(household.feast(), 'ochre', { near: [[treasures.carpet({ seed: 28 }), 990, 640, 0.9]] }),
    chiniya: shown(treasures.plate(), 'forest', { style: 'panels' }),
  },
  34: {
    ezerce: {
      figure: rocks.stoneLake(),
      scene: cave({ tone: 'blue', light: 'lamp', floor: 'water', stones: 8, size: 1.15 }),
      hour: 'noon',
    },
    prilep: {
      figure: animals.bat(),
      scene: cave({ tone: 'ice', light: 'mouth', lift: 180, size: 0.85 }),
      hour: 'noon',
    },
  },
  35: {
    venets: shown(treasures.wreath(), 'plum', { style: 'vault' }),
    rogozen: outside(houses.cottage({ width: 190, timber: false }), 'morning', {
      behind: 'plain',
      trees: 'leaves',
      ground: 'meadow',
      front: 'roses',
    }),
  },
  36: {
    leshoyad: outside(together([animals.vulture(), 0, -150], [animals.vulture(), 190, -220, 0.4]), 'clear', {
      behind: 'ridge',
      trees: 'firs',
      ground: 'meadow',
      front: 'firs',
      size: 1.1,
    }),
    stihove: shown(treasures.book({ letter: 'Б' }), 'madder', { style: 'gallery' }),
  },
  37: {
    kambana: shown(treasures.bell(), 'sea', { style: 'panels' }),
    kotva: outside(vessels.anchor(), 'gold', {
      behind: 'river',
      trees: 'poplars',
      ground: 'square',
      front: 'reeds',
      size: 0.85,
    }),
  },
  38: {
    parahod: outside(vessels.steamer(), 'morning', {
      behind: 'river',
      trees: 'none',
      ground: 'lake',
      front: 'reeds',
      size: 1.1,
    }),
    topoli: outside(
      together(
        [plants.poplar(230), -150],
        [plants.poplar(270), -50, 6],
        [plants.poplar(240), 60],
        [plants.poplar(260), 160, 8],
      ),
      'sunset',
      { behind: 'river', trees: 'none', ground: 'meadow', front: 'grass' },
    ),
  },
  39: {
    stan: room(treasures.loom(), 'madder', { near: [[treasures.carpet({ seed: 31 }), 220, 640, 0.9]] }),
    grne: shown(treasures.jug({ metal: '#B9683F', cut: '#EBB07C', band: '#4E7A68' }), 'forest', {
      style: 'panels',
    }),
    ulitsa: outside(
      together(
        [houses.house({ oriel: true, width: 150, floors: 1, wall: '#F7EBCB', ground: 70 }), -110],
        [houses.house({ width: 130, floors: 1, wall: '#8A5A3C', ground: 70 }), 110],
      ),
      'clear',
      { behind: 'hills', trees: 'leaves', ground: 'square', front: 'none', size: 1.15 },
    ),
  },
  40: {
    ovtse: outside(
      together([animals.sheep(), -120], [animals.sheep(), 40, 10], [animals.sheep(), 170, -6, 0.8]),
      'gold',
      { behind: 'ridge', trees: 'firs', ground: 'meadow', front: 'grass', size: 1.3 },
    ),
    hizha: outside(houses.mountainHut(), 'winter', {
      behind: 'ridge',
      trees: 'firs',
      ground: 'hill',
      front: 'firs',
    }),
  },
  41: {
    pyasachnik: shown(household.sandTray(), 'ochre', { style: 'gallery' }),
    smetalo: shown(treasures.abacus(), 'indigo', { style: 'gallery' }),
    chin: room(household.schoolDesk(), 'rose', { style: 'gallery', size: 0.9 }),
  },
  42: {
    kotka: outside(animals.gabrovoCat(), 'morning', {
      behind: 'town',
      trees: 'none',
      ground: 'square',
      front: 'roses',
    }),
    maska: shown(treasures.kuker(), 'sea', { style: 'gallery' }),
  },
  43: {
    ognishte: room(household.fireplace(), 'forest', {
      near: [[treasures.carpet({ seed: 36 }), 990, 640, 0.9]],
    }),
    tsarkva: outside(churches.basilica({ width: 220, height: 70, gable: true }), 'autumn', {
      behind: 'hills',
      trees: 'leaves',
      ground: 'meadow',
      front: 'leaves',
    }),
  },
  44: {
    ikonostas: room(household.iconostasis(), 'indigo', { style: 'vault' }),
    dolap: room(household.cupboard(), 'madder', { size: 1.1 }),
  },
  45: {
    pametnik: outside(monuments.obelisk({ height: 200, crest: 'cross' }), 'gold', {
      behind: 'cliffs',
      trees: 'leaves',
      ground: 'square',
      front: 'roses',
    }),
    mostche: {
      figure: monuments.footbridge(),
      scene: gorge({ rock: 'white', gap: 0.5, floor: 'river', behind: 'hills', foot: 700 }),
      hour: 'clear',
    },
  },
  46: {
    cherep: shown(treasures.skull(), 'sand', { style: 'gallery' }),
    zavesi: {
      figure: rocks.stoneOrgan(),
      scene: cave({ tone: 'violet', light: 'lamp', stones: 12, size: 1.1 }),
      hour: 'noon',
    },
  },
  47: {
    most: outside(monuments.bridge({ width: 460, arches: 5, hump: 8, height: 52 }), 'morning', {
      behind: 'plain',
      trees: 'leaves',
      ground: 'lake',
      front: 'reeds',
      size: 1.2,
    }),
    'pokrit-most': outside(monuments.coveredBridge(), 'clear', {
      behind: 'hills',
      trees: 'leaves',
      ground: 'lake',
      front: 'leaves',
      size: 1.3,
    }),
    kambanariya: outside(churches.belfry({ height: 260, width: 60 }), 'gold', {
      behind: 'village',
      trees: 'leaves',
      ground: 'square',
      front: 'none',
    }),
  },
  48: {
    lyastovitsa: outside(together([animals.swallow(), 0, -120, 1.2]), 'clear', {
      behind: 'plain',
      trees: 'poplars',
      ground: 'wheat',
      front: 'wheat',
    }),
    pisalishte: room(household.schoolDesk(), 'sand', { style: 'gallery', size: 0.9 }),
    kon: outside(animals.horse('#8A5A3C'), 'gold', {
      behind: 'plain',
      trees: 'poplars',
      ground: 'meadow',
      front: 'wheat',
      size: 0.85,
    }),
  },
  49: {
    platno: shown(treasures.easel({ motif: 'hills' }), 'forest', { style: 'gallery' }),
    hartiya: shown(treasures.book({ letter: 'Х' }), 'plum', { style: 'gallery' }),
  },
  50: {
    'stela-maris': outside(churches.chapel(), 'morning', {
      behind: 'sea',
      trees: 'none',
      ground: 'meadow',
      front: 'roses',
    }),
    kiparisi: outside(
      together(
        [plants.cypress(220), -130],
        [plants.cypress(260), -30, 6],
        [plants.cypress(230), 70],
        [plants.cypress(200), 160, 6],
      ),
      'gold',
      { behind: 'sea', trees: 'none', ground: 'meadow', front: 'roses' },
    ),
  },
  51: {
    roza: outside(plants.rosebush(9), 'morning', {
      behind: 'sea',
      trees: 'none',
      ground: 'meadow',
      front: 'grass',
      size: 0.9,
    }),
    lilii: outside(plants.lilyPads(), 'clear', {
      behind: 'hills',
      trees: 'leaves',
      ground: 'lake',
      front: 'reeds',
      size: 1.1,
    }),
  },
  52: {
    far: outside(monuments.lighthouse(), 'dusk', {
      behind: 'sea',
      trees: 'none',
      ground: 'steppe',
      front: 'grass',
    }),
    tyulen: outside(animals.seal(), 'morning', {
      behind: 'sea',
      trees: 'none',
      ground: 'beach',
      front: 'rocks',
      size: 0.8,
    }),
  },
  53: {
    kotva: shown(vessels.anchor(), 'rose', { style: 'vault' }),
    moneti: shown(treasures.coinPot(), 'ochre', { style: 'vault' }),
  },
  54: {
    zidove: outside(ruins.foundations({ columns: 2, apse: true }), 'gold', {
      behind: 'hills',
      trees: 'poplars',
      ground: 'dig',
      front: 'none',
    }),
    sveshti: shown(household.candles(), 'ochre', { style: 'vault' }),
  },
  55: {
    grob: outside(rocks.rockTomb(), 'dusk', {
      behind: 'hills',
      trees: 'none',
      ground: 'steppe',
      front: 'rocks',
    }),
    sad: shown(treasures.jug({ metal: '#7A3B22', cut: '#C98A60', band: '#2B1F22' }), 'plum', {
      style: 'gallery',
    }),
  },
  56: {
    kristal: shown(treasures.crystal(), 'indigo', { style: 'gallery' }),
    nevesta: shown(household.costume({ cloth: '#8E2F26', seed: 41 }), 'forest', { style: 'gallery' }),
  },
  57: {
    pisalishte: room(household.schoolDesk(), 'indigo', { style: 'panels', size: 0.9 }),
    sveshti: shown(household.candles(), 'plum', { style: 'panels' }),
  },
  58: {
    bani: outside(ruins.baths(), 'morning', {
      behind: 'ridge',
      trees: 'leaves',
      ground: 'dig',
      front: 'none',
      size: 1.1,
    }),
    'ahmed-bey': outside(monuments.mosque(), 'gold', {
      behind: 'hills',
      trees: 'leaves',
      ground: 'square',
      front: 'roses',
    }),
  },
  59: {
    chetki: shown(household.brushes(), 'forest', { style: 'gallery' }),
    shishkovtsi: outside(houses.cottage({ width: 180, timber: false }), 'gold', {
      behind: 'hills',
      trees: 'leaves',
      ground: 'meadow',
      front: 'roses',
    }),
  },
  60: {
    'sveti-georgi': shown(treasures.saintGeorge(), 'ochre', { style: 'vault', shown: 'wall', size: 1.35 }),
    cheresha: outside(plants.tree({ height: 250, width: 230 }), 'morning', {
      behind: 'hills',
      trees: 'leaves',
      ground: 'meadow',
      front: 'roses',
    }),
  },
};
