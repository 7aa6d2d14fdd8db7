import { Image, StyleSheet, View } from 'react-native';

import { Card } from '@/components/ui/Card';
import { Icon } from '@/components/ui/Icon';
import { PressableOpacity } from '@/components/ui/PressableOpacity';
import { Text } from '@/components/ui/Text';
import { LODGING_TYPES } from '@/rules/venues';
import type { Business } from '@/stores/useBusinessStore';
import { colors, radius, space } from '@/theme';

import { openProfileEditor, WARNING_TEXT_COLOR } from './partnerPortal';
import { SignboardName, Signboard } from './Signboard';

const PICTURES = {
  hotel: require('../../../assets/images/hotel-icon.webp'),
  restaurant: require('../../../assets/images/restaurant-icon.webp'),
};

/** The partner's business on a signboard, with its status and a button to edit it. */
export function BusinessSignboard({ business }: { business: Business }) {
  const { is_verified: isVerified } = business;
  const picture = LODGING_TYPES.has(business.type) ? PICTURES.hotel : PICTURES.restaurant;
  return (
    <>
      <Signboard
        chainLinks={6}
        style={{ marginHorizontal: space.m }}
        picture={<Image source={picture} style={styles.picture} />}
      >
        <SignboardName center name={business.name} />
        <Text variant="sub" color={colors.cream2} center style={{ marginTop: 2, marginBottom: space.m }}>
          {`${business.city}, ${business.address}`}
        </Text>
      </Signboard>
      <View style={[styles.status, !isVerified && styles.pendingStatus]} testID="status">
        <Icon
          name={isVerified ? 'verified' : 'schedule'}
          size={20}
          color={isVerified ? colors.green : colors.discount}
        />
        <Text variant="strong" color={isVerified ? colors.green : WARNING_TEXT_COLOR}>
          {isVerified ? 'Одобрен' : 'Чака одобрение'}
        </Text>
      </View>
      <PressableOpacity label="Редактирай профил" onPress={openProfileEditor} style={styles.editButton}>
        <Icon name="edit" size={24} color={colors.ink} />
      </PressableOpacity>
    </>
  );
}

export const PendingApprovalNotice = () => (
  <Card style={styles.pendingCard}>
    <View style={styles.row}>
      <Icon name="hourglass-top" size={28} color={colors.discount} />
      <Text variant="heading" style={{ flex: 1 }}>
        Вашият бизнес чака одобрение
      </Text>
    </View>
    <Text>
      След проверка от нашия екип, обектът ви ще стане видим за потребителите в приложението.
      {'\n\n'}
      Междувременно можете да редактирате профила си, да качвате снимки и да добавите лого.
    </Text>
  </Card>
);

const styles = StyleSheet.create({
  picture: {
    width: 128,
    height: 128,
    marginTop: 10,
    borderRadius: 64,
    borderWidth: 4,
    borderColor: colors.gold,
  },
  status: {
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginTop: -20,
    paddingHorizontal: space.l,
    paddingVertical: 7,
    borderWidth: 1.5,
    borderColor: colors.green,
    borderRadius: radius.round,
    backgroundColor: colors.done.ground,
  },
  pendingStatus: { borderColor: colors.discount, backgroundColor: '#FDEBD8' },
  editButton: {
    alignSelf: 'flex-end',
    width: 52,
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: -56,
    borderRadius: 26,
    borderTopWidth: 1.5,
    borderTopColor: colors.goldLight,
    borderBottomWidth: 4,
    borderBottomColor: colors.goldEdge,
    backgroundColor: colors.gold,
  },
  pendingCard: {
    marginTop: space.l,
    padding: space.l,
    gap: space.m,
    borderWidth: 2,
    borderColor: colors.discount,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.s },
});
