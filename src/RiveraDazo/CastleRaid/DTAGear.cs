namespace CastleRaid;

/// <summary>A gear that runs up and down in its slot.</summary>
public class DTAGear : Component
{
    public Vector2 Pos;

    /// <summary>The height is the slot's length.</summary>
    public Vector2 Size;
    public GameObject Gear;
    public SpriteRenderer slot;

    public override void Start() => Refresh();

    public void Refresh()
    {
        transform.localPosition = Pos;
        slot.size = new Vector2(slot.size.x, Size.y);
        if (!Gear.TryGetComponent(out PingPangMoveEffect mover)) return;
        if (Size.y == 0) mover.speed = 0;
        (mover.minVector, mover.maxVector) = (new Vector2(0, -Size.y / 2), new Vector2(0, Size.y / 2));
    }
}
