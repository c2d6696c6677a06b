import type { LateCode } from './contract';

/** What the bundler's module system looks for: the way to a file, and the one to a module that it does not know. */
const modules = globalThis as {
  __loadBundleAsync?: (path: string) => Promise<void>;
  nativeRequire?: () => void;
};

/** The browser does nothing else meanwhile. */
function runAtOnce(path: string) {
  const request = new XMLHttpRequest();
  request.open('GET', path, false);
  request.send();
  if (request.status !== 200) throw new Error(`${path} did not come`);
  const script = document.createElement('script');
  script.textContent = request.responseText;
  document.head.append(script);
  script.remove();
}

export const lateCode: LateCode = part => {
  /** An `import()` looks first whether its module is there. */
  const fetch = () => {
    const { nativeRequire } = modules;
    modules.nativeRequire = undefined;
    const coming = part();
    modules.nativeRequire = nativeRequire;
    return coming;
  };

  modules.nativeRequire = () => {
    const { __loadBundleAsync } = modules;
    modules.__loadBundleAsync = async path => runAtOnce(path);
    fetch().catch(console.error);
    modules.__loadBundleAsync = __loadBundleAsync;
  };
  return async () => {
    await fetch();
    modules.nativeRequire = undefined;
  };
};
