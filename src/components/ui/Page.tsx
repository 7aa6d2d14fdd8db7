import { Beam, type BeamProps } from './Beam';
import { Screen, type ScreenProps } from './Screen';

type Props = Omit<BeamProps, 'children'> &
  Omit<ScreenProps, 'header'> & {
    /** In the header, below the title. */
    head?: React.ReactNode;
  };

/** A `Screen` with the dark header that most screens have. */
export function Page({ title, icon, line, count, right, back, head, ...screenProps }: Props) {
  const header = (
    <Beam title={title} icon={icon} line={line} count={count} right={right} back={back}>
      {head}
    </Beam>
  );
  return <Screen {...screenProps} header={header} />;
}
