namespace Engine;

/// <summary>A box that nobody walks through while it is enabled, from the next build on.</summary>
public sealed class NavigationObstacle : Component
{
    public Vector3 center, size = Vector3.one;

    public override void OnEnable() => Navigation.obstacles.Add(this);
    public override void OnDisable() => Navigation.obstacles.Remove(this);
}
