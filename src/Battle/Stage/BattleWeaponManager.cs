namespace Ostrel.Battle;

/// <summary>The places of summoned creatures, which are hidden until these are born, and of the two weapons.</summary>
[ScriptSlots]
public class BattleWeaponManager : BattleComponent
{
    const int LeftKey = 13, RightKey = 14;

    public BattleActorNode leftWeapon, rightWeapon;

    /// <summary>0 to 11 by stage position; 13 and 14 are the weapons. Empty from the battle's end to the next load.</summary>
    public Dictionary<int, BattleActorNode> nodes = new();

    /// <summary>May have gaps.</summary>
    public List<BattleActorNode> nodeList = new();

    /// <summary>That of the actors' places.</summary>
    [NotStored] public BattleLayoutDescriptor descriptor;

    /// <summary>As of the last load: a replay still needs it, and so does the next part of a battle.</summary>
    readonly Dictionary<int, BattleActorNode> last = new();

    public override void Awake()
    {
        base.Awake();
        for (int i = 0; i < nodeList.Count; i++)
        {
            if (nodeList[i] == null) continue;
            nodes[i] = nodeList[i];
            nodeList[i].Position = i;
        }
        HideSummoned();
        AddWeapons();
    }

    void AddWeapons()
    {
        (nodes[LeftKey], nodes[RightKey]) = (leftWeapon, rightWeapon);
        last.Clear();
        foreach ((int key, BattleActorNode node) in nodes) last[key] = node;
    }

    void HideSummoned()
    {
        foreach (BattleActorNode node in nodeList)
            if (node != null) node.gameObject.SetActive(false);
    }

    public BattleActorNode GetSummonedNode(int pos) => nodes.GetValueOrDefault(pos);

    public override void InitializeAfterLoad()
    {
        foreach (BattleActorNode node in nodes.Values)
            if (node != null && node.gameObject.TryGetComponent(out SoundSource sound)) sound.group = BattleAudio.battle;
    }

    /// <param name="layout">Which positions have an actor.</param>
    public void RemapNodePosition(bool[] layout)
    {
        if (descriptor == null && hub != null && hub.actorManager != null) descriptor = hub.actorManager.descriptor;
        if (descriptor == null) return;
        descriptor.Map(nodeList, layout, nodes);
        AddWeapons();
    }

    /// <summary>The next part of a battle plays on the same stage, where those who left may have been born.</summary>
    public override void LayoutLoaded()
    {
        foreach ((int key, BattleActorNode node) in last) nodes.TryAdd(key, node);
        foreach (BattleActorNode node in nodeList)
            if (node != null && node.role is null) node.gameObject.SetActive(false);
    }

    public override void NotifyBattleEnd() => nodes.Clear();

    // Nobody stands here before he is born again, in a replay or in the next battle on this stage.
    public override void Clear() => HideSummoned();
    public override void Reset() => HideSummoned();

    /// <param name="pos">Of the one who summons.</param>
    /// <param name="res">The movement with which the creature appears.</param>
    public void WeaponBorn(int pos, string res)
    {
        if (!last.TryGetValue(pos, out BattleActorNode node) || node == null || node.card == null) return;
        node.gameObject.SetActive(true);
        node.card.gameObject.SetActive(true);
        if (node.card.animator == null) return;
        node.card.animator.SetInt("Skill", 3);
        node.card.animator.SetTrigger(res ?? "");
    }
}
