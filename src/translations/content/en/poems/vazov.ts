import type { PoemTexts } from '../../language';

export const texts: PoemTexts = {
  'az-sam-balgarche': {
    excerptBg:
      'I am a Bulgarian child, and strong\nis the mother who gave me life;\nrich in beauty, rich in blessings\nis the homeland that I love.',
    contextBg:
      'Vazov wrote it for children when his own beard was already white. Since then there has not been a school in Bulgaria where it was not recited aloud.',
    fullTextBg:
      "I am a Bulgarian child, and strong\nis the mother who gave me life;\nrich in beauty, rich in blessings\nis the homeland that I love.\n\nI am a Bulgarian child. I love\nthe mountains, our mountains of green,\nand to be called a Bulgarian\nis the first of my joys.\n\nI am a Bulgarian child, and free,\nand free is the land where I live,\nall that is ours, all that's Bulgarian\nI love and honor and hold dear.\n\nI am a Bulgarian child and grow\nin days that are great, in a glorious time,\nI am a son of a beautiful land,\nI am a son of a people of heroes.",
  },
  opulchentsite: {
    excerptBg:
      'Let us still carry the shame on our foreheads,\nthe welts of the whip, the marks of our pain;\nlet the bitter memory of days of disgrace\nhang like a cloud upon our horizon;',
    contextBg:
      'In August 1877 a few thousand Russians and Bulgarian volunteers held the Shipka Pass for three days against a much larger army. When the bullets ran out, they fought with stones. Vazov tells of the battle in the last song of "Epic of the Forgotten." Here are its best-known passages.',
    fullTextBg:
      'Let us still carry the shame on our foreheads,\nthe welts of the whip, the marks of our pain;\nlet the bitter memory of days of disgrace\nhang like a cloud upon our horizon;\nlet history deny us, the century deny us,\nlet our name be a tragic name; and let\nBelasitsa of old and Batak, the new one,\ncast their darkness over our past;\nlet people point at us, mocking, insulting,\nat the broken fetters, the shameful scars\nstill on our necks from the ancient yoke;\nlet this freedom of ours be a gift!\n\nSo be it. But we know that in our near past\nthere shines something new, there is something glorious\nthat makes our breasts beat faster with pride\nand wakes in us feelings strong and great;\nfor there, somewhere high on top of the mountain\nthat holds the blue sky up on its shoulders,\na wild summit rises, a peak of renown,\ncovered with white bones and bloodstained moss,\na giant memorial to an immortal deed;\nfor in the Balkan there is one memory,\nthere is one name that will live forever\nand shine in our history like a legend,\none name that is new and great as the ancients\',\nglorious, boundless, like Thermopylae,\na name that answers and washes off shame\nand breaks the tooth of the slanderer.\n\nOh, Shipka!\nThree days now the young companies\nhave been holding the pass. The forested valleys\ntremble and echo the roar of the battle.\nDreadful assaults! For the twelfth time already\ndense hordes are crawling up the wild slope,\nand bodies are strewn there, and blood runs over it.\n\n…\n\nAnd then Stoletov, our own general,\nroared out like thunder: "Young volunteers,\ncrown Bulgaria with crowns of laurel!\nTo your strength the tsar has entrusted\nthe pass, the war, and his very self!"\n\n…\n\n"The whole of Bulgaria now is watching us,\nthis summit is high: she will see us\nif we should run: better to die!"\n\n…\n\nOur heroes, as hard and as firm as the cliffs,\nmeet the iron with iron breasts\nand throw themselves singing into the slaughter,\nfor now they see clearly that they must die…\n\n…\n\nOne moment more and the sacred hill falls.\nThen, in a thunderclap, Radetsky was there.\n\nAnd still today, when a storm takes the Balkan,\nit remembers that stormy day, roars and sends on\nits wondrous glory, just like an echo,\nfrom cliff to cliff and from age to age!',
  },
  'paisiy-vazov': {
    excerptBg:
      "A hundred and twenty years… Deep, deep darkness!\nThere in the heart of Athos's high forests,\nrefuges hidden from the world of lies,\na place to pray in, for rest and for peace,",
    contextBg:
      'One of the twelve odes of "Epic of the Forgotten." Vazov looks through the centuries into a narrow cell on Mount Athos. There, with a goose quill, a pale monk is writing the book from which everything will begin. These are excerpts from it.',
    fullTextBg:
      "A hundred and twenty years… Deep, deep darkness!\nThere in the heart of Athos's high forests,\nrefuges hidden from the world of lies,\na place to pray in, for rest and for peace,\nwhere all you can hear is the Aegean's roar\nor the eternal whisper of leaves in the wood,\nor else the pious toll of the heavy bell,\nthere in a modest cell, sunken in sleep,\na monk, a dark man, unknown and pallid,\nwas writing, bent by a flickering lamp.\n\nWhat was he scribbling there, lonely and pensive?\nA new life of a saint, a new book of sermons,\nbegun long ago, interrupted, abandoned,\nthen taken up again by the lamp at midnight?\nWas he writing down there the omens of God?\nWas he composing, alone, holy speeches\nto honor some glorious worker of wonders,\nEgyptian or Hellene or Athonite monk?\n\n…\n\nFrom this day onward the Bulgarian people\nhas its own history and becomes a nation!\n\n…\n\nSo spoke this man, concealed in his cell,\nwith pensive eyes that were fixed on the future,\nwho missed many vigils and many a matins\nbut never let go of the quill in his hand,\nand against the canon and bells of the church\nworked on without rest, without pause, without sleep.\nSo spoke a hundred and twenty years back\nthis wild man of Athos, unfit for heaven,\nand secretly then he threw through the dark\nthe very first spark in the mind of his people.",
  },
  'ot-batak-sam': {
    excerptBg:
      "I'm from Batak, uncle. Do you know Batak?\nIt's there, behind the forests… very far away,\nI have no father, no mother: I'm an orphan,\nand I'm shivering a little, winter's come.",
    contextBg:
      "In 1876 Batak was burned because of the uprising, and most of its people were killed. Vazov lets a child tell what it saw. The real title is \"Memories of Batak (a Child's Story).\" This is the beginning of the child's story. It's frightening. With small children, read it by yourself first. In your recording the tune is new.",
    fullTextBg:
      "I'm from Batak, uncle. Do you know Batak?\nIt's there, behind the forests… very far away,\nI have no father, no mother: I'm an orphan,\nand I'm shivering a little, winter's come.\nYou've never heard of Batak, but that's where I'm from:\nI remember the killing and the terrible time.\nWe were nine brothers, and I'm the one who's left.\nIf I tell you about it, you will be afraid.\n\nWhen they killed them all, uncle, I saw it…\nThey cut them with an ax, like that… on the chopping block;\nand I was crying, and I was afraid.\nOnly my brother Penyu gave a great loud cry…\nAnd my brother died… And one of the bandits\nkilled my grandma right there under the old eaves,\nand the blood came running out of our gutter…\nBut I was little and they didn't kill me.\n\nThen my father came out of the house\nwith the ax in his hands and said something…\nBut they were many: they fired right away\nand he fell on his back, the bullet killed him.\nAnd Mama ran out, I don't know from where,\nand over my father she started to scream and cry…\nBut they cut her to pieces with a big knife,\nand that is why, uncle, I'm an orphan now.",
  },
  'levski-epopeya': {
    excerptBg:
      'The monastery is too narrow for my soul.\nWhen a man comes here to repent of his sins,\nhe has to forget about the sinful world,\nto flee from temptation and look for peace.',
    contextBg:
      'This is how Vazov imagined the thoughts of Deacon Ignatius on the night before he left the monastery. In the morning the cassock hangs on its nail, and down the road walks Vasil Levski. These are the first lines of the ode.',
    fullTextBg:
      "The monastery is too narrow for my soul.\nWhen a man comes here to repent of his sins,\nhe has to forget about the sinful world,\nto flee from temptation and look for peace.\nBut my conscience tells me otherwise today.\nThis black cassock that I wear on my back\ndoes not reconcile me with these heavens,\nand when in the church I lift up my voice\nto sing a hymn to God and to win paradise,\nI think that he listens to those who are sobbing\nin this vale of tears, in a life past bearing.\nAnd my own prayer is lost there like smoke,\nand the Lord is angry and covers his ear\nto the holy song and the cherubic hymn.\n\nI think that the gates of the heavenly garden,\nwhere they are facing, nobody knows,\nthat it is not this cell that leads there,\nthat the way through the noisy world is shorter,\nthat tears that are pure, that the widow's weeping,\nthat the honest sweat of the simple plowman,\nthat a kindly word, that a righteous deed,\nthat the holy truth, spoken out boldly,\nthat a brother's hand, without pride, without noise\nheld out in secret to some poor wretch,\nare dearer by far to the Lord on high\nthan all of the hymns and the needless troparia.",
  },
  'pod-igoto': {
    excerptBg:
      'On that cool May evening Chorbadzhi Marko, bareheaded and in his dressing gown, was having supper with his family in the yard.',
    contextBg:
      'The novel begins like an evening at home: a vine, a lantern, noisy children and cold water. In a moment somebody will jump over the wall, and nothing will be left of this peace. Vazov wrote it in Odessa, far from his native Sopot.',
    fullTextBg:
      'On that cool May evening Chorbadzhi Marko, bareheaded and in his dressing gown, was having supper with his family in the yard.\n\nThe master\'s table was laid, as usual, under the vine, between the clear, cold spout of the stream, which sang like a swallow day and night, and the tall, bushy box trees that stood dark against the wall, green in winter as in summer. A lantern was shining, hung from the branch of a little lilac tree that leaned its fragrant lilacs like a friend over the heads of the family.\n\nAnd the family was numerous.\n\nNext to Bai Marko, his old mother and his wife, a swarm of children sat around the table, big and small, who, armed with knives and forks, laid waste to loaves and dishes in an instant. They fully lived up to the Turkish expression "somun dushmanlar," enemies of the loaf.\n\nFrom time to time the father threw a good-natured glance at these panting workers with their sharp teeth and indestructible mills, smiled and said cheerfully:\n\n"Eat, my dears, and grow big! Pena, fill the bowl again!"\n\nThe servant girl went to the spout, where the ruby wine was cooling, filled a deep china bowl and brought it back.',
  },
  'vazov-edna-bulgarka': {
    excerptBg:
      'On the left bank of the Iskar, opposite Lyutibrod, stood a group of women from the village. They were waiting their turn to cross the river in the ferryboat.',
    contextBg:
      "Vazov heard this true story in the village of Chelopek in 1899. Granny Iliytsa is carrying her sick grandson to the monastery, and in the forest she meets a hungry man from Botev's band. She hides him, although she knows what awaits her if she is caught. This is how the story begins.",
    fullTextBg:
      "On the afternoon of 20 May 1876, the day on which Botev's band was defeated at the Vola in the Vratsa mountains and Botev himself fell, pierced by a bullet of the Circassian pursuers under their ferocious chief Dzhambalazat, a group of women from Lyutibrod stood on the left bank of the Iskar, opposite their village. They were waiting their turn to cross the river in the ferryboat.\n\nMost of them knew little of what was going on, and some did not care. The noisy search parties that had been coming and going beyond Vratsa for two days did not concern them, and they kept going about their work in the fields. True, there were only women here: the men did not dare to come out.",
  },
  'vazov-otechestvo-ljubezno': {
    excerptBg:
      'Dear fatherland, how beautiful you are!\nHow wondrously your endless sky is blue!\nHow magically your pictures change their hue!',
    contextBg:
      'Written in Hisarya in 1882. Vazov roamed the mountains and valleys and came back with a full notebook every time. Here he asks: why do we ourselves know our own land so little?',
    fullTextBg:
      'Dear fatherland, how beautiful you are!\nHow wondrously your endless sky is blue!\nHow magically your pictures change their hue!\nWith every glance a new and newer beauty:\nhere cheerful valleys, there gigantic mountains,\nthe earth is full of flowers, the sky of diamonds…\nDear fatherland, how beautiful you are!\n\nWhat land is richer, more colorful than you?\nYou gather every gift and every blessing:\nbread, silk and roses, nectar, flowers and fruits,\nthe light of the East and the fragrance of the South;\nyour forests are filled with harmony and coolness,\nyour valleys with roses, your breast with grace.\nWhat land is richer, more colorful than you?\n\nFatherland, are you not worthy of love?\nWhat stranger could leave you without a sigh?\nWho has the strength to forget your pictures?\nWhat do you lack? What is missing under your blue sky,\nif God should want to move the Garden of Eden\nand set his fair paradise down beside Haemus?\nFatherland, are you not worthy of love?\n\nYou are a paradise, yes; but who gives you your due?\nNot even your own children know you as they should,\nand your sacred name too often makes them ashamed!\nWhat beautiful world still lies hidden in you?\nWhat secrets are sleeping, what riches and beauties\nin all of your valleys, your fields and your heights?\nYou are a paradise, yes; but who gives you your due?\n\nAh, we live within you like strangers indeed,\nand your wondrous face neither stirs us nor draws us.\nThe stag in the mountains loves you more than we do,\nthe singers with wings know you better by far,\nbut we do not see anything, we need nothing at all,\nenough that you give us a roof and our bread,\nand as strangers, mother, we shall die in your arms!',
  },
  'tih-byal-dunav': {
    excerptBg:
      'The quiet white Danube is rolling,\nmerrily it sings,\nand proudly the Radetzky is sailing\nover golden waves.',
    contextBg:
      'Vazov wrote the poem in 1876, as soon as he heard that Botev had crossed the Danube on the ship Radetzky. Later its first verses became a march that all Bulgaria knows. In your recording the tune is new: water rocking a ship.',
    fullTextBg:
      'The quiet white Danube is rolling,\nmerrily it sings,\nand proudly the Radetzky is sailing\nover golden waves.\n\nBut when there comes into view\nKozloduy\'s shore,\na horn rings out on the steamer,\na banner unfurls.\n\nYoung Bulgarian heroes\nappear on the deck,\non their brows the sign of the lion,\nin their eyes a flame.\n\nProudly Botev stood up there,\nthe young men\'s chief,\nand he spoke to the captain,\na bare blade in his hand:\n\n"I am a Bulgarian voivode,\nthese are my men;\nwe are flying for freedom,\nto shed blood today.\n\nWe are flying to Bulgaria\nto bring her our help\nand from heavy tyranny\nto set her free."',
  },
};
