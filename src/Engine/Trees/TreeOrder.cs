namespace Engine;

/// <summary>Nodes that lead through their children in order.</summary>
public abstract class TreeOrder : TreeNode
{
    int at;

    /// <summary>After which end of a child the next one comes. Any other end is its own.</summary>
    protected abstract TreeStatus goesOn { get; }

    protected internal override int mostChildren => int.MaxValue;

    public override void OnStart() => at = 0;

    public override TreeStatus OnUpdate()
    {
        for (; at < children.Count; at++)
            if (Step(children[at]) is var reached && reached != goesOn) return reached;
        return goesOn;
    }
}
