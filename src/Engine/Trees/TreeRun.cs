namespace Engine;

/// <summary>Switches on the object's tree of another group, and ends as that one does. Without such a tree it fails.</summary>
public sealed class TreeRun : TreeNode
{
    public int group;

    BehaviourTree other;

    public override void OnStart()
    {
        other = gameObject.GetComponents<BehaviourTree>().FirstOrDefault(t => t.group == group && t != tree);
        if (other != null) other.enabled = true;
    }

    public override TreeStatus OnUpdate() => other == null || other.status == TreeStatus.Ready ? TreeStatus.Failed : other.status;

    public override void OnEnd()
    {
        if (other != null) other.enabled = false;
    }
}
