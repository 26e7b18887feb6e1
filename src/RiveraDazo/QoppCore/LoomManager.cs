/*
 * Puts one ThreadedWork on a component, so that the engine's Update drives it and all callers of
 * this manager share its queue and its thread limit.
 */
using System.Threading;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Manager;

namespace ZizedOzoziru.QoppCore;

/// <inheritdoc cref="ThreadedWork"/>
public class LoomManager : BaseManager
{
    readonly ThreadedWork work = new();

    public int maxThreads { get => work.maxThreads; set => work.maxThreads = value; }

    public void QueueOnMainThread(Action action) => work.QueueOnMainThread(action);
    public void QueueOnMainThread(Action action, float time) => work.QueueOnMainThread(action, time);

    /// <inheritdoc cref="ThreadedWork.RunAsync"/>
    public Thread RunAsync(Action a) => work.RunAsync(a);

    /// <summary>
    /// Hands on the frame's tick; work has no other driver in this class.
    /// </summary>
    public override void Update() => work.Update();
}
