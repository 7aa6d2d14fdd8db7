import type { LifeTexts } from '../../language';

export const texts: LifeTexts = {
  biographyBg:
    'Iordan Iovkov s-a născut în 1880, la Jeravna, printre case de lemn și covoare de lână. Apoi familia lui s-a mutat în Dobrogea, unde nu sunt munți, iar cerul începe drept din grâu.\n\nAcolo a ajuns învățător la sat. Vorbea puțin și asculta mult: cum scârțâie căruțele, ce-și spun bătrânii la fântână, cum răsuflă calul noaptea. A luptat în trei războaie și a văzut o durere despre care n-a vrut să strige. A povestit în schimb încet. Despre tâlharul Șibil, care coboară din munte pentru o fată. Despre copila bolnavă care pornește să caute o rândunică albă. Despre Serafim, care dă banii de paltonul lui nou unei femei sărace.\n\nÎn povestirile lui aproape că nu sunt oameni răi.\n\nScria încet și tăia mult, ca să rămână doar cuvintele fără de care nu se poate. Ani la rând a lucrat departe de casă, la București, și tot câmpia dobrogeană o vedea înaintea ochilor.\n\nA murit în 1937, la Plovdiv. Dacă într-o zi vezi o rândunică albă, adu-ți aminte de el. Iar dacă nu vezi, uită-te totuși în sus, fiindcă el credea că există.',
};
