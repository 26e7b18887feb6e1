namespace RiveraDazo.ZadeDud;

/// <summary>Keeps an effect on something that moves. When that is gone, the effect stays where it is.</summary>
[ClassOrder(60)]
public class EffectFollow : Component
{
    Transform target;
    Vector3 offset;

    public void SetTarget(Transform target, Vector3 offset = default) => (this.target, this.offset) = (target, offset);

    public override void Update() { if (target != null) transform.position = target.position + offset; }
}
