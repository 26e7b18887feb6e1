namespace Engine;

/// <summary>Walks to an object, also when that moves. It fails without one, and where no way leads there.</summary>
public sealed class TreeWalk : TreeMovement
{
    public TreeVariable<GameObject> target = new();

    public override TreeStatus OnUpdate()
    {
        GameObject there = target.value;
        if (there == null || !SetDestination(there.transform.position)) return TreeStatus.Failed;
        return HasArrived() ? TreeStatus.Succeeded : agent.hasPath ? TreeStatus.Running : TreeStatus.Failed;
    }
}
