namespace Ostrel.Battle;

/// <summary>One use of a skill: the caster plays a timeline, whose events deliver the hits.</summary>
[ScriptSlots]
public class EpisodeAction : Episode
{
    public string res;
    public Timeline skill;

    /// <summary>The actor that plays the timeline: the caster of a skill, the target of a reaction.</summary>
    public uint caster;
    public Role role;

    /// <summary>Where effects that pass through several actors start.</summary>
    public List<uint> rootSourceIds = new();

    /// <summary>The targets of each hit.</summary>
    public List<List<uint>> targets = new();
    public List<List<Episode>> onHitAction = new();
    public List<Episode> viceAction;
    public List<Episode> multiSegmentAction = new();
    public List<Episode> episodeDimList = new();
    public List<List<Episode>> onReviveAction = new();
    public readonly Dictionary<string, int> skillPropertySet = new();
    public LoadingState loadState;
    public EpisodePlayState playState = EpisodePlayState.Stop;
    public List<Episode> forwardPlayedFloatText = new();
    public bool isMain;
    public float playTime;

    public void SetSkillProperty(string key, int value) { }
    public int GetSkillProperty(string key) => 0;
    public Role GetRole(bool printWarning) => null;
    public void PlayRoleOnHit(bool main) { }
    public void AppendHitActions(int segment) { }
    public void OnHit(int segment) { }
    public void OnDie() { }
    public void OnRevive(int segment) { }
    public void SetRoleState(Role.State state) { }
    public void ClearWeaponPower() { }

    /// <summary>Whether a track that belongs to a hit plays in this use of the skill.</summary>
    public bool IsTrackValid(int segment) => onHitAction.Count == 0 || segment < onHitAction.Count;
}
