import { memo } from 'react';
import { Part } from '#/features/detail/Part';
import type { SessionLocation } from '#/features/learning/sessionRecords';
import { t } from '#/i18n';
import { OptionListItem } from '#/ui/OptionListItem';
import { SessionLocationPhotos } from './SessionLocationPhotos';

export type LocationHandlers = {
  onPressOpenLocation?: (address: string) => void;
  onPressOpenCall?: (telephone: string) => void;
  onPressSendEmail?: (email: string) => void;
};

type Props = LocationHandlers & { location: SessionLocation };

/** Where a session takes place, and how to reach it. */
export const SessionLocationView = memo(({ location, ...on }: Props) => {
  const { name, address, telephone, email, photos } = location;
  return (
    <>
      {!!address && (
        <Part name="session_location_address">
          <OptionListItem
            title={name}
            description={address}
            type="custom"
            rightIcon="googlemaps"
            onPress={() => on.onPressOpenLocation?.(address)}
          />
        </Part>
      )}
      {!!telephone && (
        <Part name="session_location_phone">
          <OptionListItem
            textInverted
            title={telephone}
            description={t('classroom._PHONE')}
            type="text"
            onPress={() => on.onPressOpenCall?.(telephone)}
          />
        </Part>
      )}
      {!!email && (
        <Part name="session_location_email">
          <OptionListItem
            textInverted
            title={email}
            description={t('standard.Email')}
            type="text"
            onPress={() => on.onPressSendEmail?.(email)}
          />
        </Part>
      )}
      {photos.length > 0 && <SessionLocationPhotos images={photos} />}
    </>
  );
});
