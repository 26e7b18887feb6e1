/*
 * A piece on the board: it registers with the running game while enabled, finds the next piece
 * along a ray and records each beam as a Link. CheckLink on the sending node calls OnLinked on the
 * node that is hit, and an override there can send further beams in turn. The game runs
 * PreUpdateInternal on the nodes, empties the list of beams, then runs UpdateInternal and
 * LateUpdateInternal, so marks of one frame are cleared in the first pass and read in the last.
 */
namespace RiveraDazo.LasterOverload;

/// <summary>A thing on the board that beams can reach.</summary>
public class BaseNode : Component
{
    public Vector2Int Index;

    /// <summary>Where beams end and begin. Without any it is the middle.</summary>
    public Transform[] linkPoints = [];

    // A ray begins inside its own collider, so the second hit is the next thing.
    readonly RayHit2D[] hitInfoes = new RayHit2D[2];
    Rotation initRotation;
    Vector3 initPosition, initScale;
    bool firstInit = true;

    public override void OnEnable()
    {
        if (LasterOverloadGame.Game == null)
        {
            Log.Error("必须先创建Game!");
            Destroy(gameObject);
            return;
        }
        LasterOverloadGame.Game.AddNode(this);
        // The pose is taken at the first enable alone: a node that is switched off and on after a
        // turn still resets to where the level put it.
        if (!firstInit) return;
        firstInit = false;
        (initRotation, initPosition, initScale) = (transform.localRotation, transform.localPosition, transform.localScale);
    }

    public override void OnDisable() { if (LasterOverloadGame.Game != null) LasterOverloadGame.Game.RemoveNode(this); }

    public virtual Vector3 GetNearestLinkPoint(Vector3 point)
    {
        Vector3 nearest = transform.position;
        float least = float.PositiveInfinity;
        foreach (Transform one in linkPoints) Nearer(one.position, point, ref nearest, ref least);
        return nearest;
    }

    protected static void Nearer(Vector3 candidate, Vector3 point, ref Vector3 nearest, ref float least)
    {
        // Squared lengths rank points as real ones do, without a root. Of two equally near points
        // the earlier one stays.
        float distance = (candidate - point).sqrMagnitude;
        if (distance < least) (nearest, least) = (candidate, distance);
    }

    /// <summary>Sends a beam to the next node in a direction, and returns that node.</summary>
    public BaseNode CheckLink(Direction dir, List<Link> linkers, float factor, ref GameData gameData)
    {
        int count = Physics2D.RaycastAll(transform.position, DirectionUtil.GetCoord(dir), hitInfoes);
        for (int i = 0; i < count; i++)
        {
            Transform hit = hitInfoes[i].transform;
            // A hit under another parent does not count as a neighbour.
            if (hit == transform || hit.parent != transform.parent) continue;
            BaseNode node = hit.GetComponent<BaseNode>();
            if (node != null) node.OnLinked(dir, linkers, this, factor, ref gameData);
            // A sibling that is no BaseNode gives null: it blocks the beam, and nothing behind it
            // is asked.
            return node;
        }
        return null;
    }

    public virtual void OnSelect(ref GameData gameData) { }
    public virtual void PreUpdateInternal(ref GameData gameData) { }
    public virtual void UpdateInternal(ref GameData gameData) { }
    public virtual void LateUpdateInternal(ref GameData gameData) { }

    /// <summary>A beam from another node arrives.</summary>
    public virtual Link OnLinked(Direction linkDir, List<Link> linkers, BaseNode node, float factor, ref GameData gameData)
    {
        // Each end is chosen by the other node's middle, so the link runs between the sides that
        // face each other.
        var link = new Link
        {
            from = node.GetNearestLinkPoint(transform.position),
            to = GetNearestLinkPoint(node.transform.position),
            factor = factor,
            fromNode = node,
            toNode = this,
        };
        linkers.Add(link);
        return link;
    }

    public virtual void OnGameReset(ref GameData gameData)
    {
        transform.SetLocalPose(initPosition, initRotation);
        transform.localScale = initScale;
    }
}
