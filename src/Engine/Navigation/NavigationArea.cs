namespace Engine;

/// <summary>Gives the ground inside a box an area, from the next build on: 0 walkable, 1 not walkable, 2 jump, or a game's own up to 31.</summary>
public sealed class NavigationArea : Component
{
    public Vector3 center, size = Vector3.one;
    public int area = 1;

    public override void OnEnable() => Navigation.areas.Add(this);
    public override void OnDisable() => Navigation.areas.Remove(this);
}
