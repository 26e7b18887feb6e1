namespace Engine;

/// <summary>Its child again and again, at most once a frame. It succeeds afterwards.</summary>
public sealed class TreeRepeat : TreeNode
{
    /// <summary>0 for without end.</summary>
    public int times;

    /// <summary>An end of the child that ends the repeating too.</summary>
    public TreeStatus until;

    int done;

    protected internal override int mostChildren => 1;

    public override void OnStart() => done = 0;

    public override TreeStatus OnUpdate()
    {
        TreeStatus reached = children.Count > 0 ? Step(children[0]) : TreeStatus.Succeeded;
        if (reached is not (TreeStatus.Succeeded or TreeStatus.Failed)) return TreeStatus.Running;
        done++;
        return reached == until || done == times ? TreeStatus.Succeeded : TreeStatus.Running;
    }
}
