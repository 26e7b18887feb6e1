namespace vuskPimzoZadiEnter;

/// <summary>Stands upright on something that turns.</summary>
public class DontRotate : Component
{
    public override void LateUpdate() => transform.rotation = Rotation.identity;
}
