import { Beam, type BeamProps } from './Beam';
import { Screen, type ScreenProps } from './Screen';

type Props = Omit<BeamProps, 'children'> &
  Omit<ScreenProps, 'header' | 'flush'> & {
    /** On the beam, under the title. */
    head?: React.ReactNode;
  };

/** A screen under an oak beam: most screens are one. */
export function Page({ title, icon, line, count, right, back, head, ...screen }: Props) {
  return <Screen {...screen} header={<Beam {...{ title, icon, line, count, right, back }}>{head}</Beam>} />;
}
