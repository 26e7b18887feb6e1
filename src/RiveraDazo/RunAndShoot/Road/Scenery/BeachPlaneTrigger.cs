namespace RunAndShootEnter;

/// <summary>Marks a beach and does nothing.</summary>
public class BeachPlaneTrigger : Component
{
    public bool isCollision;
}
