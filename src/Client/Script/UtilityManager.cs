/*
 * Keeps one manager for the client, which sends log output to LogDebug, slows the frame rate
 * during a pause, passes on new frame counts and low memory, and holds registries of components by
 * class. Awake claims the static Instance and hooks the log; OnDestroy undoes both, but only for
 * the manager that holds Instance. Update drives the FPS counter and tells the listeners.
 * AddComponent fills the registry, and EnableComponentType switches a whole class and keeps the
 * choice for OnEnabledComponent to read.
 */
using Ostrel.Base;
using Utility;

/// <summary>Looks after the whole client: log files, frame rate, low memory, and switches all components of a class together.</summary>
[ScriptSlots]
public class UtilityManager : Component
{
    const int BackgroundRate = 2, LowestSavedRate = 11, UsualRate = 30;

    /// <summary>The registered components of one class.</summary>
    [ScriptSlots]
    public class ComponentSetInfo
    {
        public Dictionary<Component, ComponentInfo> componentSet = new();

        /// <summary>Whether components of the class may be on.</summary>
        public bool bEnabled = true;
    }

    [ScriptSlots]
    public class ComponentInfo
    {
        public Component component;

        public void SetComponent(Component component) => this.component = component;
        public void SetEnabled(bool bEnabled) { if (component != null && component.enabled != bEnabled) component.enabled = bEnabled; }
    }

    static UtilityManager Instance;

    readonly Dictionary<Type, ComponentSetInfo> componentSet = new();
    readonly FPSUtility fpsUtility = new();
    uint preFPSCount;
    int lastTargetFrameRate = 60;
    Action updateFPSChanged;

    public uint CurrentFps => fpsUtility.currentFps;

    public static UtilityManager GetInstance() => Instance;

    public override void Awake()
    {
        if (Instance != null)
        {
            Log.Error("已经存在UtilityManager组件，节点名:" + Instance.name);
            Destroy(this);
        }
        else Instance = this;
        LogDebug.Instance.DeleteOldLogFiles();
        // Taken off before it is put on, so that a second Awake does not leave the handler in
        // twice and each message handled twice.
        Log.received -= LogDebug.Instance.HandleLog;
        Log.received += LogDebug.Instance.HandleLog;
    }

    public override void Start() => fpsUtility.Start();

    public override void Update()
    {
        fpsUtility.Update();
        // Listeners run only in frames where the count has moved since the last look, not in each
        // frame.
        if (fpsUtility.GetFpsCount() == preFPSCount) return;
        preFPSCount = fpsUtility.GetFpsCount();
        Guard.Each(updateFPSChanged);
    }

    public override void OnApplicationPause(bool pauseStatus)
    {
        Log.Warning("UtilityManager.OnApplicationPause:" + pauseStatus);
        if (pauseStatus)
        {
            lastTargetFrameRate = Clock.targetFrameRate;
            Clock.targetFrameRate = BackgroundRate;
        }
        else Clock.targetFrameRate = lastTargetFrameRate < LowestSavedRate ? UsualRate : lastTargetFrameRate;
        LogDebug.Instance.OnApplicationPause(pauseStatus);
    }

    public override void OnApplicationFocus(bool hasFocus)
    {
        // Lost focus counts as a pause for the log, hence the inverted flag; the frame rate is
        // left alone here.
        LogDebug.Instance.OnApplicationPause(!hasFocus);
        Log.Warning("UtilityManager.OnApplicationFocus:" + hasFocus);
    }

    /// <summary>A refused second manager leaves the log to the first.</summary>
    public override void OnDestroy()
    {
        if (Instance != this) return;
        Instance = null;
        Log.received -= LogDebug.Instance.HandleLog;
        LogDebug.Instance.Destroy();
    }

    /// <summary>The handler is told about twice a second, when <see cref="CurrentFps"/> is new.</summary>
    public void RegisterFPSListener(Action handler) => updateFPSChanged += handler;
    public void UnRegisterFPSListener(Action handler) => updateFPSChanged -= handler;

    public static void RegisterLowMemory(Action action)
    {
        // Removing first keeps a handler that registers twice from being called twice.
        Application.lowMemory -= action;
        Application.lowMemory += action;
    }

    public static void UnregisterLowMemory(Action action) => Application.lowMemory -= action;

    public void AddComponent(Component component)
    {
        // The key is the exact runtime class, so a derived class has a set of its own, apart from
        // its base.
        if (!componentSet.TryGetValue(component.GetType(), out ComponentSetInfo set)) componentSet[component.GetType()] = set = new();
        if (!set.componentSet.TryGetValue(component, out ComponentInfo info)) set.componentSet[component] = info = new();
        info.SetComponent(component);
    }

    public void RemoveComponent(Component component)
    {
        // The set stays even when it is empty, so a class that was switched off is still off for
        // components that come later.
        if (componentSet.TryGetValue(component.GetType(), out ComponentSetInfo set)) set.componentSet.Remove(component);
    }

    public void EnableComponentType(Type type, bool bEnabled)
    {
        // For a class that was never registered nothing is switched and nothing is remembered.
        if (!componentSet.TryGetValue(type, out ComponentSetInfo set)) return;
        set.bEnabled = bEnabled;
        // Over a copy: what is switched on may add others.
        foreach (ComponentInfo info in set.componentSet.Values.ToArray()) info.SetEnabled(bEnabled);
    }

    /// <summary>Whether a component may be switched so; scripts ask before they switch one on.</summary>
    public bool OnEnabledComponent(Component component, bool bEnabled) =>
        bEnabled && (!componentSet.TryGetValue(component.GetType(), out ComponentSetInfo set) || set.bEnabled);
}
