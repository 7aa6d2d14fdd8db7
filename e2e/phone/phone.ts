import { createContext, Script } from 'node:vm';

import { FakeClock } from './clock';
import {
  FakeEventEmitter,
  createExpoModules,
  WINDOW_FRAME,
  SAFE_AREA_INSETS,
  type Coordinates,
  createReactNativeModules,
  createFakeModule,
} from './nativeModules';

/** The fields of a native view that React Native uses. */
interface View {
  tag: number;
  name: string;
  props: Record<string, unknown>;
  /** React's handle for the view, which events need. */
  instance: unknown;
  children: View[];
}

const withChildren = (view: View): View[] => [view, ...view.children.flatMap(withChildren)];
const textOf = (view: View) =>
  withChildren(view)
    .map(({ props }) => props.text)
    .join('');

/** A task of React's scheduler. It returns a function when work is left. */
type Task = () => Task | unknown;
type Callback = (...args: unknown[]) => void;

const START_TIME = Date.parse('2025-05-24T09:00:00+03:00');

/** Replaces the date and random numbers, so that each run is the same. */
const FIXED_DATE_AND_RANDOM = `
  Date = class extends Date {
    constructor(...args) {
      super(...(args.length ? args : [now()]));
    }
    static now = now;
  };
  let seed = 1;
  Math.random = () => (seed = (seed * 16807) % 2147483647) / 2147483647;
`;

/**
 * Runs the built Android app in Node, with fake native modules: React Native renders into a tree of views, and storage,
 * network and position work. All other native functions do nothing.
 */
export class Phone {
  readonly errors: string[] = [];
  private clock = new FakeClock((error) => this.errors.push(String((error as Error).stack)));
  private screen: View[] = [];
  private measured = new Set<number>();
  private sendEvent: (instance: unknown, event: string, body: object) => void = () => {};
  private modules: Record<string, () => any> = {};

  constructor(bundle: string, fetchFromServer: typeof fetch, position: Coordinates) {
    const { clock, errors } = this;
    const scope: Record<string, unknown> = {
      HermesInternal: { hasPromise: () => true, enablePromiseRejectionTracker() {} },
      now: () => START_TIME + clock.now,
      RN$Bridgeless: true,
      RN$registerCallableModule: (name: string, load: () => unknown) => (this.modules[name] = load),
      RN$handleException: (error: Error) => errors.push(String(error.stack)),
      nativeLoggingHook: (message: string, level: number) => level > 2 && errors.push(message),
      nativePerformanceNow: () => clock.now,
      nativeModuleProxy: createReactNativeModules(),
      nativeFabricUIManager: this.renderer(),
      nativeRuntimeScheduler: this.scheduler(),
      __workletsModuleProxy: createFakeModule(),
      __reanimatedModuleProxy: createFakeModule(),
      expo: {
        EventEmitter: FakeEventEmitter,
        NativeModule: class extends FakeEventEmitter {},
        SharedObject: class extends FakeEventEmitter {},
        SharedRef: class extends FakeEventEmitter {},
        getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
        modules: createExpoModules(clock, fetchFromServer, position),
      },
      TextEncoder,
      atob,
      btoa,
      setTimeout: (callback: Callback, delayMs: number, ...args: unknown[]) =>
        clock.set(() => callback(...args), delayMs),
      setInterval: (callback: Callback, intervalMs: number, ...args: unknown[]) =>
        clock.set(() => callback(...args), intervalMs, intervalMs),
      requestAnimationFrame: (callback: Callback) => clock.set(() => callback(clock.now), 16),
      clearTimeout: (id: number) => clock.clear(id),
      clearInterval: (id: number) => clock.clear(id),
      cancelAnimationFrame: (id: number) => clock.clear(id),
    };
    scope.global = scope;
    createContext(scope);
    new Script(FIXED_DATE_AND_RANDOM).runInContext(scope);
    new Script(bundle, { filename: 'app.js' }).runInContext(scope);
    this.modules.AppRegistry!().runApplication('main', { rootTag: 1, initialProps: {}, fabric: true });
  }

  /** Opens a deep link. */
  async open(path: string) {
    this.modules.RCTDeviceEventEmitter!().emit('url', { url: `velmora://${path}` });
    await this.wait();
  }

  /** Presses the phone's back button. */
  async goBack() {
    this.modules.RCTDeviceEventEmitter!().emit('hardwareBackPress');
    await this.wait();
  }

  /** Presses the button with this testID or text. */
  async press(name: string) {
    const button = this.find(
      (view) => view.props.onClick && (view.props.testID === name || textOf(view) === name),
      name,
    );
    this.sendEvent(button.instance, 'topClick', {});
    await this.wait();
  }

  async type(name: string, text: string) {
    const field = this.find((view) => view.name === 'AndroidTextInput' && view.props.testID === name, name);
    this.sendEvent(field.instance, 'topChange', { text, eventCount: 1 });
    await this.wait(100);
  }

  wait = (milliseconds = 2000) => this.clock.pass(milliseconds);

  /** All texts and testIDs, also of the pages below the current one. */
  get text(): string {
    return this.views
      .map(({ props }) => props.text ?? props.testID)
      .filter(Boolean)
      .join('\n');
  }

  private get views(): View[] {
    return this.screen.flatMap(withChildren);
  }

  private find(matches: (view: View) => unknown, name: string): View {
    const view = this.views.findLast(matches);
    if (!view) throw new Error(`There is no "${name}" on the screen:\n${this.text}`);
    return view;
  }

  /** Sends its size once to each view that listens for it. */
  private measure({ tag, name, props, instance }: View) {
    const isSafeAreaProvider = name === 'RNCSafeAreaProvider';
    if (this.measured.has(tag) || !(props.onLayout || isSafeAreaProvider)) return;
    this.measured.add(tag);
    const layout = name === 'RCTScrollView' ? WINDOW_FRAME : { ...WINDOW_FRAME, height: 100 };
    this.clock.set(() => {
      if (isSafeAreaProvider)
        this.sendEvent(instance, 'topInsetsChange', { insets: SAFE_AREA_INSETS, frame: WINDOW_FRAME });
      else this.sendEvent(instance, 'topLayout', { layout });
    });
  }

  private renderer() {
    const copy = (view: View, props?: object, children = view.children): View => ({
      ...view,
      props: { ...view.props, ...props },
      children: [...children],
    });
    return createFakeModule({
      unstable_DefaultEventPriority: 32,
      unstable_DiscreteEventPriority: 2,
      unstable_ContinuousEventPriority: 8,
      unstable_IdleEventPriority: 1 << 28,
      unstable_getCurrentEventPriority: () => 32,
      registerEventHandler: (sendEvent: Phone['sendEvent']) => (this.sendEvent = sendEvent),
      createNode: (tag: number, name: string, _root: number, props: View['props'], instance: unknown) => ({
        tag,
        name,
        // React Native passes null for a view without props.
        props: props ?? {},
        instance,
        children: [],
      }),
      cloneNode: (view: View) => copy(view),
      cloneNodeWithNewProps: copy,
      // React Native appends the new children afterwards.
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
    const schedule = (task: Task): number =>
      this.clock.set(() => {
        const rest = task();
        if (typeof rest === 'function') schedule(rest as Task);
      });
    return createFakeModule({
      unstable_ImmediatePriority: 1,
      unstable_UserBlockingPriority: 2,
      unstable_NormalPriority: 3,
      unstable_LowPriority: 4,
      unstable_IdlePriority: 5,
      unstable_getCurrentPriorityLevel: () => 3,
      unstable_scheduleCallback: (_priority: number, task: Task) => schedule(task),
      unstable_cancelCallback: (id: number) => this.clock.clear(id),
      unstable_shouldYield: () => false,
      unstable_now: () => this.clock.now,
    });
  }
}
