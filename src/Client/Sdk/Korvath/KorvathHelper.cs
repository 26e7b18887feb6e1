/*
 * Moves work from any thread to the main thread. RunOnGameThread adds to a shared list under a
 * lock, and Update empties that list into its own and runs the tasks in the order they came.
 * CreateObject must run first.
 */
namespace Korvath;

/// <summary>Runs the SDK's answers on the main thread, once a frame. Without it they are dropped.</summary>
[HostService]
public class KorvathHelper : Component
{
    static KorvathHelper instance_;
    static readonly List<Action> tasks_ = new();
    static volatile bool hasTasks_;

    readonly List<Action> localTasks_ = new();

    public static void CreateObject()
    {
        if (instance_ == null) instance_ = new GameObject("KorvathHelper").AddComponent<KorvathHelper>();
    }

    /// <summary>May be called on any thread.</summary>
    public static void RunOnGameThread(Action task)
    {
        if (instance_ == null || task is null) return;
        lock (tasks_)
        {
            tasks_.Add(task);
            hasTasks_ = true;
        }
    }

    public override void Awake() => Persist(gameObject);

    public override void Update()
    {
        // Read without the lock, so an idle frame takes none.
        if (!hasTasks_) return;
        localTasks_.Clear();
        lock (tasks_)
        {
            localTasks_.AddRange(tasks_);
            tasks_.Clear();
            hasTasks_ = false;
        }
        // Run outside the lock, so a task may queue another, which waits for the next frame. One
        // that throws does not stop the rest.
        foreach (Action task in localTasks_)
            try { task(); }
            catch (Exception e) { Log.Warning("Failed to invoke callback: " + e.Message); }
    }

    public override void OnDisable()
    {
        // The test keeps an older helper from clearing a newer one.
        if (instance_ == this) instance_ = null;
    }

    public override void OnDestroy()
    {
        lock (tasks_) tasks_.Clear();
        hasTasks_ = false;
    }
}
