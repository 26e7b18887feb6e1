/*
 * Keeps one BuffFxController per actor node and passes added and removed buffs on to it. The
 * controller is made at the node's first buff; removing or clearing for a node without one does
 * nothing. Clearing empties the controllers but leaves them in the dictionary for reuse.
 */
namespace Ostrel.Battle;

/// <summary>The effects of lasting buffs.</summary>
[ScriptSlots]
public class BattleFxManager : BattleComponent
{
    readonly Dictionary<BattleActorNode, BuffFxController> buffFx = new();

    public void AddBuffFx(BattleActorNode node, int id, int level, GameObject prefab)
    {
        if (node == null) return;
        if (!buffFx.TryGetValue(node, out BuffFxController controller)) buffFx[node] = controller = new BuffFxController { node = node };
        controller.AddBuff(id, level, prefab);
    }

    public void RemoveBuffFx(BattleActorNode node, int id, int level) { if (Of(node) is { } controller) controller.RemoveBuff(id, level); }
    public void ClearBuffFx(BattleActorNode node) { if (Of(node) is { } controller) controller.Clear(); }

    /// <summary>
    /// A dictionary lookup throws on a null key, so a null node is answered first.
    /// </summary>
    BuffFxController Of(BattleActorNode node) => node == null ? null : buffFx.GetValueOrDefault(node);

    public override void Clear()
    {
        foreach (BuffFxController controller in buffFx.Values) controller.Clear();
    }

    public override void Reset() => Clear();
    public override void NotifyDead(Role role) => ClearBuffFx(role.node);
}
