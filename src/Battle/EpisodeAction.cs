using Ostrel.Base;

namespace Ostrel.Battle;

/// <summary>
/// One use of a skill: the caster plays a timeline, whose events deliver the hits. What the battle report attached to a hit
/// plays then, the targets' reactions too, which are such episodes themselves.
/// </summary>
[ScriptSlots]
public partial class EpisodeAction : Episode
{
    /// <summary>The timeline's path; null for a skill without one.</summary>
    public string res;
    public Timeline skill;

    /// <summary>The actor that plays the timeline: the caster of a skill, the target of a reaction.</summary>
    public uint caster;

    /// <summary>The caster as it was found at the last start.</summary>
    public Role role;

    /// <summary>Where effects that pass through several actors start.</summary>
    public List<uint> rootSourceIds = new();

    /// <summary>The targets of each hit.</summary>
    public List<List<uint>> targets = new();
    public List<List<Episode>> onHitAction = new();

    /// <summary>Begin with the skill. Null until the first one came.</summary>
    public List<Episode> viceAction;

    /// <summary>Play again with every hit.</summary>
    public List<Episode> multiSegmentAction = new();

    /// <summary>Those of <see cref="viceAction"/> that dim the stage.</summary>
    public List<Episode> episodeDimList = new();
    public List<List<Episode>> onReviveAction = new();

    /// <summary>Named values of this use. "die" says with 1 that the caster dies in it.</summary>
    public readonly Dictionary<string, int> skillPropertySet = new();
    public LoadingState loadState;
    public EpisodePlayState playState = EpisodePlayState.Stop;
    public List<Episode> forwardPlayedFloatText = new();
    public bool isMain;

    /// <summary>The game's time at the last start.</summary>
    public float playTime;

    readonly BundleHold bundle = new();

    /// <summary>What <see cref="GetDuration"/> was last worked out for, and its result.</summary>
    (Timeline timeline, int hits, double seconds) measured;

    public override void Play(bool main)
    {
        playState = EpisodePlayState.Play;
        isMain = main;
        playTime = Clock.time;
        if (main) player.SetCurrentAction(this);
        foreach (Episode held in multiSegmentAction) (held as EpisodeMultiSegmentFloatText)?.Restart();
        role = GetRole(true);
        if (role is not null && skill != null)
        {
            role.PlayDirector(this, SkillType.Unknown, Bind);
            ClearWeaponPower();
            if (GetSkillProperty("die") == 1) Guard.Each(BattleEvent.OnRoleDeadInfo, tell => tell(role.id));
        }
        for (int i = 0; i < viceAction?.Count; i++)
        {
            if (viceAction[i] is EpisodeAction vice && vice.GetSkillProperty("die") == 1 && BattleEvent.OnRoleDeadInfo is { } listeners && vice.GetRole(true) is { } dying)
                Guard.Each(listeners, tell => tell(dying.id));
            viceAction[i].Play(false);
        }
        if (role is null) Log.Error("Role is null！");
        else if (role.node != null && camera != null) camera.AttackFouces(role.node);
    }

    /// <summary>Plays as a target's reaction to a hit.</summary>
    public void PlayRoleOnHit(bool main)
    {
        Play(main);
        if (GetRole(true) is not { } target) return;
        target.SetSkillType(this, SkillType.OnHit);
        if (target.node != null && camera != null) camera.DefendFouces(target.node);
    }

    /// <summary>The controller of the battle's camera, or null.</summary>
    BattleCameraGroupController camera => player != null && player.cameraGroupController != null ? player.cameraGroupController : null;

    public override bool IsPlaying()
    {
        if (!ShouldWaitResourceLoad() && loadState == LoadingState.Loading)
        {
            if (!IsLoadResourceTimeOut()) return true;
            TimeOutCallback(this, res);
            return false;
        }
        Role actor = GetRole(false);
        if (actor is not null && !actor.IsLoaded()) return false;
        return actor?.IsPlayingSkill(GetDuration()) == true || HitsHold() || IsPlaying(viceAction) || IsPlaying(multiSegmentAction);
    }

    /// <summary>Whether any of these plays and is to be waited for.</summary>
    public bool IsPlaying(List<Episode> episodeList) => episodeList is not null && episodeList.Exists(static episode => episode.ShouldWait() && episode.IsPlaying());

    bool HitsHold() => onHitAction.Exists(IsPlaying);

    /// <summary>Seconds until the next episode may begin: the earliest "OnNext" of the timeline, else its end.</summary>
    public override double GetDuration()
    {
        if (skill == null) return 0;
        if (measured.timeline != skill || measured.hits != onHitAction.Count) measured = (skill, onHitAction.Count, SkillTracks.SecondsToNext(skill, this));
        return measured.seconds;
    }

    public override bool HasAnyEpisodePlaying()
    {
        Role actor = GetRole(false);
        if (actor is not null && !actor.IsLoaded()) return false;
        return actor?.IsPlayingSkill(GetDuration()) == true || onHitAction.Exists(AnyPlays) || AnyPlays(viceAction) || AnyPlays(multiSegmentAction);
    }

    static bool AnyPlays(List<Episode> held) => held is not null && held.Exists(static episode => episode.IsPlaying());

    public override void Stop()
    {
        playState = EpisodePlayState.Stop;
        GetRole(false)?.StopDirector(this);
        foreach (List<Episode> hit in onHitAction) Stop(hit);
        foreach (List<Episode> revive in onReviveAction) Stop(revive);
        Stop(viceAction);
        Stop(multiSegmentAction);
    }

    static void Stop(List<Episode> held)
    {
        for (int i = 0; i < held?.Count; i++) held[i].Stop();
    }

    /// <summary>A reaction holds the skill only while it waits for its timeline.</summary>
    public override bool ShouldWait() => !ShouldWaitResourceLoad() && loadState == LoadingState.Loading;

    public override void Bind(TimelineDirector director, Timeline timeline) { if (timeline != null) Guard.Each(BattleEvent.OnRoundActionBind, tell => tell(director, timeline, this)); }

    public override bool ValidateEarlyPlay(Episode next) =>
        !HitsHold() && next is EpisodeAction following && (player.EnableInterruptSkillBySelf || following.caster != caster);

    public override void PlayComplete()
    {
        foreach (Episode dim in episodeDimList)
            if (dim is EpisodeDim) dim.Stop();
        if (player.episodes.Contains(this)) player.realTimeOfBattle += Clock.time - playTime;
        if (camera != null) camera.Recover();
    }

    public void SetSkillProperty(string key, int value) => skillPropertySet[key] = value;
    public int GetSkillProperty(string key) => skillPropertySet.GetValueOrDefault(key);

    /// <summary>Weapons and summoned creatures come after the twelve places of a battle.</summary>
    bool isWeapon => caster > BattlePlayer.Places;

    public Role GetRole(bool printWarning)
    {
        if (player != null) return isWeapon ? player.GetWeapon(caster, printWarning) : player.GetRole(caster, printWarning);
        Log.Error(string.Format("BattlePlayer is Null!!!!，caster = {0}，printWarning={1}", caster, printWarning));
        return null;
    }

    public void SetRoleState(Role.State state) => GetRole(true)?.SetState(state);

    /// <summary>A weapon that acts has used up its power.</summary>
    public void ClearWeaponPower() { if (isWeapon) player.FireWeaponPowerChanged(0, caster); }

    /// <summary>Whether a track that belongs to a hit plays in this use of the skill.</summary>
    public bool IsTrackValid(int segment) => onHitAction.Count == 0 || segment < onHitAction.Count;

    /// <summary>The timeline says that a hit lands, counted from 0.</summary>
    public void OnHit(int segment)
    {
        if (segment < 0 || segment >= onHitAction.Count) return;
        List<Episode> landing = onHitAction[segment];
        // By index: what plays may append to this very hit.
        for (int i = 0; i < landing.Count; i++)
        {
            try { Land(landing[i]); }
            catch (Exception e) { Log.Exception(e); }
        }
        for (int i = 0; i < multiSegmentAction.Count; i++) multiSegmentAction[i].Play(false);
    }

    void Land(Episode episode)
    {
        if (episode is EpisodeAction reaction)
        {
            // Who is busy with a skill of his own goes on with it, unless this is his death.
            Role target = reaction.GetRole(true);
            if (target is null || !target.IsPlayingSkill() || target.IsState(Role.State.OnHit) || reaction.GetSkillProperty("die") != 0) reaction.PlayRoleOnHit(false);
        }
        else if (role is not null && role.node != null) episode.Play(false);
    }

    public void OnDie() => GetRole(true)?.NotifyDead();

    public void OnRevive(int segment)
    {
        if (segment < 0 || segment >= onReviveAction.Count) return;
        for (int i = 0; i < onReviveAction[segment].Count; i++) onReviveAction[segment][i].Play(false);
    }
}
