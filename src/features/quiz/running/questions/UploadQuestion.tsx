import { useEffect, useRef } from 'react';
import { View } from 'react-native';

import { checkPermission } from '#/core/permissions';
import { lostPhoto, type PickedFile, pickDocument, takePhoto } from '#/core/pickFile';
import { keyboard } from '#/device/keyboard';
import { t } from '#/i18n';
import { Uploader, type UploaderStatus } from '#/ui/Uploader';
import type { QuestionAnswerProps } from '../QuizContext';
import { useQuestionTypeStyles } from './questionTypeStyles';

/** The test has one upload at a time, whatever question it belongs to. */
function statusOf(props: QuestionAnswerProps): UploaderStatus {
  const { id, uploadFile, questionReq, userStatusReview } = props;
  if (uploadFile?.id === id) {
    const { status, presignedFilename, name } = uploadFile;
    const isUnderWay = status === 'IN_PROGRESS' || status === 'COMPLETED';
    return isUnderWay ? { status, filename: presignedFilename ?? name } : { status: 'INIT' };
  }
  const answer = questionReq?.userStatus.type === 'upload' && questionReq.userStatus.answer;
  if (answer) return { status: 'COMPLETED', filename: answer };
  const submitted = userStatusReview?.type === 'upload' && userStatusReview.answer;
  return submitted ? { status: 'SUBMITTED', filename: submitted } : { status: 'INIT' };
}

export function UploadQuestion(props: QuestionAnswerProps) {
  const { id, uploadFile, disabled, onValueChange, uploadFileAction } = props;
  const styles = useQuestionTypeStyles();
  const answer = (filename: string) =>
    onValueChange({ id, userStatus: { type: 'upload', answer: filename } });

  const status = uploadFile?.id === id ? uploadFile.status : undefined;
  const lastStatus = useRef(status);
  useEffect(() => {
    const isNew = lastStatus.current === 'IN_PROGRESS' && status === 'COMPLETED';
    lastStatus.current = status;
    if (isNew && uploadFile?.presignedFilename) answer(uploadFile.presignedFilename);
  }, [status]);

  const hand = (picked?: PickedFile) =>
    picked && uploadFileAction({ type: 'UPLOAD', id, uploadFile: { ...picked, id, status: 'INIT' } });
  const take = async (pick: () => Promise<PickedFile | undefined>) => {
    props.closeBottomSheet();
    hand(await pick());
  };
  const purpose = `question ${id}`;
  useEffect(() => {
    if (!disabled) void lostPhoto(purpose).then(hand);
  }, []);
  const onPressUpload = () => {
    keyboard.dismiss();
    props.openBottomSheet([
      {
        type: 'text',
        title: t('dururur.Document'),
        leftIcon: 'document',
        onPress: () => checkPermission('GALLERY', () => take(pickDocument)),
      },
      {
        type: 'text',
        title: t('mobile.Take a photo'),
        leftIcon: 'camera',
        onPress: () => checkPermission('CAMERA', () => take(() => takePhoto(purpose))),
      },
    ]);
  };
  const remove = (type: 'ABORT' | 'DELETE') => () => {
    answer('');
    uploadFileAction({ type });
  };
  return (
    <View style={styles.field}>
      <Uploader
        uploaderStatus={statusOf(props)}
        disabled={disabled || (uploadFile?.status === 'IN_PROGRESS' && uploadFile.id !== id)}
        onPressUpload={onPressUpload}
        onPressAbort={remove('ABORT')}
        onPressDelete={remove('DELETE')}
      />
    </View>
  );
}
