namespace PimzoParkInc;

/// <summary>Scenery that answers a tap.</summary>
public abstract class EnvironmentProp : Component
{
    public Animator animator;

    public abstract void Tap();
}
