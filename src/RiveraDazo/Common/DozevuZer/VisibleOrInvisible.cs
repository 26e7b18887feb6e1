namespace vusk.DozevuZer;

/// <summary>Knows whether any camera shows the object.</summary>
public class VisibleOrInvisible : Component
{
    public bool isVisible;

    public override void OnBecameVisible() => isVisible = true;
    public override void OnBecameInvisible() => isVisible = false;
}
