using System.Reflection;

/// <summary>
/// The map whose data stays in the scripts' tables. Once a frame, after all scripts have run, its systems hand their work on
/// these tables to other processors; <see cref="LuaBarrierSystem"/> waits for it before scripts run again.
/// </summary>
[ClassOrder(1000)]
public class World : Component
{
    public static World Instance { get; private set; }

    [NotStored] public EntityManager entityManager;

    /// <summary>In the order in which they schedule.</summary>
    [NotStored] public List<SystemBase> systemBases = new();

    public override void Awake()
    {
        Instance = this;
        entityManager = new EntityManager();
    }

    public override void OnEnable() => systemBases.ForEach(static s => s.OnEnable());
    public override void OnDisable() => systemBases.ForEach(static s => s.OnDisable());

    public override void OnDestroy()
    {
        Jobs.CompleteAll();
        systemBases.ForEach(static s => s.OnDestroy());
        entityManager.Dispose();
        if (Instance == this) Instance = null; // The next map may be there already.
    }

    public SystemBase GetOrCreateSystem(Type system) => systemBases.Find(s => s.GetType() == system) ?? CreateSystemInternal(system);

    /// <returns>Null for a type that is no system or has no such constructor.</returns>
    public SystemBase CreateSystemInternal(Type system, params object[] arguments)
    {
        if (!typeof(SystemBase).IsAssignableFrom(system)) return null;
        object made;
        try { made = Activator.CreateInstance(system, arguments); }
        catch (MissingMethodException) { return null; }
        catch (TargetInvocationException e) { throw e.InnerException; }
        return AddSystem((SystemBase)made);
    }

    public SystemBase AddSystem(SystemBase system)
    {
        systemBases.Add(system);
        SortSystemsByDependency();
        system.OnEnable();
        return system;
    }

    public void RemoveSystem(SystemBase system)
    {
        if (system is null) return;
        Jobs.CompleteAll();
        system.OnDisable();
        system.OnDestroy();
        systemBases.Remove(system);
    }

    public void SortSystemsByDependency()
    {
        var followers = new Dictionary<Type, List<Type>>();
        var waitsFor = new Dictionary<Type, int>();
        foreach (SystemBase system in systemBases) (followers[system.GetType()], waitsFor[system.GetType()]) = (new(), 0);
        void Order(Type first, Type then)
        {
            if (!followers.ContainsKey(first) || !followers.ContainsKey(then)) return;
            followers[first].Add(then);
            waitsFor[then]++;
        }
        foreach (Type type in followers.Keys)
        {
            if (type.GetCustomAttribute<RunAfterAttribute>() is { } after) Order(after.Dependency, type);
            foreach (RunBeforeAttribute before in type.GetCustomAttributes<RunBeforeAttribute>()) Order(type, before.Target);
        }

        var sorted = new List<SystemBase>();
        var free = new Queue<Type>(followers.Keys.Where(t => waitsFor[t] == 0));
        while (free.TryDequeue(out Type type))
        {
            sorted.Add(systemBases.Find(s => s.GetType() == type));
            foreach (Type next in followers[type])
                if (--waitsFor[next] == 0) free.Enqueue(next);
        }
        if (sorted.Count == systemBases.Count) systemBases = sorted;
        else Log.Error("Circular dependency detected in system group!");
    }

    public override void LateUpdate()
    {
        Camera camera = Camera.main;
        if (camera == null || camera.orthographic) return;
        LuaArrAccessAPI.HoldTables();
        JobHandle handle = default;
        foreach (SystemBase system in systemBases.ToArray()) handle = system.ScheduleUpdate(handle);
        // Without a barrier the systems have waited for their jobs.
        if (LuaBarrierSystem.Instance == null) LuaArrAccessAPI.ReleaseTables();
    }
}
