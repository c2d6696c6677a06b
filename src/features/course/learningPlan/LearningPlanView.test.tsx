import { screen } from '@testing-library/react-native';

import { showScreen } from '#test/showScreen';
import { course } from '..';
import { LearningPlanScreen } from './LearningPlanScreen';

test('a plan without a description says that there is nothing to read', async () => {
  const plan = { id: 5, name: 'A plan', description: null, enter_status: { status: 'play' }, courses: [] };
  showScreen(<LearningPlanScreen learningPlanId={5} />, course, { '/learn/v1/lp/5': { data: plan } });
  await screen.findByText(/nothing here/);
});
