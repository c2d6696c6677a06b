import { page } from '../answers';
import type { Platform } from '../platform';

/** Stands for the picture, the sound and the buttons of a service's player: it counts the seconds of one minute. */
const PLAYER = `<style>
  body { margin: 0; height: 100vh; display: grid; place-content: center; gap: 1rem; text-align: center; color: white;
    background: linear-gradient(#1238, #123c), url(/files/picture/scene/welcome.png) center / cover }
  h1 { display: none }
</style>
<output>0</output>
<button id="toggle">Play</button>
<button id="jump">Near the end</button>
<button id="full">Full screen</button>
<script>
  const END = 60;
  let seconds = 0;
  let timer;
  const tell = event => parent.postMessage({ event, seconds }, '*');
  const move = to => {
    seconds = to;
    document.querySelector('output').textContent = Math.floor(seconds);
    tell('move');
  };
  const set = isPlaying => {
    clearInterval(timer);
    timer = isPlaying && setInterval(() => {
      move(seconds + 0.25);
      if (seconds < END) return;
      set(false);
      tell('end');
    }, 250);
    toggle.textContent = isPlaying ? 'Pause' : 'Play';
  };
  toggle.onclick = () => {
    set(!timer);
    tell(timer ? 'play' : 'pause');
  };
  jump.onclick = () => move(END - 1);
  full.onclick = () => document.fullscreenElement ? document.exitFullscreen() : document.body.requestFullscreen();
  addEventListener('message', ({ data }) => move(data.seek));
</script>`;

const CONNECT = `function connect(frame, hear) {
  const video = { seconds: 0, seek(seconds) {
    video.seconds = seconds;
    frame.contentWindow.postMessage({ seek: seconds }, '*');
  } };
  addEventListener('message', ({ source, data }) => {
    if (source !== frame.contentWindow) return;
    video.seconds = data.seconds;
    hear(data.event, data.seconds);
  });
  return video;
}`;

const YOUTUBE = `${CONNECT}
window.YT = {
  PlayerState: { ENDED: 0, PLAYING: 1, PAUSED: 2 },
  Player: class {
    constructor(id, { width, height, videoId, playerVars, events }) {
      this.frame = Object.assign(document.createElement('iframe'), { width, height, allowFullscreen: true });
      this.frame.style.border = 0;
      this.frame.src = '{player}/embed/' + videoId;
      this.frame.onload = () => this.video.seek(playerVars.start);
      const states = { end: 0, play: 1, pause: 2 };
      this.video = connect(this.frame, event => event in states && events.onStateChange({ data: states[event] }));
      document.getElementById(id).replaceWith(this.frame);
    }
    getCurrentTime() { return this.video.seconds; }
    setSize(width, height) { Object.assign(this.frame, { width, height }); }
  },
};
onYouTubeIframeAPIReady();`;

const VIMEO = `${CONNECT}
window.Vimeo = {
  Player: class {
    constructor(frame) {
      this.listeners = {};
      const names = { end: 'ended', play: 'play', pause: 'pause', move: 'timeupdate' };
      this.video = connect(frame, (event, seconds) => this.listeners[names[event]]?.({ seconds }));
    }
    on(name, listener) { this.listeners[name] = listener; }
    async setCurrentTime(seconds) { this.video.seek(seconds); }
  },
};`;

const WISTIA = `${CONNECT}
for (const { onHasData } of window._wq) {
  const listeners = {};
  const names = { end: 'end', play: 'play', pause: 'pause', move: 'timechange' };
  const frame = document.querySelector('.wistia_embed');
  const video = connect(frame, (event, seconds) => listeners[names[event]]?.(seconds));
  onHasData({
    bind: (name, listener) => { listeners[name] = listener; },
    time: to => (to === undefined ? video.seconds : video.seek(to)),
  });
}`;

const script = (text: string) => new Response(text, { headers: { 'Content-Type': 'text/javascript' } });

/** The players of the three services whose videos the app embeds, each with the interface that the service has. */
export function videoServices({ open }: Platform) {
  const player = (id: string) => page(id, PLAYER);
  open.get('/videos/youtube/iframe_api', () => script(YOUTUBE.replace('{player}', '/videos/youtube')));
  open.get('/videos/youtube/embed/:id', ({ req }) => player(req.param('id')));
  open.get('/videos/vimeo/api/player.js', () => script(VIMEO));
  open.get('/videos/vimeo/video/:id', ({ req }) => player(req.param('id')));
  open.get('/videos/wistia/static/iframe-api-v1.js', () => script(''));
  open.get('/videos/wistia/assets/external/E-v1.js', () => script(WISTIA));
  open.get('/videos/wistia/embed/iframe/:id', ({ req }) => player(req.param('id')));
}
