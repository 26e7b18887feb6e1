namespace Ostrel.Battle;

/// <summary>An actor, a weapon or a summoned creature of a battle.</summary>
[ScriptSlots]
public class Role : LoadingTask
{
    [Flags]
    public enum State { Unknown, Dead, OnHit }

    public static string roleRes = "animations/characters/22_feituzhanshi/edit_22_feituzhanshi.prefab";
    public static GameObject roleProto;
    public static bool loadProto = true;

    public uint id;
    public string res;

    /// <summary>0 to 5 the lower side, 6 to 11 the upper; a summoned one has its master's.</summary>
    public int position;
    public Role master;
    public bool isBoss;
    public bool isPvpEnemy;
    public GameObject roleGO;
    public BattlePlayer player;
    public BattleActorNode node;
    public BattleHudData hudData = new();
    public BattleBubbleData bubbleData = new();
    public State roleState;
    public TimelineDirector director;
    public SoundSource audio;
    public bool isDefaultRes;
    public LoadingState loadingState;
    public bool isSimpleShadow;

    public Role(BattlePlayer player) => this.player = player;

    public void Init(uint id, string res, int pos) { }
    public void Init(uint id) { }
    public void Init(uint id, string res, Role master) { }
    public static void Init() { }
    public void SetHud(uint id, int hp, int mp, int maxhp, int maxmp, int level, string faction, bool isLargeHp, int hpLayer, bool isBoss) { }
    public void SetBossData(double hpStart, double hpEnd) { }
    public void SetBubbleData(string heroName, int starLv, string info1, string info2, int campID, string words) { }
    public void EnableSimpleShadow(bool enable) { }
    public void Load() { }
    public void Unload() { }
    public bool IsLoaded() => loadingState == LoadingState.Loaded;
    public void CollectLoadingTask(List<LoadingTask> taskList) { }
    public string GetResourceName() => res;
    public void LoadDefault() { }
    public void Clear() { }
    public void Reset() { }
    public bool IsDead() => IsState(State.Dead);
    public void NotifyDead() { }
    public void NotifyRevive() { }
    public void SetState(State state) { }
    public void RemoveState(State state) { }
    public bool IsState(State state) => (roleState & state) != 0;
    public void PlayDirector(EpisodeAction episodeAction, SkillType skillType, Action<TimelineDirector, Timeline> Bind) { }
    public bool IsPlayingSkill() => false;
    public bool IsPlayingSkill(double fixDuring) => false;
    public void StopDirector(EpisodeAction episode) { }
    public void StopAllDirector() { }
    public void SetSkillType(EpisodeAction episode, SkillType skillType) { }
    public void SetDirector(TimelineDirector director, BattleActorNode node) { }
    public Transform GetRoleTransform() => director == null ? null : director.transform;
}
