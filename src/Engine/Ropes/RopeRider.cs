namespace Engine;

/// <summary>Keeps its object at a point of a rope without turning it.</summary>
public sealed class RopeRider : Component
{
    public RopeBody rope;

    /// <summary>0 is the rope's beginning, 1 its end.</summary>
    public float at = 1;

    public override void OnEnable() => RopesModule.riders.Add(this);
    public override void OnDisable() => RopesModule.riders.Remove(this);

    internal void Follow()
    {
        if (rope != null) transform.position = rope.PointAt(at);
    }
}
