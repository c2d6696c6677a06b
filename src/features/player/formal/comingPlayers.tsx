import { View } from 'react-native';

import { ContentTypeLabels } from '#/i18n/ContentTypeLabels';
import { mainTextColor } from '#/theme/colors';
import { Typography } from '#/theme/Typography';

/** What `AssignmentView` shows: homework as the platform sends it. */
export type Assignment = {
  title: string;
  /** HTML. */
  instructions?: string;
  allowResubmission?: boolean;
  allowMultipleUploads?: boolean;
  submissions?: unknown[];
};

/** Stands for a player that the app does not have yet. */
const Coming = ({ type, title }: { type: string; title: string }) => (
  <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32 }}>
    <Typography typography="title_04" style={{ textAlign: 'center', color: mainTextColor() }}>
      {`${ContentTypeLabels.get('itemTypes', type)}: ${title}`}
    </Typography>
  </View>
);

export const AssignmentView = ({ item }: { item: Assignment; loId: string }) => (
  <Coming type="deliverable" title={item.title} />
);
