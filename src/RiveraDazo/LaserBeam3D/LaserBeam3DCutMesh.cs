namespace LaserBeam3D;

/// <summary>A piece of a cut. It glows for a moment and goes back to its pool.</summary>
public class LaserBeam3DCutMesh : Component
{
    const float Life = 0.05f;

    public override void OnEnable() => CallLater(nameof(Push), Life);

    public void Push() => LaserBeam3DPoolManager.Ins.PushObj(gameObject);
}
