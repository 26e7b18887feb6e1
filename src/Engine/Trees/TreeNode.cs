namespace Engine;

/// <summary>
/// A node of a behaviour tree. Games derive their own actions and conditions; their public fields are written in the tree's file. An update that
/// is not written succeeds.
/// </summary>
[Serializable]
public abstract class TreeNode
{
    [NotStored] internal List<TreeNode> children = new();

    public BehaviourTree tree { get; private set; }
    public GameObject gameObject => tree.gameObject;
    public Transform transform => tree.transform;

    /// <summary>Running between its start and its end.</summary>
    public TreeStatus status { get; private set; }

    /// <summary>How many nodes it may hold.</summary>
    protected internal virtual int mostChildren => 0;

    /// <summary>Once, before its tree takes the first step.</summary>
    public virtual void OnAwake() { }

    /// <summary>Each time when it begins.</summary>
    public virtual void OnStart() { }

    /// <summary>Each frame from its start on, until it says something else than Running.</summary>
    public virtual TreeStatus OnUpdate() => TreeStatus.Succeeded;

    /// <summary>It is done, or its tree was switched off meanwhile.</summary>
    public virtual void OnEnd() { }

    /// <summary>Its object goes: it lets go of what it holds.</summary>
    public virtual void OnReset() { }

    protected T GetComponent<T>() where T : class => tree.GetComponent<T>();

    /// <summary>Begins it, or goes on with it.</summary>
    protected static TreeStatus Step(TreeNode node)
    {
        if (node.status != TreeStatus.Running)
        {
            node.status = TreeStatus.Running;
            node.OnStart();
        }
        // What a node does may switch its own tree off.
        if (node.status != TreeStatus.Running) return node.status;
        TreeStatus reached = node.OnUpdate();
        if (node.status != TreeStatus.Running || reached == TreeStatus.Running) return node.status;
        node.status = reached;
        node.OnEnd();
        return reached;
    }

    internal TreeStatus Step() => Step(this);

    internal void Stop()
    {
        foreach (TreeNode child in children) child.Stop();
        bool wasRunning = status == TreeStatus.Running;
        status = TreeStatus.Ready;
        if (wasRunning) OnEnd();
    }

    /// <summary>Itself, then all below it, in the order of the file.</summary>
    internal IEnumerable<TreeNode> All() => children.SelectMany(static child => child.All()).Prepend(this);

    internal TreeNode CopyFor(BehaviourTree tree)
    {
        var copy = (TreeNode)Copier.CopyValue(this);
        copy.tree = tree;
        foreach (StoredField field in StoredType.Of(GetType()).fields)
            if (field.Get(copy) is ITreeVariable variable) variable.Join(tree);
        copy.children = children.ConvertAll(child => child.CopyFor(tree));
        return copy;
    }
}
