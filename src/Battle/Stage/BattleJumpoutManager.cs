using Ostrel.Base;

namespace Ostrel.Battle;

/// <summary>Where cards show that jump out of their places.</summary>
[ScriptSlots]
public class BattleJumpoutManager : BattleComponent
{
    /// <summary>The room of each side, in this object's own space.</summary>
    public Bounds upper, lower;

    /// <summary>Free nodes; the one that came last goes first.</summary>
    [NotStored] public List<GameObject> jumpoutNodeCache = new();

    public override void Awake()
    {
        base.Awake();
        if (!Config.EnableJumpOut) return;
        for (int i = 0; i < transform.childCount; i++) jumpoutNodeCache.Add(transform.GetChild(i).gameObject);
    }

    /// <summary>The room of the node's side, in the world.</summary>
    public Bounds GetJumpBounds(BattleActorNode node)
    {
        Bounds room = node.Position > 5 ? upper : lower;
        Vector3 one = transform.TransformPoint(room.min), other = transform.TransformPoint(room.max);
        return Bounds.MinMax(Vector3.Min(one, other), Vector3.Max(one, other));
    }

    public Transform AllocJumpoutNode()
    {
        if (jumpoutNodeCache.Count > 0)
        {
            GameObject free = jumpoutNodeCache[^1];
            jumpoutNodeCache.RemoveAt(jumpoutNodeCache.Count - 1);
            return free.transform;
        }
        Transform made = new GameObject("JumpNode").transform;
        made.SetParent(transform, false);
        return made;
    }

    public void ReleaseJumpoutNode(Transform jumpoutNode) => jumpoutNodeCache.Add(jumpoutNode.gameObject);
}
