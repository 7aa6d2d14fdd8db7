import type { PoemTexts } from '../../language';

export const texts: PoemTexts = {
  'yavorov-dve-hubavi-ochi': {
    excerptBg: 'Two beautiful eyes. The soul of a child\nin two beautiful eyes; music, rays of light.',
    contextBg:
      'Yavorov writes about eyes in which nothing is hidden. Read the poem slowly, then read it from the end to the beginning: its second half is a mirror of the first.',
    fullTextBg:
      'Two beautiful eyes. The soul of a child\nin two beautiful eyes; music, rays of light.\nThey do not ask and they do not promise…\nMy soul is praying,\nchild,\nmy soul is praying!\nPassions and sorrows\nwill throw over them tomorrow\nthe veil of shame and sin.\nThe veil of shame and sin:\nit will not be thrown over them\nby passions and sorrows.\nMy soul is praying,\nchild,\nmy soul is praying…\nThey do not ask and they do not promise!\nTwo beautiful eyes. Music, rays of light\nin two beautiful eyes. The soul of a child…',
  },
  'yavorov-zatochenici': {
    excerptBg:
      'Lit by the sun as it is setting,\nthe wide sea reddens far away;\ntired out by their wild playing,\nthe raging waves have come to rest…',
    contextBg:
      'A ship is carrying captured rebels into exile. They stand on deck with chains on their hands and watch the last mountain sink into the night. Yavorov himself had gone to Macedonia with a band and knew such men by name.',
    fullTextBg:
      "Lit by the sun as it is setting,\nthe wide sea reddens far away;\ntired out by their wild playing,\nthe raging waves have come to rest…\nAnd the ship is lightly gliding\nbefore a soft and friendly wind,\nand you are fading in far mists,\nyou, shores of home.\n\nAnd for the journey back, the hour\nwill hardly ever strike for us:\nwater and land, the boundless world\nwill be a dream to us, no more!\nBut Vardar, Danube and Maritsa,\nthe Balkan, Strandzha and Pirin\nwill shine for us until the grave,\none glow in memory.\n\nWe, breakers of an age-old yoke,\nwere sold by a wretched traitor;\nwe, servants of a son's own duty,\nwere sentenced by the sworn enemy…\nAnd yet we could, beloved homeland,\nwe could have fought with all our fire\nto the end, an enviable fate,\nbeside your holy altar.\n\nBut the ship, alas, is never stopping;\nfarther away and farther still\nit flies and carries us… The night\nspreads out its wing, and now\nyou barely see, outlined against\nthe dark blue of the horizon's rim,\nthe giants, wrapped in thought, that rise\non legendary Athos.\n\nAnd we, through tears that have welled up,\nturn back again for the last time\nto the land that is so dear to us\nour lightless eyes, for the last time\nstretch out our hands, our hands in fetters,\nto our lost paradise…\n\nA bitter sorrow poisons our hearts.\nFarewell, land of our birth!",
  },
};
