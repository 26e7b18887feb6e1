namespace DrawPunchEnter;

/// <summary>Something in the ring that the player sets off, and that hurts his opponents alone.</summary>
public abstract class ITrap : Component
{
    public int Damage = 2000;

    public abstract void TrapStart();
    public virtual void TrapEnd() { }

    /// <summary>Whoever stands there is hit when it starts now.</summary>
    public abstract bool Reaches(Vector3 place);

    /// <param name="from">Towards here whoever was hit is pushed; zero is up.</param>
    protected void Hit(Collision collision, Vector3 from, float strength)
    {
        GameObject hit = collision.gameObject;
        if (hit.tag == "CanBeGrabbed" && hit.layer == Layers.Number(PlayerItemView.ENEMY_LAYER)) Send.SendMsg(SendType.PlayerTrapATK, hit, from, Damage, strength);
    }
}
