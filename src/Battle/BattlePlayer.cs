namespace Ostrel.Battle;

/// <summary>Plays a battle that scripts describe, episode by episode. It computes no outcome.</summary>
[ScriptSlots]
public partial class BattlePlayer : Component
{
    /// <summary>Acts on a named event of a skill's timeline.</summary>
    public delegate void InternalEventHandler(string param, Episode ep, EngineObject bindObject);

    /// <summary>The player that was created last.</summary>
    public static BattlePlayer Instance;
    public static List<BattlePlayer> activeList = new();

    public Dictionary<uint, Role> roles = new();
    public Dictionary<uint, Role> weapons = new();
    public List<Episode> prelude = new();
    public List<Episode> episodes = new();
    public List<Episode> postlude = new();
    public Episode currentAction;
    public Episode playingAction;
    public bool canPlayNext;
    public Factory factory = new();
    public List<LoadingTask> loadingTask = new();
    public BattleLayoutLoader layoutLoader = new();
    public BattleBackgroundLoader backgroundLoader = new();
    public BattleSceneLoader battleSceneLoader = new();

    /// <summary>The stage, while its layout is loaded.</summary>
    [NotStored] public BattleComponentHub hub;
    public BattleLayoutDirectory layoutDirectory;
    public BattleBackgroundDirectory backgroundDirectory;
    [NotStored] public TimelineDirector eventDirector;
    public BattleCameraGroupController cameraGroupController;
    public LightController lightController;
    public Canvas UICanvas;
    public GameObject mask;
    public BattleRandom random;

    /// <summary>What is done on each named event of a timeline; others may add theirs.</summary>
    public Dictionary<string, InternalEventHandler> internalHandlers;
    public float bossScale = 1.1f;
    public float bossAddAnchorScale = 1.2f;
    public bool openSkillAppendHitAction = true;
    public bool isInBattle;
    public int fontSize = 26;
    public bool isSimpleShadow;
    public bool useMeshSimplify;

    /// <summary>Plays as fast as it goes: ultimate skills show their quick scene.</summary>
    public bool isMaxSpeed;
    public bool bInterruptSkillBySelf;

    /// <summary>Roles that stay lit while the stage is dimmed.</summary>
    public HashSet<uint> lightTargetsSet = new();
    public int CurrentRound;
    public int battleStageType;
    public double startTime;
    public double predictTimeOfBattle;
    public double realTimeOfBattle;

    public Episode CurrentAction { get => currentAction; set => currentAction = value; }
    public bool EnableInterruptSkillBySelf { get => bInterruptSkillBySelf; set => bInterruptSkillBySelf = value; }

    public Role GetRole(uint id, bool warn) => roles.GetValueOrDefault(id);
    public Role GetWeapon(uint id, bool warn) => weapons.GetValueOrDefault(id);
    public Role GetSummonByPos(int Pos) => null;
    public void SetCurrentAction(EpisodeAction action) => currentAction = action;
    public Episode GetPlayingEpisode() => playingAction;
    public bool GetUseMeshSimplify() => useMeshSimplify;
    public int RandomRange(int min, int max) => random.Range(min, max);
    public void FireRoundStart(int round) { }
    public void FireWeaponPowerChanged(int value, uint sid) { }
    public void RolePropChanged(uint caster, double propId, double prop1, double prop2, double prop3) { }
    public void RoleLoaded(Role role) { }
    public void OnEventEpisode(string eventName, string param, Episode ep, EngineObject bindObject) { }
    public void WriteRealTimeData(string res, double duration, double startTime, double endTime, string typeName, int reportIndex) { }
}
