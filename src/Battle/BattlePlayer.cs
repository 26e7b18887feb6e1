using Ostrel.Base;

namespace Ostrel.Battle;

/// <summary>
/// Plays a battle that scripts describe, episode by episode. It computes no outcome. Scripts fill it (<c>Build</c>), load it
/// and play it; <see cref="BattleEvent"/> tells them what happens.
/// </summary>
[ScriptSlots]
public partial class BattlePlayer : Component
{
    /// <summary>The player that was created last; none as soon as any is closed, so keep only one at a time.</summary>
    public static BattlePlayer Instance;
    public static List<BattlePlayer> activeList = new();

    public Dictionary<uint, Role> roles = new();

    /// <summary>Those of the actors in a battle; weapons and summoned creatures have ids above them.</summary>
    public const int Places = 12;

    /// <summary>Weapons and summoned creatures.</summary>
    public Dictionary<uint, Role> weapons = new();
    public List<Episode> prelude = new();

    /// <summary>In the order of the battle report.</summary>
    public List<Episode> episodes = new();
    public List<Episode> postlude = new();

    /// <summary>Receives the sub-episodes that scripts append.</summary>
    public Episode currentAction;

    /// <summary>The episode of the lists that was started last.</summary>
    public Episode playingAction;

    /// <summary>The skill that plays has said that the next one may begin.</summary>
    [NotStored] public bool canPlayNext;
    public Factory factory = new();
    public BattleLayoutLoader layoutLoader = new();
    public BattleBackgroundLoader backgroundLoader = new();
    public BattleSceneLoader battleSceneLoader = new();

    /// <summary>The stage, while its layout is loaded.</summary>
    [NotStored] public BattleComponentHub hub;
    public BattleLayoutDirectory layoutDirectory;

    /// <summary>Without it a battle has no background.</summary>
    public BattleBackgroundDirectory backgroundDirectory;

    /// <summary>Plays the timelines before and after the battle.</summary>
    [NotStored] public TimelineDirector eventDirector;
    public BattleCameraGroupController cameraGroupController;
    public LightController lightController;

    /// <summary>Lies under the bars and follows the battle's camera.</summary>
    public Canvas UICanvas;

    /// <summary>Covers the screen until the battle begins.</summary>
    public GameObject mask;
    public BattleRandom random;
    public BattleEvent battleEvent = new();
    public float bossScale = 1.1f;
    public float bossAddAnchorScale = 1.2f;

    /// <summary>Makes the list of a hit's sub-episodes as soon as its targets are known.</summary>
    public bool openSkillAppendHitAction = true;
    public bool isInBattle;
    public int fontSize = 26;
    public bool isSimpleShadow;
    public bool useMeshSimplify;

    /// <summary>Plays as fast as it goes: ultimate skills show their quick scene.</summary>
    public bool isMaxSpeed;

    /// <summary>A skill may begin early also after one of the same caster.</summary>
    public bool bInterruptSkillBySelf;

    /// <summary>Roles that stay lit while the stage is dimmed.</summary>
    public HashSet<uint> lightTargetsSet = new();

    /// <summary>The round that was announced last.</summary>
    [NotStored] public int CurrentRound;

    /// <summary>
    /// What still plays is being ended for good, or this player is off: hits that come now would land on objects that are
    /// being put away.
    /// </summary>
    internal bool silent;

    public Episode CurrentAction { get => currentAction; set => currentAction = value; }
    public bool EnableInterruptSkillBySelf { get => bInterruptSkillBySelf; set => bInterruptSkillBySelf = value; }

    public override void Awake()
    {
        Instance = this;
        activeList.Add(this);
        Host.ended += Forget;
        if (UICanvas == null)
        {
            GameObject below = GameObject.Find("UIRoot/CanvasBelowHUD");
            if (below != null) UICanvas = below.GetComponent<Canvas>();
        }
        eventDirector = GetComponent<TimelineDirector>();
        loadingTask = new();
        layoutLoader.player = this;
        backgroundLoader.player = this;
        if (cameraGroupController == null) cameraGroupController = GetComponentInChildren<BattleCameraGroupController>(true);
        InitializeEventHandlers();
    }

    public override void OnEnable() => silent = false;
    public override void OnDisable() => silent = true;

    public override void LateUpdate()
    {
        foreach (Role role in roles.Values) role.LateUpdate();
    }

    public override void OnDestroy()
    {
        if (played)
        {
            StopEpisodes(episodes);
            StopAll();
            if (hub != null) hub.NotifyBattleEnd();
            BattleEvent.OnBattleEvent = null;
        }
        activeList.Remove(this);
        // Kept: also when another player was created after this one.
        Instance = null;
        // What arrives from now on would stand in the next scene. Scripts answer for the battle's scene, and may be gone.
        foreach (LoadingTask task in loadingTask)
            if (task != battleSceneLoader && !task.IsLoaded()) task.Unload();
    }

    /// <summary>Handlers of the next host's scripts must not stand behind those of this one's.</summary>
    static void Forget()
    {
        BattleEvent.Forget();
        Instance = null;
        BattleSceneLoader.isSceneLoadedHandle = null;
        activeList.Clear();
        (Episode.CanExecuteBeforeResLoad, Episode.playEpisodeTimeOut, Role.roleProto) = (false, null, null);
    }

    public Role GetRole(uint id, bool warn)
    {
        if (roles.TryGetValue(id, out Role role)) return role;
        if (warn) GameObjectPool.PrintError(string.Format("No pal in battle which id == {0}", id));
        return null;
    }

    public Role GetWeapon(uint id, bool warn)
    {
        if (weapons.TryGetValue(id, out Role weapon)) return weapon;
        if (warn) GameObjectPool.PrintError(string.Format("No weaponPal in battle which id == {0}", id));
        return null;
    }

    /// <summary>The creature that the actor at a position summoned, or null.</summary>
    public Role GetSummonByPos(int Pos)
    {
        foreach (Role weapon in weapons.Values)
            if (weapon.master is not null && weapon.position == Pos) return weapon;
        return null;
    }

    public void SetCurrentAction(EpisodeAction action) => currentAction = action;

    public void SetMaskEnable(bool enable) { if (mask != null) mask.SetActive(enable); }

    public void UnloadEpisodes(List<Episode> list)
    {
        foreach (Episode episode in list)
        {
            episode.Unload();
            loadingTask.Remove(episode);
        }
    }

    public void ClearEpisodes(List<Episode> list)
    {
        foreach (Episode episode in list)
        {
            episode.Clear();
            factory.DestroyEpisode(episode);
        }
        list.Clear();
    }

    /// <summary>Puts the whole battle away, also in the middle, and is ready for the next.</summary>
    public void ClearBattle()
    {
        Guard.Each(BattleEvent.OnBattlePlayerClearHandler, tell => tell(false));
        silent = true;
        try
        {
            if (UICanvas != null) UICanvas.worldCamera = UICanvas.GetComponentInChildren<Camera>(true);
            StopHalts();
            try { if (hub != null) hub.Clear(); }
            catch (Exception e) { Log.Exception(e); } // The rest must go all the same, or no other battle can begin.
            BattleOutsideSkillManager.ForgetSkillInfoData(); // A battle that is put away while it loads has no stage yet to do so.
            Unload();
            layoutLoader.Unload(); // Also in a battle that was never loaded: its actors would take places of the next one.
            ClearEpisodes(prelude);
            ClearEpisodes(episodes);
            ClearEpisodes(postlude);
            if (cameraGroupController != null) cameraGroupController.Stop();
            ClearRoles(roles, static _ => true);
            ClearRoles(weapons, static _ => true);
            loadingTask.Clear();
            StopAll();
            random?.Dispose();
            random = null;
            lightTargetsSet.Clear();
        }
        finally { silent = !isActiveAndEnabled; }
        Guard.Each(BattleEvent.OnBattlePlayerClearHandler, tell => tell(true));
    }

    /// <summary>Makes room for the next stage of a battle: the actors of the lower side stay, with all their data.</summary>
    public void ClearBattleRightPals()
    {
        silent = true;
        try
        {
            StopHalts();
            if (hub != null && hub.fxManager != null) hub.fxManager.Reset();
            if (cameraGroupController != null) cameraGroupController.Stop();
            // Their skills go back to the factory, so what still plays must not send events to them.
            foreach (Role role in roles.Values) role.StopAllDirector();
            foreach (List<Episode> list in new[] { prelude, episodes, postlude }) UnloadEpisodes(list);
            foreach (List<Episode> list in new[] { prelude, episodes, postlude }) ClearEpisodes(list);
            ClearRoles(roles, static role => role.position >= 6);
            ClearRoles(weapons, static role => role.position >= 6);
            StopAll();
        }
        finally { silent = !isActiveAndEnabled; }
    }

    void ClearRoles(Dictionary<uint, Role> from, Predicate<Role> which)
    {
        // Chosen first: unloading one forgets its position.
        ILookup<bool, Role> chosen = from.Values.ToLookup(role => which(role));
        // Filled anew: after removals a dictionary gives what is added later in another order, and the next battle must
        // load and play as the first one did.
        from.Clear();
        foreach (Role role in chosen[false]) from[role.id] = role;
        foreach (Role role in chosen[true])
        {
            role.Clear();
            loadingTask.Remove(role);
            factory.Destroy(role);
        }
    }

    /// <summary>Ends cut-scenes and suspends that are on: they hold the stage's input, and objects on it.</summary>
    void StopHalts()
    {
        foreach (Episode episode in prelude.Concat(episodes).Concat(postlude))
            if (episode is EpisodeCutscene or EpisodeSuspend or EpisodeSuspendNew) episode.Stop();
    }

    static void StopEpisodes(List<Episode> list)
    {
        // By index: late hits may append episodes.
        for (int i = 0; i < list.Count; i++) list[i].Stop();
    }

    /// <summary>Ends loading and playing, also from inside one of their steps.</summary>
    void StopAll()
    {
        loadRun++;
        playRun++;
        StopTasks();
    }
}
