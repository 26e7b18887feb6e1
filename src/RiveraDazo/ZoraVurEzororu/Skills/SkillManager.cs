namespace ZoraVurEzororu;

/// <summary>The powers that the player owns.</summary>
public class SkillManager : GandryMonoSingleton<SkillManager>
{
    [NotStored] public List<Skill> SkillDatas = new();

    /// <summary>Those that strike again and again, and their clocks.</summary>
    [NotStored] public List<Skill> currentHaveSceneSkillList = new();
    [NotStored] public List<float> currentHaveSceneSkillListTriggerInter = new();

    /// <summary>The places of cards.</summary>
    [NotStored] public List<BoxArea> consumingSkillTableList = new();

    /// <summary>Those whose effect stays.</summary>
    [NotStored] public List<Skill> currentHaveTransferSkillList = new();

    /// <summary>Powers strike from here.</summary>
    public Transform skillReleasePosTransform;

    /// <summary>What is no longer offered.</summary>
    [NotStored] public List<SkillName> ContGetSkill = new();

    public void GetBoxArea() { }
    public float GetATK(SkillName name, UsableTime usage) => 0;
    public void AddOneConsumingSkill(SkillName name) { }
    public void AddOneSceneSkill(SkillName name) { }
    public void AddOneTransferSkill(SkillName name) { }
    public void UseTheFirstConsumingSkill() { }
    public Transform GetANullTable() => null;
    public BoxArea GetANoNullTable() => null;
    public void TriggerSceneSkill(Skill row) { }
}
