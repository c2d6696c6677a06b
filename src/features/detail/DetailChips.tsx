import { StyleSheet, View } from 'react-native';

import { Chip } from '#/ui/Chip';
import { DetailSection } from './DetailSection';

/** Short words beneath a heading, such as tags. Without any there is no heading either. */
export const DetailChips = ({ title, labels }: { title: string; labels: string[] }) =>
  labels.length > 0 && (
    <DetailSection title={title}>
      <View style={styles.chips}>
        {labels.map((label, index) => (
          <Chip key={`${index} ${label}`} chipKey={label} label={label} />
        ))}
      </View>
    </DetailSection>
  );

const styles = StyleSheet.create({ chips: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -3 } });
