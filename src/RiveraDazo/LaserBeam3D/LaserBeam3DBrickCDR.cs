/*
 * Stones that touch this, and people where IsMoveL12 is set, become children of its transform and
 * so move with it; on leaving they go to the manager's transform, whatever their parent was
 * before.
 */
namespace LaserBeam3D;

/// <summary>What lies on it rides along.</summary>
public class LaserBeam3DBrickCDR : Component
{
    static readonly int stones = Layers.Number("L13"), people = Layers.Number("L12");

    public bool IsNonFollow;

    /// <summary>People ride too.</summary>
    public bool IsMoveL12;

    public override void OnCollisionEnter2D(Collision2D collision)
    {
        if (Takes(collision)) collision.transform.SetParent(transform);
    }

    public override void OnCollisionExit2D(Collision2D collision)
    {
        if (Takes(collision)) collision.transform.SetParent(LaserBeam3DGameManager.Ins.transform);
    }

    bool Takes(Collision2D collision)
    {
        // The collider's own layer decides, though it is collision.transform that changes parent.
        int layer = collision.collider.gameObject.layer;
        return !IsNonFollow && (layer == stones || (IsMoveL12 && layer == people));
    }
}
