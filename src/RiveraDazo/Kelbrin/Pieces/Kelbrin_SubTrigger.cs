namespace RiveraDazo.Kelbrin;

/// <summary>Tells others what enters or touches the collider on its object.</summary>
public class Kelbrin_SubTrigger : KelbrinLevel_Base
{
    [NotStored] public BoundEvent<Collider2D> onTriggerEnter = new();
    [NotStored] public BoundEvent<Collision2D> onCollisionEnter = new();

    public override void OnTriggerEnter2D(Collider2D other) => onTriggerEnter.Invoke(other);
    public override void OnCollisionEnter2D(Collision2D collision) => onCollisionEnter.Invoke(collision);
}
