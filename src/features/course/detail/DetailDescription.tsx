import { View } from 'react-native';

import { accessibilityProperties } from '#/core/accessibilityProperties';
import { t } from '#/i18n';
import { designTokens } from '#/theme/designTokens';
import { HtmlText } from '#/ui/HtmlText/HtmlText';
import { ShowMore } from '#/ui/ShowMore';
import { DetailSection } from './DetailSection';

type Props = {
  html: string;
  /** Beyond this height the rest comes when it is asked for. */
  heightShrinked?: number;
};

export function DetailDescription({ html, heightShrinked }: Props) {
  if (!html) return null;
  const text = (
    <HtmlText typography="body" baseFontColor={designTokens.get('color_typography_primary')}>
      {html}
    </HtmlText>
  );
  return (
    <DetailSection title={t('dururur.Description')}>
      <View {...accessibilityProperties('Course_Description')}>
        {heightShrinked ? <ShowMore heightShrinked={heightShrinked}>{text}</ShowMore> : text}
      </View>
    </DetailSection>
  );
}
