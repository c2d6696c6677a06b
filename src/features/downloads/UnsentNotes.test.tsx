import { screen } from '@testing-library/react-native';

import { unsentWork } from '#/features/progress/unsentWork';
import { ada } from '#test/learner';
import { showScreen } from '#test/showScreen';
import { downloads } from '.';
import { UnsentNotes } from './UnsentNotes';

test('learners read what waits for the platform, and what it has not taken', async () => {
  const own = { originalDomain: '', userId: ada.userId, status: 'in_progress' };
  const { work } = unsentWork.add({ ...own, loId: '3', title: 'The alarm' });
  unsentWork.add({ ...own, loId: '4:a', title: 'The way out' });
  unsentWork.add({ ...own, loId: '4:b', title: 'The way out' });
  unsentWork.add({ ...own, userId: 'grace', loId: '6', title: 'Not hers' });

  showScreen(<UnsentNotes />, downloads, {});
  expect(await screen.findByText('Waiting to be sent: The alarm, The way out')).toBeVisible();
  unsentWork.keepRefused([work]);
  screen.unmount();
  showScreen(<UnsentNotes />, downloads, {});
  expect(await screen.findByText('Not accepted by the platform: The alarm')).toBeVisible();
  expect(screen.getByText('Waiting to be sent: The way out')).toBeVisible();
});
