namespace Ostrel.Script;

/// <summary>Calls script objects in those phases of a frame in which they have something to do.</summary>
[ScriptSlots]
public class ObjectManager
{
    public static ObjectManager Instance;

    readonly LinkedList<BaseObject> m_Objects = new();
    List<LinkedList<BaseObject>> m_triggerObjects = new();
    // Taken out at the start of the next pass, so that objects may leave a list while it is walked.
    List<List<BaseObject>> m_triggerObjectsRemove = new();

    public ObjectManager()
    {
        for (int i = 0; i < (int)TRIGGER_TYPE.TRIGGER_TYPE_TYPE_MAX; i++)
        {
            m_triggerObjects.Add(new());
            m_triggerObjectsRemove.Add(new());
        }
        Instance = this;
    }

    /// <summary>The objects that an override of <see cref="OnObjectCreate"/> keeps here.</summary>
    public static int Count() => Instance.m_Objects.Count;

    public static int RunCount()
    {
        int count = 0;
        foreach (LinkedList<BaseObject> live in Instance.m_triggerObjects) count += live.Count;
        return count;
    }

    /// <summary>The object gets its first call in the next pass, also when one is running.</summary>
    public void RegisterTrigger(TRIGGER_TYPE type, BaseObject obj) => m_triggerObjects[(int)type].AddFirst(obj);

    public void UnregisterTrigger(TRIGGER_TYPE type, BaseObject obj) => m_triggerObjectsRemove[(int)type].Add(obj);

    /// <summary>For scripts to override.</summary>
    public void OnObjectCreate(BaseObject obj) { }

    /// <summary>For scripts to override.</summary>
    public void OnObjectDestroy(BaseObject obj) { }

    public void Update(float deltaTime)
    {
        for (LinkedListNode<BaseObject> node = Begin(TRIGGER_TYPE.TRIGGER_TYPE_UPDATE); node is not null; node = node.Next) node.Value.Update(deltaTime);
    }

    public void FixedUpdate(float fixedDeltaTime)
    {
        for (LinkedListNode<BaseObject> node = Begin(TRIGGER_TYPE.TRIGGER_TYPE_FIXEDUPDATE); node is not null; node = node.Next) node.Value.FixedUpdate(fixedDeltaTime);
    }

    public void LateUpdate()
    {
        for (LinkedListNode<BaseObject> node = Begin(TRIGGER_TYPE.TRIGGER_TYPE_LATEDUPDATE); node is not null; node = node.Next) node.Value.LateUpdate();
    }

    LinkedListNode<BaseObject> Begin(TRIGGER_TYPE type)
    {
        LinkedList<BaseObject> live = m_triggerObjects[(int)type];
        foreach (BaseObject obj in m_triggerObjectsRemove[(int)type]) live.Remove(obj);
        m_triggerObjectsRemove[(int)type].Clear();
        return live.First;
    }

    public void Destroy()
    {
        for (TRIGGER_TYPE type = 0; type < TRIGGER_TYPE.TRIGGER_TYPE_TYPE_MAX; type++)
        {
            for (LinkedListNode<BaseObject> node = Begin(type); node is not null; node = node.Next) node.Value.Dispose();
            m_triggerObjects[(int)type].Clear();
        }
        (m_triggerObjects, m_triggerObjectsRemove) = (null, null);
        if (Instance == this) Instance = null;
    }
}
