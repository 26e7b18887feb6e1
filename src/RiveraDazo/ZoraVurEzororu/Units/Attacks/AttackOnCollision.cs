namespace ZoraVurEzororu;

/// <summary>Tells whom something that flies or rolls has touched.</summary>
public class AttackOnCollision : Component
{
    [NotStored] public bool isOpen;
    [NotStored] public Action<Collision2D> OnOnCollision;

    /// <summary>Kept: nothing reads it.</summary>
    [NotStored] public float ATK;

    public override void OnCollisionEnter2D(Collision2D touch)
    {
        if (isOpen) OnOnCollision?.Invoke(touch);
    }
}
