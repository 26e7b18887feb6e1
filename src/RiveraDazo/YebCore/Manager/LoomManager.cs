/*
 * Puts one ThreadedWork behind a shared Instance and drives it: queued actions run only when
 * Update is called, while RunAsync work brings its results back through QueueOnMainThread.
 */
using System.Threading;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Manager;

/// <inheritdoc cref="ThreadedWork"/>
public class LoomManager : BaseManager<LoomManager>
{
    readonly ThreadedWork work = new();

    public int maxThreads { get => work.maxThreads; set => work.maxThreads = value; }

    public void QueueOnMainThread(Action action) => work.QueueOnMainThread(action);
    public void QueueOnMainThread(Action action, float time) => work.QueueOnMainThread(action, time);

    /// <inheritdoc cref="ThreadedWork.RunAsync"/>
    public Thread RunAsync(Action a) => work.RunAsync(a);

    public override void Update() => work.Update();
    /// <summary>
    /// Instance is null afterwards, so calls through it fail.
    /// </summary>
    public override void OnDestroy() => Instance = null;
}
