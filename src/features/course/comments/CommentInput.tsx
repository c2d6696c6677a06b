import { useEffect, useRef } from 'react';
import { TextInput, View } from 'react-native';

import { t } from '#/i18n';
import { designTokens } from '#/theme/designTokens';
import { Typography } from '#/theme/Typography';
import { themedStyles } from '#/theme/themedStyles';
import { IconButton } from '#/ui/IconButton';
import { keepsFocus } from '#/ui/keepsFocus';
import type { CommentThreadModel } from './CommentThreadModel';

/** The line to write a comment in, at the foot of the screen. */
export function CommentInput(model: CommentThreadModel) {
  const { inputText, inputPlaceholder, inputTextIconDisabled, replyTo, selectedCommentId } = model;
  const styles = useStyles();
  const field = useRef<TextInput>(null);
  useEffect(() => field.current?.focus(), [selectedCommentId]);
  return (
    <View style={styles.area}>
      {!!replyTo && (
        <View style={styles.banner}>
          <Typography typography="subtitle" numberOfLines={1} style={styles.bannerText}>
            {`${t('mobile.You are replying to')} ${replyTo}`}
          </Typography>
        </View>
      )}
      <View style={styles.row}>
        <TextInput
          ref={field}
          accessibilityLabel="SEND_COMMENT_INPUT"
          value={inputText}
          placeholder={inputPlaceholder}
          placeholderTextColor={designTokens.get('color_typography_secondary')}
          selectionColor={designTokens.get('color_icon_accent')}
          underlineColorAndroid="transparent"
          autoCorrect
          enablesReturnKeyAutomatically
          returnKeyType="send"
          submitBehavior="submit"
          blurOnSubmit={false}
          onChangeText={model.onChangeText}
          onSubmitEditing={() => {
            if (inputText && !inputTextIconDisabled) model.onSendCommentAction();
          }}
          style={[styles.field, Typography.getStyle('body')]}
        />
        <View {...keepsFocus}>
          <IconButton
            name="send"
            size="large"
            theme="dark"
            automationLabel={t('standard._SEND')}
            disabled={!inputText || inputTextIconDisabled}
            onPress={model.onSendCommentAction}
          />
        </View>
      </View>
    </View>
  );
}

const useStyles = themedStyles(() => {
  const line = { borderTopWidth: 1, borderColor: designTokens.get('color_border_neutral') };
  return {
    area: { backgroundColor: designTokens.get('color_layout_surface') },
    banner: { ...line, justifyContent: 'center', height: 34, paddingHorizontal: 16 },
    bannerText: { color: designTokens.get('color_typography_secondary') },
    row: {
      ...line,
      flexDirection: 'row',
      alignItems: 'center',
      height: 50,
      paddingLeft: 16,
      paddingRight: 8,
      borderBottomWidth: 1,
    },
    field: {
      flex: 1,
      minWidth: 0,
      height: '100%',
      color: designTokens.get('color_typography_primary'),
      outlineStyle: 'none',
    } as object,
  };
});
