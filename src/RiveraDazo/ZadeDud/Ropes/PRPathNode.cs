using RiveraDazo.ZadeDud.Vorrik;

namespace RiveraDazo.ZadeDud;

/// <summary>A point on which fish swim.</summary>
public class PRPathNode : VorqMono
{
    const string Way = "Rainbow", Pickup = "Skill";

    // What follows is kept for the tools: no search reads it.
    public bool canPass;
    [NotStored] public UDictionary<MoveDir, Vector2> dirDic = new() { [MoveDir.UP] = new(0, 1), [MoveDir.LEFT] = new(-1, 0), [MoveDir.DOWN] = new(0, -1), [MoveDir.RIGHT] = new(1, 0) };

    public Vector2 Pos => transform.position;

    public bool CanPass() => canPass;
    public void UpdatePathState() { }

    /// <summary>The first free point that a ray meets.</summary>
    public bool FindNextNode(out PRPathNode node, out MoveDir dir)
    {
        foreach ((MoveDir way, Vector2 ahead) in dirDic)
        {
            RayHit2D hit = Physics2D.Raycast(transform.position, ahead, layers: Utilities.LayerUtils.GetDetectPathLayerMask());
            if (!hit || hit.collider.tag != Way || hit.collider.tag == Pickup || !hit.collider.TryGetComponent(out node) || !node.canPass) continue;
            dir = way;
            return true;
        }
        (node, dir) = (null, MoveDir.NONE);
        return false;
    }
}
