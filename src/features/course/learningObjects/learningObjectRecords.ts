import type { BadgeKind } from '#/features/learning/enrollmentBadgeMapper';

/** Where a learning object is on its way to the device. */
export type LoDownloadState = {
  status: 'none' | 'preparing' | 'downloading' | 'errored' | 'downloaded';
  /** From 0 to 1, while it is downloading. */
  progress: number;
  /** Why it has failed. */
  message?: string;
};

/** One row of a course's content. */
export type LearningObjectRow = {
  learningObjectId: string;
  type: string;
  name: string;
  description: string;
  badge?: BadgeKind;
  thumbnail?: string;
  isFolder: boolean;
  subLearningObjects: LearningObjectRow[];
  progress: LoDownloadState;
  isPlayable: boolean;
  isDisabledOnMobile: boolean;
  isOfflineEnabled: boolean;
  isDisabled: boolean;
  onPressRow: () => void;
  /** Of the sign that tells how the object stands. */
  onPressLeftAction: () => void;
  /** Opens what else can be done with it. */
  onPressRightAction?: () => void;
};
