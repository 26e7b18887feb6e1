namespace RiveraDazo.Kits.Vorrik;

public abstract partial class VorqGame<C>
{
    /// <summary>Managers by the short names of their classes.</summary>
    protected readonly UDictionary<string, IVorqSingleton> mgrDict = new();

    /// <summary>Those that start takes time for, and whether they are ready.</summary>
    readonly UDictionary<IVorqSingleton, bool> initDict = new();

    /// <summary>In the order in which they came.</summary>
    readonly List<string> mgrNameList = new();

    /// <summary>The library's own generic classes go by their plain names, like the games' classes that stand for them.</summary>
    static string KeyOf(Type type) => type.Name.Split('`')[0];

    static void Tell(string text, Type type) { if (DebugMgr) Log.Info(string.Format(text, type.FullName)); }

    void Enter(string key, IVorqSingleton manager)
    {
        if (manager.needAysncInit && manager is IVorqAsync async) initDict[manager] = async.isAsyncInited;
        mgrDict[key] = manager;
        mgrNameList.Add(key);
    }

    /// <summary>Registers a manager that is there; the first of a name stays.</summary>
    public static void AddMgr(Type t, IVorqSingleton obj)
    {
        string key = KeyOf(t);
        if (_Instance.mgrDict.ContainsKey(key))
        {
            Tell("mgr exist : {0}", t);
            return;
        }
        Tell("add mgr : {0}", t);
        _Instance.Enter(key, obj);
    }

    /// <summary>The manager of this class, made on an object of its own when there is none.</summary>
    public static T AddMgr<T>() where T : Component, IVorqSingleton, IVorqAsync
    {
        Type type = Named<C, T>.type;
        string key = KeyOf(type);
        if (_Instance.mgrDict.TryGetValue(key, out IVorqSingleton known))
        {
            Tell("mgr exist : {0}", type);
            return known as T;
        }
        Tell("add mgr : {0}", type);
        var holder = new GameObject(key);
        holder.transform.SetParent(_Instance.transform, false);
        var made = (T)holder.AddComponent(type);
        _Instance.Take(key, made);
        return made;
    }

    void Take(string key, Component manager)
    {
        Enter(key, (IVorqSingleton)manager);
        manager.gameObject.name = string.Format("{0}:{1}", mgrNameList.Count, key);
    }

    public static T AddMgr<T>(T tt) where T : Component, IVorqSingleton, IVorqAsync => Add(tt, KeyOf(typeof(T)), typeof(T).FullName);

    protected static T Add<T>(T tt, string key, string told) where T : Component, IVorqSingleton
    {
        if (_Instance.mgrDict.TryGetValue(key, out IVorqSingleton known))
        {
            Log.Warning("mgr exist : " + told);
            return known as T;
        }
        if (DebugMgr) Log.Info("add mgr : " + told);
        _Instance.Take(key, tt);
        return tt;
    }

    /// <summary>Unregisters a manager and destroys its object.</summary>
    public static bool RemoveMgr<T>() where T : Component, IVorqSingleton, IVorqAsync
    {
        string key = KeyOf(typeof(T));
        if (!_Instance.mgrDict.Remove(key, out IVorqSingleton manager)) return false;
        _Instance.mgrNameList.Remove(key);
        if (manager is Component component && component != null) Destroy(component.gameObject);
        return true;
    }

    /// <summary>The game's manager of this class; one that nobody registered is found below the root.</summary>
    public static T GetMgr<T>() where T : Component, IVorqSingleton
    {
        if (_Instance == null) return null;
        if (_Instance.mgrDict.TryGetValue(KeyOf(typeof(T)), out IVorqSingleton known)) return known as T;
        T found = C.searchesScene ? FindObject<T>(inactiveToo: true) : _Instance.GetComponentInChildren<T>(true);
        if (found != null) AddMgr(typeof(T), found);
        else Miss(typeof(T).FullName);
        return found;
    }

    static void Miss(string name) { if (C.searchesScene && !ApplicationIsQuitting) Log.Error("mgr not exist : " + name); }

    public static Component GetMgrByName(string name)
    {
        Component found = _Instance == null ? null : _Instance.mgrDict.GetValueOrDefault(name) as Component;
        if (found == null) Miss(name);
        return found;
    }

    public static void SetInitBool(IVorqSingleton singleton, bool bo) { if (_Instance.initDict.ContainsKey(singleton)) _Instance.initDict[singleton] = bo; }

    public static bool IsAllAysncInited() => _Instance.initDict.Values.All(done => done);
}
