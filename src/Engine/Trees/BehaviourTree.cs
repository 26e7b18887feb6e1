namespace Engine;

/// <summary>
/// Plays a tree of decisions for its object. Switched on, it begins at the root and takes one step a frame until the root is done. An object
/// may have several; a group number tells them apart.
/// </summary>
public sealed class BehaviourTree : Component
{
    public TreePlan plan;
    public int group;

    readonly Dictionary<string, object> variables = new();
    TreeNode _root;
    bool isAwake;

    /// <summary>Ready while it is switched off, then what its root says.</summary>
    public TreeStatus status { get; private set; }

    // Code sets fields and variables before the tree is switched on for the first time.
    TreeNode root
    {
        get
        {
            if (_root is not null || plan == null) return _root;
            foreach ((string name, object value) in plan.variables) variables.TryAdd(name, value);
            return _root = plan.root.CopyFor(this);
        }
    }

    /// <summary>The first node of a class, in the order of the file; null without one. Its fields may be written.</summary>
    public T Find<T>() where T : TreeNode => root?.All().OfType<T>().FirstOrDefault();

    public bool HasVariable(string name) => plan != null && plan.variables.ContainsKey(name);

    /// <exception cref="ArgumentException">The file names no such variable, or one of another kind.</exception>
    public T GetVariable<T>(string name)
    {
        object value = Known(name) ? variables.GetValueOrDefault(name, plan.variables[name]) : null;
        return value is T fitting ? fitting : value is null && !typeof(T).IsValueType ? default : throw OfKind(name, typeof(T));
    }

    /// <exception cref="ArgumentException">The file names no such variable, or one of another kind.</exception>
    public void SetVariable<T>(string name, T value)
    {
        if (Known(name) && (plan.variables[name] is null ? typeof(T).IsValueType : plan.variables[name] is not T)) throw OfKind(name, typeof(T));
        variables[name] = value;
    }

    bool Known(string name) => HasVariable(name) ? true : throw new ArgumentException((plan == null ? "A tree without a plan" : plan.name) + " has no variable '" + name + "'"
        + (plan == null ? "" : "; there are: " + string.Join(", ", plan.variables.Keys)));

    ArgumentException OfKind(string name, Type wanted) => new(plan.name + ": the variable '" + name + "' is no " + wanted.Name + "; its first value says what it is: object, 3 or 4.5");

    /// <summary>Switches all trees off.</summary>
    public static void StopAll()
    {
        foreach (BehaviourTree tree in FindObjects<BehaviourTree>()) tree.enabled = false;
    }

    public override void OnEnable()
    {
        if (root is null) return;
        if (!isAwake)
            foreach (TreeNode node in root.All()) node.OnAwake();
        isAwake = true;
        status = TreeStatus.Running;
    }

    public override void Update()
    {
        if (status != TreeStatus.Running) return;
        TreeStatus reached = root.Step();
        // Not when a node has switched it off.
        if (status == TreeStatus.Running) status = reached;
    }

    public override void OnDisable()
    {
        status = TreeStatus.Ready;
        _root?.Stop();
    }

    public override void OnDestroy()
    {
        if (_root is null) return;
        foreach (TreeNode node in _root.All()) node.OnReset();
    }
}
