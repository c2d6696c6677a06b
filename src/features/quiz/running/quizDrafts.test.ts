import type { QuizAnswerRecord, QuizQuestion } from '../quizRecords';
import { quizDrafts } from './quizDrafts';

const page = [{ id: 1 }] as unknown as QuizQuestion[];
const given = (text: string) => [{ id: 1, userStatus: { type: 'extended_text', text } }] as never;

test('whoever takes another test on the device leaves the answers of the first one alone', async () => {
  const [adas, amirs] = ['learn.example 7 12', 'learn.example 8 12'];
  const restored = async (quiz: string): Promise<QuizAnswerRecord[]> => quizDrafts.restore(quiz, page);
  quizDrafts.keep(adas, given('Wash hands'), page);
  quizDrafts.keep(amirs, given('Wear gloves'), page);
  expect(await restored(adas)).toEqual(given('Wash hands'));

  quizDrafts.keep(amirs, [], page); // handed in
  expect(await restored(amirs)).toEqual([]);
  expect(await restored(adas)).toEqual(given('Wash hands'));
});
