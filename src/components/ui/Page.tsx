import { ScreenHeader, type ScreenHeaderProps } from './ScreenHeader';
import { Screen, type ScreenProps } from './Screen';

type Props = Omit<ScreenHeaderProps, 'children'> &
  Omit<ScreenProps, 'header'> & {
    /** In the header, below the title. */
    headerContent?: React.ReactNode;
  };

/** A `Screen` with the dark header that most screens have. */
export function Page({ title, icon, subtitle, count, right, back, headerContent, ...screenProps }: Props) {
  const header = (
    <ScreenHeader title={title} icon={icon} subtitle={subtitle} count={count} right={right} back={back}>
      {headerContent}
    </ScreenHeader>
  );
  return <Screen {...screenProps} header={header} />;
}
