import { ProfileCompletion, type ProfileCompletionParams } from './ProfileCompletion';
import { RegistrationStep, type RegistrationStepParams } from './RegistrationStep';

/** The company's own questions: to somebody who registers, or to a learner who has left some unanswered. */
export const AdditionalUserFieldsScreen = (params: RegistrationStepParams | ProfileCompletionParams) =>
  'registrationStep' in params ? <RegistrationStep {...params} /> : <ProfileCompletion {...params} />;
