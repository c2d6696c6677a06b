import { useState } from 'react';
import { View } from 'react-native';

import { Transition } from '#/device/Transition';
import { accentColor, cardAndListBackgroundColor } from '#/theme/colors';
import { designTokens } from '#/theme/designTokens';
import { Typography } from '#/theme/Typography';
import { themedStyles } from '#/theme/themedStyles';
import { keepsFocus } from '../keepsFocus';
import { TextInput } from '../TextInput/TextInput';
import { Touchable } from '../Touchable';
import type { TemplateProps } from './template';

/** Draws the text field of a form. */
export function TextboxForm({
  value = '',
  config = {},
  secureTextEntry = false,
  ...field
}: TemplateProps<string>) {
  const styles = useStyles();
  const [isShown, setIsShown] = useState(false);
  const [isFocused, setIsFocused] = useState(false);
  if (field.hidden) return <View />;

  const { clipboard, hideTextInput = false, footer } = config;
  const offersPaste = isFocused && !value;
  const isPulledUp = hideTextInput || field.path[0]?.startsWith('DESCRIPTION');
  return (
    <View style={[styles.field, isPulledUp && styles.pulledUp, field.stylesheet]}>
      {!hideTextInput && (
        <TextInput
          ref={field.input}
          label={field.label}
          text={value}
          error={field.error}
          keyboardType={field.keyboardType}
          multiline={field.multiline}
          autoCorrect={field.autoCorrect}
          disabled={!field.editable}
          returnKeyType="done"
          secureTextEntry={secureTextEntry && !isShown}
          icon={secureTextEntry ? (isShown ? 'eye-off' : 'eye') : undefined}
          iconAction={() => setIsShown(!isShown)}
          onChangeText={field.onChange}
          onSubmitEditing={field.onSubmitEditing}
          onFocus={() => {
            setIsFocused(true);
            field.onFocus?.();
          }}
          onBlur={() => {
            setIsFocused(false);
            field.onBlur?.();
          }}
        />
      )}
      <View style={[styles.footer, { height: footer?.height ?? 0 }]}>
        {!!clipboard && !hideTextInput && (
          <Transition
            to={{ opacity: offersPaste ? 1 : 0 }}
            duration={250}
            easing={offersPaste ? 'in' : 'out'}
            pointerEvents={offersPaste ? 'auto' : 'none'}
            aria-hidden={!offersPaste}
            style={styles.pasteBar}
          >
            <Touchable
              {...keepsFocus}
              disabled={!offersPaste}
              tabIndex={-1}
              onPress={() => field.onChange(clipboard)}
              style={styles.paste}
            >
              <Typography typography="body" style={styles.pasteLabel}>
                Paste
              </Typography>
              <Typography typography="body" numberOfLines={1} ellipsizeMode="tail" style={styles.clipboard}>
                {clipboard}
              </Typography>
            </Touchable>
          </Transition>
        )}
        {footer && <View style={styles.footerContent}>{footer.content}</View>}
      </View>
    </View>
  );
}

const useStyles = themedStyles(() => ({
  field: { marginTop: 24, backgroundColor: cardAndListBackgroundColor() },
  pulledUp: { marginTop: -18 },
  footer: { width: '100%' },
  footerContent: { position: 'absolute', top: 20, left: 0, right: 0 },
  pasteBar: { position: 'absolute', top: -40, left: 16, right: 16, height: 40, zIndex: 1 },
  paste: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  pasteLabel: { width: 66, color: accentColor() },
  clipboard: { flex: 1, color: designTokens.get('color_typography_primary') },
}));
