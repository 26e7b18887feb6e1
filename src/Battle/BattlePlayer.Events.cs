/*
 * Carries named events of a skill's timeline to the code that acts on them, and lets outside
 * listeners subscribe to battle notifications. InitializeEventHandlers fills a table from event
 * name to delegate, and OnEventEpisode looks a name up there and calls what it finds. The player's
 * own handlers mostly pass the event on to the episode, the hub or the scripts; OnNextHandler
 * instead sets a flag that PlayWork polls. The Register and UnRegister pairs stand apart from that
 * table: they add to and remove from delegates on BattleEvent, which loading and playback call.
 */
using System.Globalization;

namespace Ostrel.Battle;

public partial class BattlePlayer
{
    /// <summary>Acts on a named event of a skill's timeline.</summary>
    public delegate void InternalEventHandler(string param, Episode ep, EngineObject bindObject);

    /// <summary>What is done on each named event of a timeline. Other parts add theirs, under names of their own or after ours.</summary>
    public Dictionary<string, InternalEventHandler> internalHandlers;

    /// <summary>
    /// As with all the pairs below, a handler registered twice is called twice, and one removal
    /// takes off one of them. Removal needs an equal delegate, so keep the one that was registered;
    /// a newly written lambda does not match.
    /// </summary>
    public void RegisterLoadingBeginHandler(BattleEvent.LoadingEventHandler handler) => BattleEvent.OnLoadingBegin += handler;
    public void UnRegisterLoadingBeginHandler(BattleEvent.LoadingEventHandler handler) => BattleEvent.OnLoadingBegin -= handler;
    /// <summary>
    /// Tasks that were given up count as settled, so this can be told with something missing. The
    /// expected times are worked out only after these handlers return.
    /// </summary>
    public void RegisterLoadingCompleteHandler(BattleEvent.LoadingEventHandler handler) => BattleEvent.OnLoadingCompleted += handler;
    public void UnRegisterLoadingCompleteHandler(BattleEvent.LoadingEventHandler handler) => BattleEvent.OnLoadingCompleted -= handler;
    /// <summary>
    /// Progress is told as 0, then as settled tasks over the total: with four tasks, 0.25 once the
    /// stage is in. Values can repeat, skip steps, or fall back to 0 when a load begins anew.
    /// </summary>
    public void RegisterLoadingProgressChangedHandler(BattleEvent.LoadingProgressEventHandler handler) => BattleEvent.OnLoadingProgressChanged += handler;
    public void UnRegisterLoadingProgressChangedHandler(BattleEvent.LoadingProgressEventHandler handler) => BattleEvent.OnLoadingProgressChanged -= handler;
    /// <summary>
    /// Playback sends "BattleBegin", "BattleEnd" or, from Stop, "BattleSkip". A skip to the
    /// postlude sends "BattleEnd" with no new "BattleBegin".
    /// </summary>
    public void RegisterBattleEventHandler(BattleEvent.BattleEventHandler handler) => BattleEvent.OnBattleEvent += handler;
    public void UnRegisterBattleEventHandler(BattleEvent.BattleEventHandler handler) => BattleEvent.OnBattleEvent -= handler;
    public void RegisterRoundEventHandler(BattleEvent.RoundEventHandler handler) => BattleEvent.OnRoundBegin += handler;
    public void UnRegisterRoundEventHandler(BattleEvent.RoundEventHandler handler) => BattleEvent.OnRoundBegin -= handler;
    /// <summary>
    /// The handler gets one text, power and sid joined by "#": 30 for sid 7 arrives as "30#7".
    /// </summary>
    public void RegisterWeaponPowerEventHandler(BattleEvent.WeaponPowerEventHandler handler) => BattleEvent.OnWeaponPowerChange += handler;
    public void UnRegisterWeaponPowerEventHandler(BattleEvent.WeaponPowerEventHandler handler) => BattleEvent.OnWeaponPowerChange -= handler;
    public void RegisterRequireBubbleTextHandler(BattleEvent.RequireBubbleTextHandler handler) => BattleEvent.OnRequireBubbleText += handler;
    public void UnRegisterRequireBubbleTextHandler(BattleEvent.RequireBubbleTextHandler handler) => BattleEvent.OnRequireBubbleText -= handler;
    public void RegisterClickNodeHandlerr(BattleEvent.ClickNodeHandler handler) => BattleEvent.OnClickNodeHandler += handler;
    public void UnRegisterClickNodeHandler(BattleEvent.ClickNodeHandler handler) => BattleEvent.OnClickNodeHandler -= handler;
    /// <summary>
    /// This listens to changes of the boss's HP, not to the timeline event "OnHit", which goes
    /// through internalHandlers.
    /// </summary>
    public void RegisterOnHitHandler(BattleEvent.BattleBossHpChangeInfo handler) => BattleEvent.OnBattleBossHpChange += handler;
    public void UnRegisterOnHitHandler(BattleEvent.BattleBossHpChangeInfo handler) => BattleEvent.OnBattleBossHpChange -= handler;
    public void RegisterOnHpChangedHandler(BattleEvent.BattleHpChangeInfo handler) => BattleEvent.OnBattleHpChange += handler;
    public void UnRegisterOnHpChangedHandler(BattleEvent.BattleHpChangeInfo handler) => BattleEvent.OnBattleHpChange -= handler;
    public void RegisterOnRoleDeadHandler(BattleEvent.BattleRoleDeadInfo handler) => BattleEvent.OnRoleDeadInfo += handler;
    public void UnRegisterOnRoleDeadHandler(BattleEvent.BattleRoleDeadInfo handler) => BattleEvent.OnRoleDeadInfo -= handler;
    public void RegisterOnLuaCallbackHandler(BattleEvent.BattleLuaCallBack handler) => BattleEvent.OnBattleLuaCallBack += handler;
    public void UnRegisterOnLuaCallbackHandler(BattleEvent.BattleLuaCallBack handler) => BattleEvent.OnBattleLuaCallBack -= handler;
    public void RegisterRolePropChangedHandler(BattleEvent.BattleRolePropChangedHandler handler) => BattleEvent.OnBattleRolePropChanged += handler;
    public void UnRegisterRolePropChangedHandler(BattleEvent.BattleRolePropChangedHandler handler) => BattleEvent.OnBattleRolePropChanged -= handler;
    public void RegisterRoleLoadedHandler(BattleEvent.BattleRoleLoaded handler) => BattleEvent.OnBattleRoleLoaded += handler;
    public void UnRegisterRoleLoadedHandler(BattleEvent.BattleRoleLoaded handler) => BattleEvent.OnBattleRoleLoaded -= handler;
    public void RegisterOnBattleBuffChangeCallbackHandler(BattleEvent.BattleBuffChangeCallback handler) => BattleEvent.OnBattleBuffChangeCallback += handler;
    public void UnRegisterOnBattleBuffChangeCallbackHandler(BattleEvent.BattleBuffChangeCallback handler) => BattleEvent.OnBattleBuffChangeCallback -= handler;
    public void RegisterOnBattlePlayerClearHandler(BattleEvent.BattlePlayerClearHandler handler) => BattleEvent.OnBattlePlayerClearHandler += handler;
    public void UnRegisterOnBattlePlayerClearHandler(BattleEvent.BattlePlayerClearHandler handler) => BattleEvent.OnBattlePlayerClearHandler -= handler;

    /// <summary>
    /// Must run before the first named event arrives, since OnEventEpisode reads the table without
    /// a null check.
    /// </summary>
    void InitializeEventHandlers()
    {
        // A second call builds a new table and drops whatever others had added. Names match by
        // exact case.
        internalHandlers = new()
        {
            ["OnHit"] = OnHitHandler,
            ["OnDie"] = OnDieHandler,
            ["OnNext"] = OnNextHandler,
            ["OnRevive"] = OnRevive,
            ["OnSummoned"] = OnSummoned,
            ["OnChangeBody"] = OnChangeBody,
            ["OnHideBody"] = OnHideBody,
            ["OnLuaCallback"] = OnLuaCallbackHandler,
            ["OnShowSkillInfo"] = OnShowSkillInfo,
            ["OnStartDie"] = OnStartDie,
            ["OnSummonBorn"] = OnSummonBorn,
        };
        Role.Init();
    }

    /// <summary>A timeline has reached an event, or was stopped before it did.</summary>
    /// <param name="ep">Whose timeline it is; may be none.</param>
    public void OnEventEpisode(string eventName, string param, Episode ep, EngineObject bindObject)
    {
        // The null test comes first because a dictionary lookup throws on a null key. Names
        // without an entry are ignored.
        if (eventName is null || !internalHandlers.TryGetValue(eventName, out InternalEventHandler handler)) return;
        // Read once, so that a handler which changes silent midway does not alter who hears this
        // event.
        bool others = silent;
        // While silent, as when Replay stops old episodes, delegates bound to this player are
        // skipped, so late hits change nothing. Those bound to other objects still hear the event.
        Guard.Each(handler, tell => { if (!others || !ReferenceEquals(tell.Target, this)) tell(param, ep, bindObject); });
    }

    /// <summary>
    /// "12" gives 12 and " -3 " gives -3; null, empty text, "1.5" or a number beyond int gives 0.
    /// </summary>
    static int Number(string param) => int.TryParse(param, NumberStyles.Integer, CultureInfo.InvariantCulture, out int number) ? number : 0;

    public void OnHitHandler(string param, Episode ep, EngineObject bindObject) => (ep as EpisodeAction)?.OnHit(Number(param));
    public void OnDieHandler(string param, Episode ep, EngineObject bindObject) => (ep as EpisodeAction)?.OnDie();
    /// <summary>
    /// Only ever raises the flag; PlayWork lowers it after starting each main episode. The null
    /// test matters because playingAction is null once a battle has ended, and an event without an
    /// episode would then match.
    /// </summary>
    public void OnNextHandler(string param, Episode ep, EngineObject bindObject) => canPlayNext |= ep is not null && ep == playingAction;
    public void OnRevive(string param, Episode ep, EngineObject bindObject) => (ep as EpisodeAction)?.OnRevive(Number(param));

    // Kept for scripts, which replace them.
    public void OnSummoned(string param, Episode ep, EngineObject bindObject) { }
    public void OnChangeBody(string param, Episode ep, EngineObject bindObject) { }
    public void OnHideBody(string param, Episode ep, EngineObject bindObject) { }

    /// <summary>Tells the scripts "param#caster#target,target".</summary>
    public void OnLuaCallbackHandler(string param, Episode ep, EngineObject bindObject)
    {
        if (ep is EpisodeAction skill)
        {
            // Without a role the part after "#" stays empty, so the targets keep their place.
            param += "#" + skill.role?.id;
            // Only the first entry of targets is told: "boom" from caster 7 at 3 and 4 becomes
            // "boom#7#3,4". With no entries the text ends after the caster.
            if (skill.targets.Count > 0) param += "#" + string.Join(",", skill.targets[0]);
        }
        Guard.Each(BattleEvent.OnBattleLuaCallBack, tell => tell(param, bindObject));
    }

    /// <param name="param">The template of the banner with the skill's name.</param>
    public void OnShowSkillInfo(string param, Episode ep, EngineObject bindObject)
    {
        if (ep is EpisodeAction skill && hub != null && hub.outsideManager != null) hub.outsideManager.ShowSkillInfo(skill.caster, param);
    }

    public void OnStartDie(string param, Episode ep, EngineObject bindObject)
    {
        if (ep is EpisodeAction skill && skill.GetRole(true) is { } role && role.node != null && role.node.card != null) role.node.card.UnloadStandEffect();
    }

    /// <param name="param">The movement with which the creature appears.</param>
    public void OnSummonBorn(string param, Episode ep, EngineObject bindObject)
    {
        if (ep is not EpisodeAction skill || skill.GetRole(true) is not { } role || hub == null || hub.weaponManager == null) return;
        // The weapon manager is told only if some weapon's master is the caster; a weapon without
        // a master never matches.
        if (weapons.Values.Any(weapon => weapon.master?.id == skill.caster)) hub.weaponManager.WeaponBorn(role.position, param);
    }
}
