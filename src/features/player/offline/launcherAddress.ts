import { os } from '#/device/system';

type Launch = {
  userId: string;
  scormVersion?: string;
  resourceId: string;
  /** The part to begin with. */
  scoId: string;
  courseId: string;
};

/** The page that runs a package, with all that packages may want to know of their platform. */
export function launcherAddress(origin: string, launch: Launch) {
  const query = {
    host: origin.replace(/^https?:\/\//, ''),
    id_user: launch.userId,
    scorm_version: launch.scormVersion ?? '',
    id_resource: launch.resourceId,
    id_item: launch.scoId,
    idscorm_organization: '13',
    id_package: '13',
    id_course: launch.courseId,
    autoplay_enabled: 'true',
    name: 'scorm-structure',
    launch_type: 'webapp',
    launch_type_mobile: `mobile_${os}`,
    player: 'mobile',
  };
  const pairs = Object.entries(query).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
  return `${origin}/ruk/scormapi_v60/launcher.html?${pairs.join('&')}`;
}
