/*
 * Gives the whole app one ObserverQueue, worked off in Update. An observer got from Create does
 * not run until Add has queued it; both need a live Instance.
 */
namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Manager;

/// <inheritdoc cref="ObserverQueue"/>
public class Runloop : BaseManager<Runloop>
{
    readonly ObserverQueue queue = new();

    public static void Add(RunloopObserver observer) => Instance.AddObserver(observer);
    public static T Create<T>() where T : RunloopObserver, new() => Instance.queue.Create<T>();

    public void AddObserver(RunloopObserver observer) => queue.AddObserver(observer);

    public override void Update() => queue.Update();
    public override void OnDestroy() => Instance = null;
}
