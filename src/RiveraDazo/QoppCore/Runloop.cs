using vuskVuduzUzizo.Plugins.Merovin.YebCore.Manager;

namespace ZizedOzoziru.QoppCore;

/// <inheritdoc cref="ObserverQueue"/>
public class Runloop : BaseManager
{
    readonly ObserverQueue queue = new();

    // Kept: there is no one run loop to ask, so these do nothing.
    public static void Add(RunloopObserver observer) { }
    public static T Create<T>() where T : RunloopObserver, new() => null;

    public void AddObserver(RunloopObserver observer) => queue.AddObserver(observer);

    public override void Update() => queue.Update();
}
