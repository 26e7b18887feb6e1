namespace Engine;

/// <summary>A named place in a scene that holds components.</summary>
public sealed partial class GameObject : EngineObject
{
    internal readonly List<Component> parts = new(4);
    internal Transform _transform;
    internal Scene home;
    internal bool activeHere = true, activeTree, dying;
    int _layer;
    string _tag = Tags.Untagged;

    public GameObject() : this("New Object") { }

    public GameObject(string name, params Type[] components)
    {
        MainThread.Check();
        this.name = name;
        Attach(Array.IndexOf(components, typeof(Rectangle)) >= 0 ? new Rectangle() : new Transform());
        Scenes.Enter(this);
        activeTree = true;
        foreach (Type type in components)
            if (type != typeof(Rectangle) && type != typeof(Transform)) AddComponent(type);
    }

    /// <summary>A bare object outside every scene, for readers and copies: nothing in it wakes until it is placed.</summary>
    internal GameObject(string name, Transform transform)
    {
        this.name = name;
        Attach(transform);
    }

    void Attach(Transform transform)
    {
        _transform = transform;
        transform.holder = this;
        parts.Add(transform);
    }

    /// <summary>Lets go of everything in a destroyed tree.</summary>
    internal void Empty()
    {
        parts.RemoveRange(1, parts.Count - 1);
        if (_transform.children is not { } below) return;
        foreach (Transform child in below) child.holder.Empty();
        below.Clear();
    }

    public Transform transform => _transform;
    public GameObject gameObject => this;

    /// <summary>The scene it stands in, or null for a template.</summary>
    public Scene scene => _transform.root.holder.home;

    /// <summary>A loaded template: an inactive tree outside every scene, to read, change and copy.</summary>
    public bool isTemplate => scene is null;

    public bool activeSelf => activeHere;
    public bool activeInHierarchy => activeTree && !destroyed;

    /// <summary>Told when an object gets another layer, so that nobody must look at all of them.</summary>
    internal static Action<GameObject> layerChanged;

    public int layer
    {
        get => _layer;
        set
        {
            if (value is < 0 or > 31) throw new ArgumentOutOfRangeException(nameof(value), value, "Layers have the numbers 0 to 31");
            if (_layer == value) return;
            _layer = value;
            layerChanged?.Invoke(this);
        }
    }

    public string tag
    {
        get => _tag;
        set => _tag = Tags.Checked(value, this);
    }

    internal void CopyTag(GameObject other) => _tag = other._tag;

    public bool CompareTag(string other) => _tag == other;

    public void SetActive(bool active)
    {
        MainThread.Check();
        if (destroyed || activeHere == active || !PlayScope.MaySwitch(this, activeHere)) return;
        activeHere = active;
        Life.RefreshTree(_transform);
    }

    public T AddComponent<T>() where T : Component => (T)AddComponent(typeof(T));

    /// <summary>Adds a component; its <c>Awake</c> and <c>OnEnable</c> run before this returns, when the object is active.</summary>
    public Component AddComponent(Type type)
    {
        MainThread.Check();
        if (destroyed) throw new InvalidOperationException("A component cannot be added to a destroyed object");
        Component added = AddBare(type, out int first);
        if (activeTree)
            for (int i = first; i < parts.Count; i++) Life.Refresh(parts[i]);
        return added;
    }

    /// <summary>Adds a component and those it needs, without waking them.</summary>
    internal Component AddBare(Type type, out int first)
    {
        first = parts.Count;
        ClassInfo info = ClassInfo.Of(type);
        if (typeof(Transform).IsAssignableFrom(type))
        {
            if (!type.IsInstanceOfType(_transform)) _transform.ReplaceWith((Transform)info.Make());
            return _transform;
        }
        foreach (Type needed in info.requires)
            if (GetComponent(needed) is null) AddBare(needed, out _);
        Component part = info.Make();
        part.holder = this;
        if (info.hostService) owner = null;
        parts.Add(part);
        return part;
    }

    public Component GetComponent(Type type)
    {
        foreach (Component part in parts)
            if (type.IsInstanceOfType(part) && !part.destroyed) return part;
        return null;
    }

    public T GetComponent<T>() where T : class
    {
        List<Component> all = parts;
        for (int i = 0; i < all.Count; i++)
            if (all[i] is T found && !all[i].destroyed) return found;
        return null;
    }

    public bool TryGetComponent<T>(out T found) where T : class => (found = GetComponent<T>()) is not null;

    public T[] GetComponents<T>() where T : class
    {
        var found = new List<T>();
        GetComponents(found);
        return found.ToArray();
    }

    /// <summary>Fills the list anew.</summary>
    public void GetComponents<T>(List<T> into) where T : class
    {
        into.Clear();
        Search.Here(this, into);
    }

    // The same by type, for scripts.
    static Component[] Of(Component[] all, Type type) => Array.FindAll(all, type.IsInstanceOfType);
    public Component[] GetComponents(Type type) => Of(GetComponents<Component>(), type);
    public Component GetComponentInChildren(Type type, bool inactiveToo = false) => GetComponentsInChildren(type, inactiveToo).FirstOrDefault();
    public Component[] GetComponentsInChildren(Type type, bool inactiveToo = false) => Of(GetComponentsInChildren<Component>(inactiveToo), type);
    public Component GetComponentInParent(Type type, bool inactiveToo = false) => GetComponentsInParent(type, inactiveToo).FirstOrDefault();
    public Component[] GetComponentsInParent(Type type, bool inactiveToo = false) => Of(GetComponentsInParent<Component>(inactiveToo), type);

    public T GetComponentInChildren<T>(bool inactiveToo = false) where T : class => Search.Below<T>(this, inactiveToo);

    public T[] GetComponentsInChildren<T>(bool inactiveToo = false) where T : class
    {
        var found = new List<T>();
        Search.Below(this, inactiveToo, found);
        return found.ToArray();
    }

    public void GetComponentsInChildren<T>(bool inactiveToo, List<T> into) where T : class
    {
        into.Clear();
        Search.Below(this, inactiveToo, into);
    }

    public T GetComponentInParent<T>(bool inactiveToo = false) where T : class
    {
        for (GameObject o = this; o is not null; o = o._transform.parent?.holder)
            if ((inactiveToo || o.activeInHierarchy) && o.GetComponent<T>() is { } found) return found;
        return null;
    }

    public T[] GetComponentsInParent<T>(bool inactiveToo = false) where T : class
    {
        var found = new List<T>();
        for (GameObject o = this; o is not null; o = o._transform.parent?.holder)
            if (inactiveToo || o.activeInHierarchy) Search.Here(o, found);
        return found.ToArray();
    }

    /// <summary>By name; "/A" looks at root objects only, "A/B" walks down from any object called A.</summary>
    public static GameObject Find(string name) => Search.ByName(name);
    public static GameObject FindWithTag(string tag) => Search.ByTag(tag);
    public static GameObject[] FindAllWithTag(string tag) => Search.AllByTag(tag);

    public void Call(string method, object argument = null, bool required = true) => CallByName.Here(this, method, argument, required);
    public void CallBelow(string method, object argument = null, bool required = true) => CallByName.Below(this, method, argument, required);
    public void CallUpwards(string method, object argument = null, bool required = true) => CallByName.Upwards(this, method, argument, required);
}
