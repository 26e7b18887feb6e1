namespace Engine;

/// <summary>Gives the colliders on its object and below a common body, moved by forces or by code.</summary>
public sealed partial class Body : Component, IBody
{
    bool IBody.touches => true;
    bool IBody.isFound => true;
    bool IBody.isDynamic => true;
    void IBody.ShapesChanged() { }

    public override void OnEnable() => Physics.world.FindBodies(gameObject);
    public override void OnDisable() => Physics.world.FindBodies(gameObject);
}
