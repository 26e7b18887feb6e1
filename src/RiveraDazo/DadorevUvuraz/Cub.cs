namespace DadorevUvurazEnter;

/// <summary>A cub that is free: it grows with joy on its way.</summary>
public class Cub : Component
{
    public override void Start() => transform.PunchScale(Vector3.one * 0.5f, 0.6f, 4);
}
