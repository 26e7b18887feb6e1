/*
 * Steps queued enumerators from Update, within a limit per frame. AddTask appends a task's
 * enumerator to a linked list, and curNode remembers where the next frame goes on. The single
 * instance is found or made on first use, and destroying it lets a later use make another.
 */
using System.Collections;

namespace Ostrel.Base;

/// <summary>Advances many stepwise tasks a little each frame, in a ring: the next frame goes on where this one stopped.</summary>
[ScriptSlots]
[HostService]
public class RunableTaskExecutor : Component, IRunnableTaskExecutor
{
    static RunableTaskExecutor _instance;
    static bool _initialized;

    readonly LinkedList<IEnumerator> ieContainer = new();
    int mConcurrentCount = 10;
    LinkedListNode<IEnumerator> curNode;

    public static RunableTaskExecutor instance
    {
        get
        {
            if (!_initialized) Initialize();
            return _instance;
        }
    }

    public static void Initialize()
    {
        if (_initialized) return;
        // Set before the component is added, because its Awake calls Initialize again.
        _initialized = true;
        GameObject holder = GameObject.Find(nameof(RunableTaskExecutor));
        if (holder == null) holder = new GameObject(nameof(RunableTaskExecutor));
        _instance = holder.GetComponent<RunableTaskExecutor>();
        if (_instance == null) _instance = holder.AddComponent<RunableTaskExecutor>();
        Persist(holder);
    }

    public override void Awake()
    {
        Initialize();
        CHttp.Instance.Create(this);
    }

    public void AddTask(IRunnableTask task) => ieContainer.AddLast(task.OnExcute());

    /// <summary>
    /// With 0 or less no task advances.
    /// </summary>
    public void SetMaxConcurrent(int v) => mConcurrentCount = v;

    public override void Update()
    {
        StringEx.frameCount = Clock.frameCount;
        StringEx.realtimeSinceStartup = Clock.realtimeSinceStartup;
        // No task gets two steps in a frame. With 25 tasks and a limit of 10, the third frame
        // steps tasks 21 to 25 and then 1 to 5.
        int steps = Math.Min(mConcurrentCount, ieContainer.Count);
        for (int i = 0; i < steps; i++)
        {
            curNode ??= ieContainer.First;
            if (curNode is null) return;
            bool more = Advance(curNode.Value);
            // Read before the removal, which would clear Next, and after the step, so that a task
            // added by it is seen.
            LinkedListNode<IEnumerator> next = curNode.Next;
            if (!more) ieContainer.Remove(curNode);
            curNode = next;
        }
    }

    /// <summary>
    /// A task that throws counts as finished and is removed. What a routine yields is not looked
    /// at.
    /// </summary>
    static bool Advance(IEnumerator routine)
    {
        try { return routine.MoveNext(); }
        catch (Exception e)
        {
            Log.Error(e.ToString());
            return false;
        }
    }

    public override void OnDestroy()
    {
        if (_instance != this) return;
        _instance = null;
        _initialized = false;
        CHttp.Forget();
    }
}
