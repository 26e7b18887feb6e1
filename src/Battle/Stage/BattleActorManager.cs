using Ostrel.UI;

namespace Ostrel.Battle;

/// <summary>The twelve places of the stage.</summary>
[ScriptSlots]
public class BattleActorManager : BattleComponent
{
    /// <summary>By position, as the stage and the actors on it need.</summary>
    public Dictionary<int, BattleActorNode> nodes = new();
    [NotStored] public int renderOrderBase;

    /// <summary>As authored: the lower side, then the upper one. May have gaps.</summary>
    public List<BattleActorNode> nodeList = new();
    public PrefabAssets backgrounds;

    /// <summary>The middle of the stage.</summary>
    public Transform center;

    /// <summary>What a card that jumps out must not leave. Scripts may widen it.</summary>
    [NotStored] public Bounds sceneBounds;
    [NotStored] public List<BattleActorNode> upNodes;
    [NotStored] public List<BattleActorNode> downNodes;
    [NotStored] public BattleLayoutDescriptor descriptor;

    public override void Awake()
    {
        base.Awake();
        descriptor = GetComponent<BattleLayoutDescriptor>();
        downNodes = nodeList.Take(6).ToList();
        upNodes = nodeList.Skip(6).Take(6).ToList();
        for (int i = 0; i < nodeList.Count; i++)
        {
            if (nodeList[i] == null) continue;
            nodes[i] = nodeList[i];
            nodeList[i].Position = i;
        }
    }

    public override void Start() => renderOrderBase = 0;

    public BattleActorNode GetBattleActionNode(int pos) => nodes.GetValueOrDefault(pos);

    /// <param name="layout">Which positions have an actor.</param>
    public void RemapNodePosition(bool[] layout) { if (descriptor != null) descriptor.Map(nodeList, layout, nodes); }

    public override void InitializeAfterLoad()
    {
        sceneBounds = new Bounds(transform.position, Vector3.zero);
        foreach (BattleActorNode node in nodeList)
        {
            if (node == null) continue;
            if (node.gameObject.TryGetComponent(out SoundSource sound)) sound.group = BattleAudio.battle;
            node.InitAnimatior();
            if (hub == null || hub.player == null) continue;
            if (hub.player.cameraGroupController != null) hub.player.cameraGroupController.Add(node);
            else Log.Error("BattlePlayer.cameraGroupController is missing: the camera does not frame " + node.name, hub.player);
        }
    }

    public override void Clear()
    {
        foreach (BattleActorNode node in nodes.Values) node.Clear();
        renderOrderBase = 0;
    }

    /// <summary>Those who have won stop cheering, and those who have fallen stand again.</summary>
    public override void Reset()
    {
        foreach (BattleActorNode node in nodes.Values)
        {
            if (node == null || node.card == null) continue;
            node.card.gameObject.SetActive(true);
            node.InitAnimatior();
        }
    }

    public override void NotifyDead(Role role) { if (role.node != null) role.node.NotifyDead(); }
    public override void NotifyRevive(Role role) { if (role is not null && role.node != null) role.node.NotifyRevive(); }

    public override void NotifyBattleEnd()
    {
        foreach (BattleActorNode node in nodeList)
            if (node != null) node.AttackTrigger("ShowTrigger", true, "Show");
    }

    public void ResolveCardSortingOrder()
    {
        foreach (BattleActorNode node in nodeList.Where(n => n != null).OrderBy(n => n.order)) node.AutoAssignRenderOrder();
    }

    /// <summary>For scripts: hands out windows of drawing orders, one after another.</summary>
    public int AssignRenderOrder(int window) => renderOrderBase += window;

    public BattleActorNode GetNodeAtPosition(Vector2 pos) => nodeList.Find(n => n != null && n.Intersect(pos));
    public BattleActorNode GetNodeAtGameObject(GameObject obj) => nodeList.Find(n => n != null && n.nodeGameObject == obj);

    /// <summary>All places of the node's side, or null for a node that is on none.</summary>
    public List<BattleActorNode> GetFriendNodes(BattleActorNode node) => node.Position < 0 ? null : node.Position > 5 ? upNodes : downNodes;
    public List<BattleActorNode> GetEnemyNodes(BattleActorNode node) => node.Position < 0 ? null : node.Position > 5 ? downNodes : upNodes;

    public GameObject GetBackground(string name)
    {
        Log.Error("BattleActorManager.GetBackground() function is abandoned！");
        return null;
    }
}
