namespace Engine;

/// <summary>Nodes that lead the <see cref="NavigationAgent"/> of their object.</summary>
public abstract class TreeMovement : TreeNode
{
    public TreeVariable<float> speed = new() { own = 3.5f };

    /// <summary>Degrees a second.</summary>
    public TreeVariable<float> angularSpeed = new() { own = 120 };

    /// <summary>So near to its destination it has arrived.</summary>
    public TreeVariable<float> arriveDistance = new() { own = 0.2f };
    public bool stopAtEnd = true;

    protected NavigationAgent agent { get; private set; }

    public override void OnStart()
    {
        agent = GetComponent<NavigationAgent>();
        (agent.speed, agent.angularSpeed, agent.isStopped) = (speed.value, angularSpeed.value, false);
    }

    /// <summary>Returns whether a path was found.</summary>
    protected bool SetDestination(Vector3 place) => agent.SetDestination(place);

    protected bool HasArrived()
    {
        if (agent.hasPath) return agent.remainingDistance <= arriveDistance.value;
        // Without a path it may also stand where none leads on.
        Vector3 left = agent.destination - transform.position;
        return new Vector2(left.x, left.z).magnitude <= MathF.Max(arriveDistance.value, agent.stoppingDistance) + 0.01f;
    }

    public override void OnEnd()
    {
        if (stopAtEnd && agent != null) agent.isStopped = true;
    }
}
