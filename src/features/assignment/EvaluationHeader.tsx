import { View } from 'react-native';

import { t } from '#/i18n';
import { designTokens } from '#/theme/designTokens';
import { Typography } from '#/theme/Typography';
import { Icon } from '#/ui/Icon';
import type { AssignmentSubmission } from './assignmentRecords';

const marked = { icon: 'color_icon_negative', text: 'color_typography_negative', hasScore: true } as const;
const OUTCOMES = {
  failed: { ...marked, ground: 'color_semantic_error_default', glyph: 'alert', label: 'standard.failed' },
  passed: { ...marked, ground: 'color_semantic_success', glyph: 'check-circle', label: 'standard.passed' },
  waiting: {
    ground: 'color_semantic_alert',
    icon: 'color_icon_dark',
    text: 'color_typography_primary',
    hasScore: false,
    glyph: 'time',
    label: 'classroom.Waiting for evaluation',
  },
} as const;

export function EvaluationHeader({ status, score }: Pick<AssignmentSubmission, 'status' | 'score'>) {
  const { ground, glyph, label, icon, text, hasScore } = OUTCOMES[status] ?? OUTCOMES.waiting;
  const color = designTokens.get(text);
  return (
    <View
      style={{
        alignItems: 'center',
        justifyContent: 'center',
        gap: 8,
        height: 220,
        backgroundColor: designTokens.get(ground),
      }}
    >
      <Icon name={glyph} size={48} color={designTokens.get(icon)} />
      <Typography typography="title_03" style={{ color }}>
        {t(label)}
      </Typography>
      {hasScore && (
        <Typography typography="title_05" style={{ color }}>
          {`${t('standard.Total Score:')} ${score ?? 0}/100`}
        </Typography>
      )}
    </View>
  );
}
