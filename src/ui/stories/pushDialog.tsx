import { useState } from 'react';
import { View } from 'react-native';

import { Typography } from '#/theme/Typography';
import { Button } from '../Button';
import { PushDialogView } from '../PushDialogView';
import { reportValue } from './reactions';

export function PushDialogExample() {
  const [visible, setVisible] = useState(false);
  return (
    <View style={{ flex: 1, justifyContent: 'flex-end' }}>
      <Button.Raised label="toggle notification" onPress={() => setVisible(!visible)} />
      <PushDialogView
        visible={visible}
        onSwipeUp={() => setVisible(false)}
        onPress={() => reportValue('click notification')}
      >
        <Typography typography="title_03">Hurry up! This webinar is starting</Typography>
        <Typography typography="body">First aid at work starts in 5 minutes</Typography>
        <View style={{ alignSelf: 'flex-start' }}>
          <Button.Text upperCase label="JOIN THE WEBINAR" onPress={() => reportValue('click button')} />
        </View>
      </PushDialogView>
    </View>
  );
}
