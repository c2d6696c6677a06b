const { join, relative } = require('node:path');

/**
 * What the first screens do without, although they name it: it comes in a second file, right after they are drawn,
 * together with all that only it needs.
 */
const LATER = [
  // Flows, and what only they use.
  /Sagas\.ts$/,
  /(?<!Navigation)Service\.ts$/,
  /^src\/core\/(http|network\/watch|urlUtils|alerts)/,
  /^src\/core\/requests\/(bindings|cdnCookies|tokenRefresh|syncTicker)/,
  /^src\/(i18n\/(dates|dateLanguages|loadDates)|core\/interactions\/interactionBus)\.ts/,
  /^node_modules\/(@?redux-saga|moment|moment-timezone|typed-redux-saga|expo-(crypto|screen-orientation|web-browser))\//,
  /^node_modules\/react-native-web\/dist\/exports\/(Animated|ImageBackground|Modal)\//,
  // What opens at a touch.
  /(?<!\/|Entry|Page|PreLogin)Screen\.tsx$/,
  /^src\/navigation\/(NavBar\/FoldingBars|links\/contentAction)/,
  /^src\/ui\/(illustrations|list|Dropdown\/Dropdown|BottomSheet|PushDialogView|ModalDialog\/ModalDialog|Snackbar|Progress)\b/,
  /ContributeButton|PageNotFoundSlate/,
];

const ENTRY = 'src/start/later.ts';
/** The bundler does not find a module under this name, and so leaves it out of the file that it fills. */
const HIDDEN = '#later';

function reach(from, graph, isCut = () => false) {
  const found = new Set(from);
  for (const path of found) {
    for (const { absolutePath, data } of graph.dependencies.get(path)?.dependencies.values() ?? []) {
      if (absolutePath && !data.data.asyncType && !isCut(absolutePath)) found.add(absolutePath);
    }
  }
  return found;
}

/** Large ones that run as soon as they are there. */
const AT_ONCE = /react-dom-client\.production\.js$|\/i18n\/catalogues\//;
/** Browsers go over the text of a function twice, when it comes and when it runs, unless it stands in brackets. */
const readOnce = output => {
  const code = output.data.code?.replace(/^__d\((function.*\})\);?$/s, '__d(($1));');
  return code ? { ...output, data: Object.create(output.data, { code: { value: code } }) } : output;
};

/** Moves what can wait from the file that a browser reads first to that of `start/later.ts`. */
module.exports = serialize => (entry, preModules, graph, options) => {
  const entryOfLater = join(options.projectRoot, ENTRY);
  const isBrowserApp = graph.transformOptions.platform === 'web' && graph.dependencies.has(entryOfLater);
  if (!isBrowserApp || options.dev) return serialize(entry, preModules, graph, options);

  const isLater = path => LATER.some(name => name.test(relative(options.projectRoot, path)));
  const first = reach([entry], graph, isLater);
  const named = [...first].flatMap(path =>
    [...(graph.dependencies.get(path)?.dependencies.values() ?? [])]
      .map(({ absolutePath }) => absolutePath)
      .filter(other => other && !first.has(other) && isLater(other)),
  );
  const later = reach(named, graph);
  for (const path of first) later.delete(path);

  const dependencies = new Map();
  for (const [path, module] of graph.dependencies) {
    const own = new Map();
    for (const [key, dependency] of module.dependencies) {
      const isHidden = later.has(dependency.absolutePath) && !later.has(path);
      own.set(key, isHidden ? { ...dependency, absolutePath: dependency.absolutePath + HIDDEN } : dependency);
    }
    if (path === entryOfLater) {
      for (const absolutePath of named)
        own.set(absolutePath, {
          absolutePath,
          data: { name: absolutePath, data: { asyncType: null, locs: [] } },
        });
    }
    const output = AT_ONCE.test(path) ? module.output.map(readOnce) : module.output;
    dependencies.set(path, { ...module, dependencies: own, output });
  }
  const createModuleId = (path, ...more) => options.createModuleId(path.replace(HIDDEN, ''), ...more);
  return serialize(entry, preModules, { ...graph, dependencies }, { ...options, createModuleId });
};
