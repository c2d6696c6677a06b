import { StyleSheet, View } from 'react-native';

import { InlineNotification } from '#/ui/InlineNotification';

/** What a learner must know first, at the top of a detail page. */
export const DetailNotice = ({ text }: { text?: string }) =>
  text ? (
    <View style={styles.notice}>
      <InlineNotification type="alert" title={text} />
    </View>
  ) : null;

const styles = StyleSheet.create({ notice: { padding: 16 } });
