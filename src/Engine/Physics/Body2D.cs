namespace Engine;

/// <summary>Gives the colliders on its object and below a common flat body, moved by forces or by code.</summary>
public sealed partial class Body2D : Component, IBody
{
    public BodyKind kind { get; set; }
    bool IBody.touches => true;
    bool IBody.isFound => true;
    bool IBody.isDynamic => true;
    void IBody.ShapesChanged() { }
    System.Collections.Generic.List<ColliderEntry> IBody.carried { get; } = new();

    public override void OnEnable() => Physics2D.world.FindBodies(gameObject);
    public override void OnDisable() => Physics2D.world.FindBodies(gameObject);
}
