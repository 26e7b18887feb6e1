/*
 * Keeps the list of running stepwise tasks and drives them in three passes: for the frame, the
 * physics step and the frame end. Starting a task lists it and advances it at once; a component's
 * task is also kept in that component's own list, through which it can be stopped. Later, each
 * pass advances the tasks that wait for its kind and are ready. Forget takes a task out of both
 * lists.
 */
using System.Collections;
using System.Reflection;

namespace Engine;

/// <summary>Runs stepwise tasks: those of components, and free ones that belong to an object or to nobody.</summary>
public static class Tasks
{
    static readonly List<RunningTask> all = new();

    /// <summary>A task outside any component. It ends when its owner is destroyed; switching the owner off does not end it.</summary>
    public static RunningTask Run(IEnumerator steps, EngineObject owner = null)
    {
        MainThread.Check();
        return Begin(new RunningTask(steps, owner, null));
    }

    internal static RunningTask Start(IEnumerator steps, Component host, string method)
    {
        MainThread.Check();
        ArgumentNullException.ThrowIfNull(steps);
        if (host.destroyed || !host.gameObject.activeInHierarchy)
        {
            Log.Error("A task cannot start on '" + host.name + "' (" + host.GetType().Name + "): the object is switched off");
            return null;
        }
        // Goes into the host's list before Begin, because the first Advance may already end the
        // task and Forget must find it there.
        var task = new RunningTask(steps, host, method);
        (host.tasks ??= new()).Add(task);
        return Begin(task);
    }

    internal static RunningTask Start(Component host, string method, object argument)
    {
        MethodInfo found = CallByName.Find(host.GetType(), method, argument is not null);
        if (found is null || !typeof(IEnumerator).IsAssignableFrom(found.ReturnType))
            throw new ArgumentException(host.GetType().FullName + " has no method '" + method + "' that returns IEnumerator");
        object[] given = found.GetParameters().Length == 0 ? null : [argument];
        return Start((IEnumerator)found.Invoke(host, BindingFlags.DoNotWrapExceptions, null, given, null), host, method);
    }

    static RunningTask Begin(RunningTask task)
    {
        all.Add(task);
        task.Advance();
        return task;
    }

    internal static void Forget(RunningTask task)
    {
        int i = all.IndexOf(task);
        if (i >= 0) all[i] = null; // Lists are walked while tasks end; holes close in the next pass.
        if (task.host is Component c) c.tasks?.Remove(task);
    }

    /// <summary>
    /// Matches the enumerator object itself, so the result of calling the same iterator method
    /// again stops nothing.
    /// </summary>
    internal static void Stop(Component host, IEnumerator steps) => host.tasks?.Find(t => t.first == steps)?.Stop();

    internal static void Stop(Component host, string method)
    {
        if (host.tasks is null) return;
        foreach (RunningTask task in host.tasks.ToArray())
            if (task.method == method) task.Stop();
    }

    internal static void StopAll(Component host)
    {
        if (host.tasks is null) return;
        foreach (RunningTask task in host.tasks.ToArray()) task.Stop();
    }

    internal static void ObjectSwitchedOff(Component host) => StopAll(host);
    internal static void OwnerGone(Component host) => StopAll(host);

    /// <summary>
    /// A closing game comes here twice, from End and from AfterClosing. EndsWith spares work that a
    /// component began in its start callbacks until that component is destroyed, so the second call
    /// catches those destroyed in between.
    /// </summary>
    internal static void StopOwnedBy(PlayScope scope)
    {
        foreach (RunningTask task in all.ToArray())
            if (task is not null && task.startedBy.EndsWith(scope)) task.Stop();
    }

    static void Pass(RunningTask.Waits? only)
    {
        // Tasks begun during the pass lie beyond count and wait for a later one; Begin has already
        // advanced them once.
        int count = all.Count;
        for (int i = 0; i < count; i++)
        {
            RunningTask task = all[i];
            if (task is null) continue;
            bool mine = only is { } kind ? task.waits == kind : task.waits is not (RunningTask.Waits.Step or RunningTask.Waits.FrameEnd);
            // During a pause, tasks started under a game's scope stand still while the host's go
            // on.
            if (!mine || (Application.isPaused && task.startedBy.scope is not null)) continue;
            if (task.host is { destroyed: true }) task.Stop();
            else if (task.Ready()) task.Advance();
        }
        // Removing holes shifts the indexes, so it waits until the loop is over.
        if (only is null) all.RemoveAll(static t => t is null);
    }

    internal static void RunFrame() => Pass(null);
    internal static void RunStep() => Pass(RunningTask.Waits.Step);
    internal static void RunFrameEnd() => Pass(RunningTask.Waits.FrameEnd);
    internal static void Reset() => all.Clear();
}
