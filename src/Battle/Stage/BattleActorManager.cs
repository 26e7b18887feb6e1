namespace Ostrel.Battle;

/// <summary>The twelve places of the stage.</summary>
[ScriptSlots]
public class BattleActorManager : BattleComponent
{
    public Dictionary<int, BattleActorNode> nodes = new();
    public List<BattleActorNode> nodeList = new();

    /// <summary>The middle of the stage.</summary>
    public Transform center;

    /// <summary>What a card that jumps out must not leave.</summary>
    [NotStored] public Bounds sceneBounds;
    [NotStored] public List<BattleActorNode> upNodes;
    [NotStored] public List<BattleActorNode> downNodes;
    [NotStored] public BattleLayoutDescriptor descriptor;

    public BattleActorNode GetBattleActionNode(int pos) => nodes.GetValueOrDefault(pos);
    public void RemapNodePosition(bool[] layout) { }
    public void ResolveCardSortingOrder() { }
    public BattleActorNode GetNodeAtGameObject(GameObject obj) => null;
    public List<BattleActorNode> GetFriendNodes(BattleActorNode node) => null;
    public List<BattleActorNode> GetEnemyNodes(BattleActorNode node) => null;
}
