import { createContext, Script } from 'node:vm';

import { Clock } from './clock';
import { Emitter, expoModules, FRAME, INSETS, type Place, reactNativeModules, silent } from './nativeSide';

/** As much of a native view as React asks for. */
interface View {
  tag: number;
  name: string;
  props: Record<string, unknown>;
  /** React's own word for it. */
  instance: unknown;
  children: View[];
}

const withChildren = (view: View): View[] => [view, ...view.children.flatMap(withChildren)];
const wordsOn = (view: View) =>
  withChildren(view)
    .map(({ props }) => props.text)
    .join('');

/** React's work answers with what is left of it. */
type Work = () => Work | unknown;
type Callback = (...args: unknown[]) => void;

const MORNING = Date.parse('2025-05-24T09:00:00+03:00');

/** Neither the day nor chance decides whether a test passes. */
const SAME_EACH_TIME = `
  Date = class extends Date {
    constructor(...given) {
      super(...(given.length ? given : [now()]));
    }
    static now = now;
  };
  let seed = 1;
  Math.random = () => (seed = (seed * 16807) % 2147483647) / 2147483647;
`;

/**
 * The Android app as it is built, on a phone that Node plays: React Native draws into a tree of views, time is its own,
 * and the native side keeps what it is given to keep, asks the network, knows where it is, and is silent otherwise.
 */
export class Phone {
  readonly faults: string[] = [];
  private clock = new Clock((error) => this.faults.push(String((error as Error).stack)));
  private screen: View[] = [];
  private measured = new Set<number>();
  private tell: (instance: unknown, event: string, body: object) => void = () => {};
  private parts: Record<string, () => any> = {};

  constructor(app: string, ask: typeof fetch, place: Place) {
    const { clock, faults } = this;
    const scope: Record<string, unknown> = {
      HermesInternal: { hasPromise: () => true, enablePromiseRejectionTracker() {} },
      now: () => MORNING + clock.now,
      RN$Bridgeless: true,
      RN$registerCallableModule: (name: string, load: () => unknown) => (this.parts[name] = load),
      RN$handleException: (error: Error) => faults.push(String(error.stack)),
      nativeLoggingHook: (message: string, level: number) => level > 2 && faults.push(message),
      nativePerformanceNow: () => clock.now,
      nativeModuleProxy: reactNativeModules(),
      nativeFabricUIManager: this.renderer(),
      nativeRuntimeScheduler: this.scheduler(),
      __workletsModuleProxy: silent(),
      __reanimatedModuleProxy: silent(),
      expo: {
        EventEmitter: Emitter,
        NativeModule: class extends Emitter {},
        SharedObject: class extends Emitter {},
        SharedRef: class extends Emitter {},
        getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
        modules: expoModules(clock, ask, place),
      },
      TextEncoder,
      atob,
      btoa,
      setTimeout: (work: Callback, after: number, ...args: unknown[]) =>
        clock.set(() => work(...args), after),
      setInterval: (work: Callback, every: number, ...args: unknown[]) =>
        clock.set(() => work(...args), every, every),
      requestAnimationFrame: (work: Callback) => clock.set(() => work(clock.now), 16),
      clearTimeout: (id: number) => clock.clear(id),
      clearInterval: (id: number) => clock.clear(id),
      cancelAnimationFrame: (id: number) => clock.clear(id),
    };
    scope.global = scope;
    createContext(scope);
    new Script(SAME_EACH_TIME).runInContext(scope);
    new Script(app, { filename: 'app.js' }).runInContext(scope);
    this.parts.AppRegistry!().runApplication('main', { rootTag: 1, initialProps: {}, fabric: true });
  }

  /** Follows a link into the app. */
  async open(path: string) {
    this.parts.RCTDeviceEventEmitter!().emit('url', { url: `velmora://${path}` });
    await this.wait();
  }

  /** Presses what has this name for tests, or these words on it. */
  async press(name: string) {
    const button = this.find(
      (view) => view.props.onClick && (view.props.testID === name || wordsOn(view) === name),
      name,
    );
    this.tell(button.instance, 'topClick', {});
    await this.wait();
  }

  async type(name: string, text: string) {
    const field = this.find((view) => view.name === 'AndroidTextInput' && view.props.testID === name, name);
    this.tell(field.instance, 'topChange', { text, eventCount: 1 });
    await this.wait(100);
  }

  wait = (milliseconds = 2000) => this.clock.pass(milliseconds);

  /** All that can be read, also on the pages below, and the names that things have for tests. */
  get text(): string {
    return this.views
      .map(({ props }) => props.text ?? props.testID)
      .filter(Boolean)
      .join('\n');
  }

  private get views(): View[] {
    return this.screen.flatMap(withChildren);
  }

  private find(fits: (view: View) => unknown, name: string): View {
    const view = this.views.findLast(fits);
    if (!view) throw new Error(`There is no "${name}" on the screen:\n${this.text}`);
    return view;
  }

  /** Says once to each view that asks how large it is. */
  private measure({ tag, name, props, instance }: View) {
    const holdsInsets = name === 'RNCSafeAreaProvider';
    if (this.measured.has(tag) || !(props.onLayout || holdsInsets)) return;
    this.measured.add(tag);
    const layout = name === 'RCTScrollView' ? FRAME : { ...FRAME, height: 100 };
    this.clock.set(() => {
      if (holdsInsets) this.tell(instance, 'topInsetsChange', { insets: INSETS, frame: FRAME });
      else this.tell(instance, 'topLayout', { layout });
    });
  }

  private renderer() {
    const copy = (view: View, props?: object, children = view.children): View => ({
      ...view,
      props: { ...view.props, ...props },
      children: [...children],
    });
    return silent({
      unstable_DefaultEventPriority: 32,
      unstable_DiscreteEventPriority: 2,
      unstable_ContinuousEventPriority: 8,
      unstable_IdleEventPriority: 1 << 28,
      unstable_getCurrentEventPriority: () => 32,
      registerEventHandler: (tell: Phone['tell']) => (this.tell = tell),
      createNode: (tag: number, name: string, _root: number, props: View['props'], instance: unknown) => ({
        tag,
        name,
        // Null where there are none.
        props: props ?? {},
        instance,
        children: [],
      }),
      cloneNode: (view: View) => copy(view),
      cloneNodeWithNewProps: copy,
      // The new children follow one by one.
      cloneNodeWithNewChildren: (view: View) => copy(view, {}, []),
      cloneNodeWithNewChildrenAndProps: (view: View, props: object) => copy(view, props, []),
      appendChild(parent: View, child: View) {
        parent.children.push(child);
        return parent;
      },
      createChildSet: () => [],
      appendChildToSet: (set: View[], child: View) => void set.push(child),
      completeRoot: (_root: number, set: View[]) => {
        this.screen = set;
        for (const view of this.views) this.measure(view);
      },
    });
  }

  private scheduler() {
    const doNext = (work: Work): number =>
      this.clock.set(() => {
        const rest = work();
        if (typeof rest === 'function') doNext(rest as Work);
      });
    return silent({
      unstable_ImmediatePriority: 1,
      unstable_UserBlockingPriority: 2,
      unstable_NormalPriority: 3,
      unstable_LowPriority: 4,
      unstable_IdlePriority: 5,
      unstable_getCurrentPriorityLevel: () => 3,
      unstable_scheduleCallback: (_priority: number, work: Work) => doNext(work),
      unstable_cancelCallback: (id: number) => this.clock.clear(id),
      unstable_shouldYield: () => false,
      unstable_now: () => this.clock.now,
    });
  }
}
