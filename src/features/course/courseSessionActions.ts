import { type ActionCallbacks, requestFamily } from '#/core/requests/family';
import type { SessionsDetails } from '#/features/learning/sessionRecords';
import type { CourseId } from './courseActions';

const ofCourse = (courseId: CourseId) => ({ payload: { courseId } });

const sessionsDetails = requestFamily('FETCH_SESSIONS_DETAILS_', {
  request: (courseId: CourseId, type: 'classroom' | 'webinar') => ({ payload: { courseId, type } }),
  success: (details: SessionsDetails, courseId: CourseId) => ({ payload: { details, courseId } }),
  failure: ofCourse,
});
export const {
  FETCH_SESSIONS_DETAILS_REQUEST,
  FETCH_SESSIONS_DETAILS_SUCCESS,
  FETCH_SESSIONS_DETAILS_FAILURE,
} = sessionsDetails.types;
export const {
  request: getSessionsDetails,
  success: getSessionsDetailsSuccess,
  failure: getSessionsDetailsFailure,
} = sessionsDetails;

const leaveSession = requestFamily('UNENROLL_CLASSROOM_SESSION_', {
  request: (courseId: CourseId, sessionId: string, callbacks?: ActionCallbacks) => ({
    payload: { courseId, sessionId },
    callbacks,
  }),
  success: ofCourse,
  failure: ofCourse,
});
export const {
  UNENROLL_CLASSROOM_SESSION_REQUEST,
  UNENROLL_CLASSROOM_SESSION_SUCCESS,
  UNENROLL_CLASSROOM_SESSION_FAILURE,
} = leaveSession.types;
export const {
  request: unenrollToClassroomSession,
  success: unenrollToClassroomSessionSuccess,
  failure: unenrollToClassroomSessionFailure,
} = leaveSession;

const switchSession = requestFamily('CHANGE_CLASSROOM_SESSION_', {
  request: (courseId: CourseId, newSessionId: string, oldSessionId: string, callbacks?: ActionCallbacks) => ({
    payload: { courseId, newSessionId, oldSessionId },
    callbacks,
  }),
  success: ofCourse,
  failure: ofCourse,
});
export const {
  CHANGE_CLASSROOM_SESSION_REQUEST,
  CHANGE_CLASSROOM_SESSION_SUCCESS,
  CHANGE_CLASSROOM_SESSION_FAILURE,
} = switchSession.types;
export const {
  request: changeToClassroomSession,
  success: changeToClassroomSessionSuccess,
  failure: changeToClassroomSessionFailure,
} = switchSession;

/** A file that belongs to a session or to its evaluation. */
const additionalFile = requestFamily('DOWNLOAD_ADDITIONAL_FILE_', {
  request: (url: string, name: string, callbacks?: ActionCallbacks<{ uri: string; name: string }>) => ({
    payload: { url, name },
    callbacks,
  }),
});
export const {
  DOWNLOAD_ADDITIONAL_FILE_REQUEST,
  DOWNLOAD_ADDITIONAL_FILE_SUCCESS,
  DOWNLOAD_ADDITIONAL_FILE_FAILURE,
} = additionalFile.types;
export const {
  request: downloadAdditionalFileRequest,
  success: downloadAdditionalFileSuccess,
  failure: downloadAdditionalFileFailure,
} = additionalFile;
