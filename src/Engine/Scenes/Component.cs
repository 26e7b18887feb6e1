using System.Collections;

namespace Engine;

/// <summary>
/// A piece of behaviour on a <see cref="GameObject"/>. The engine's callbacks stand in <c>Component.Callbacks.cs</c>:
/// override those you need, the others cost nothing.
/// </summary>
public abstract partial class Component : EngineObject
{
    internal readonly ClassInfo info;
    internal GameObject holder;
    [Stored("enabled")] internal bool isOn = true;

    internal bool awoken, waking, started, live, startQueued, dying;
    internal long sequence;
    internal List<RunningTask> tasks;
    internal int slotFixed = -1, slotUpdate = -1, slotLate = -1;

    protected Component()
    {
        info = ClassInfo.Of(GetType());
        if (info.hostService) owner = null;
    }

    public GameObject gameObject => holder;
    public Transform transform => holder is null ? null : holder._transform;

    public override string name
    {
        get => holder is null ? "" : holder.name;
        set => holder.name = value;
    }

    public string tag { get => holder.tag; set => holder.tag = value; }

    /// <summary>The component's own switch. It works only while its object is active too.</summary>
    public bool enabled
    {
        get => isOn;
        set
        {
            if (isOn == value) return;
            MainThread.Check();
            if (!PlayScope.MaySwitch(this, isOn)) return;
            isOn = value;
            Life.Refresh(this);
        }
    }

    /// <summary>For engine parts that keep lists of working components, whatever a subclass does in <c>OnEnable</c>.</summary>
    internal virtual void LiveChanged()
    {
        if (info.Has(Callback.OnRenderObject)) Drawing.Listen(this, live);
    }

    public bool isActiveAndEnabled => isOn && !destroyed && holder is not null && holder.activeInHierarchy;

    public T GetComponent<T>() where T : class => holder.GetComponent<T>();
    public bool TryGetComponent<T>(out T found) where T : class => holder.TryGetComponent(out found);
    public Component GetComponent(Type type) => holder.GetComponent(type);
    public T[] GetComponents<T>() where T : class => holder.GetComponents<T>();
    public void GetComponents<T>(List<T> into) where T : class => holder.GetComponents(into);
    public Component[] GetComponents(Type type) => holder.GetComponents(type);
    public Component GetComponentInChildren(Type type, bool inactiveToo = false) => holder.GetComponentInChildren(type, inactiveToo);
    public Component[] GetComponentsInChildren(Type type, bool inactiveToo = false) => holder.GetComponentsInChildren(type, inactiveToo);
    public Component GetComponentInParent(Type type, bool inactiveToo = false) => holder.GetComponentInParent(type, inactiveToo);
    public Component[] GetComponentsInParent(Type type, bool inactiveToo = false) => holder.GetComponentsInParent(type, inactiveToo);
    public T GetComponentInChildren<T>(bool inactiveToo = false) where T : class => holder.GetComponentInChildren<T>(inactiveToo);
    public T[] GetComponentsInChildren<T>(bool inactiveToo = false) where T : class => holder.GetComponentsInChildren<T>(inactiveToo);
    public void GetComponentsInChildren<T>(bool inactiveToo, List<T> into) where T : class => holder.GetComponentsInChildren(inactiveToo, into);
    public T GetComponentInParent<T>(bool inactiveToo = false) where T : class => holder.GetComponentInParent<T>(inactiveToo);
    public T[] GetComponentsInParent<T>(bool inactiveToo = false) where T : class => holder.GetComponentsInParent<T>(inactiveToo);

    /// <summary>Starts a stepwise task. Its first step runs inside this call; it ends when the object is switched off.</summary>
    public RunningTask StartTask(IEnumerator steps) => Tasks.Start(steps, this, null);

    /// <summary>Starts a task by the name of the method that makes it, so that it can be stopped by that name.</summary>
    public RunningTask StartTask(string method, object argument = null) => Tasks.Start(this, method, argument);

    public void StopTask(RunningTask task) => task?.Stop();
    public void StopTask(IEnumerator steps) => Tasks.Stop(this, steps);
    public void StopTask(string method) => Tasks.Stop(this, method);
    public void StopTasks() => Tasks.StopAll(this);

    /// <summary>
    /// Calls one of this component's methods after some scaled seconds, never in the same frame; again and again when
    /// <paramref name="every"/> is above 0. Goes on while the object is off.
    /// </summary>
    public void CallLater(string method, float seconds, float every = 0) => DelayedCalls.Add(this, method, seconds, every);
    public void CancelCalls(string method = null) => DelayedCalls.Cancel(this, method);
    public bool HasCall(string method = null) => DelayedCalls.Has(this, method);

    /// <summary>Calls a method by name on every component of this object that has it, disabled ones too.</summary>
    public void Call(string method, object argument = null, bool required = true) => holder.Call(method, argument, required);
    public void CallBelow(string method, object argument = null, bool required = true) => holder.CallBelow(method, argument, required);
    public void CallUpwards(string method, object argument = null, bool required = true) => holder.CallUpwards(method, argument, required);

    public override string ToString() => destroyed ? "null" : name + " (" + GetType().Name + ")";
}
