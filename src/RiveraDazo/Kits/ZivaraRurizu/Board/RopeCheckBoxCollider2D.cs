namespace RiveraDazo.Kits.ZivaraRurizu;

/// <summary>Stands for a piece of a rope, seen from the front.</summary>
public class RopeCheckBoxCollider2D : Component
{
    [Stored] BoxCollider2D _bc2D;
    [Stored] Rope _hostRope;

    public BoxCollider2D bc2D => _bc2D;
    public Rope hostRope { get => _hostRope; set => _hostRope = value; }
}
