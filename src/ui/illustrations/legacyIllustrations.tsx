import { SvgPicture } from '#/device/SvgPicture';
import chooseSession from '../../../App/Assets/built/illustrations/ChooseSession.json';
import contactAdmin from '../../../App/Assets/built/illustrations/ContactAdmin.json';
import cube from '../../../App/Assets/built/illustrations/Cube.json';
import emailSent from '../../../App/Assets/built/illustrations/EmailSent.json';
import emptyComments from '../../../App/Assets/built/illustrations/EmptyComments.json';
import emptyDocument from '../../../App/Assets/built/illustrations/EmptyDocument.json';
import emptySearch from '../../../App/Assets/built/illustrations/EmptySearch.json';
import emptySorvella from '../../../App/Assets/built/illustrations/EmptySorvella.json';
import emptyVC from '../../../App/Assets/built/illustrations/EmptyVC.json';
import noNetwork from '../../../App/Assets/built/illustrations/NoNetwork.json';
import noSessionAvailable from '../../../App/Assets/built/illustrations/NoSessionAvailable.json';
import pageNotExist from '../../../App/Assets/built/illustrations/PageNotExist.json';
import permissionDenied from '../../../App/Assets/built/illustrations/PermissionDenied.json';
import working from '../../../App/Assets/built/illustrations/Working.json';

export type LegacyIllustrationProps = {
  /** The first one is the accent of the picture. */
  fill?: string[];
  /** Some pictures have a size of their own, whatever these say. */
  width?: number;
  height?: number;
};

/** The document is read when the picture is first drawn. */
const illustration =
  (document: () => string, ownSize?: { width: number; height: number }) =>
  ({ fill, width, height }: LegacyIllustrationProps) => (
    <SvgPicture svg={document()} color={fill?.[0]} style={ownSize ?? { width, height }} />
  );

export const NoNetwork = illustration(() => noNetwork);
export const Cube = illustration(() => cube);
export const EmailSent = illustration(() => emailSent);
export const EmptySearch = illustration(() => emptySearch);
export const EmptyDocument = illustration(() => emptyDocument);
export const EmptySorvella = illustration(() => emptySorvella);
export const EmptyVC = illustration(() => emptyVC);
export const ContactAdmin = illustration(() => contactAdmin);
export const PermissionDenied = illustration(() => permissionDenied, { width: 300, height: 201 });
export const PageNotExist = illustration(() => pageNotExist, { width: 169, height: 141 });
export const NoSessionAvailable = illustration(() => noSessionAvailable, { width: 203, height: 250 });
export const EmptyComments = illustration(() => emptyComments, { width: 203, height: 250 });
export const ChooseSession = illustration(() => chooseSession, { width: 227, height: 205 });
export const Working = illustration(() => working, { width: 184, height: 204 });
