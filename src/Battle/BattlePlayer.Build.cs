/*
 * Records a battle from a series of script calls. The stage calls fill the layout and background
 * loaders, the Register calls put roles into two dictionaries, and the rest adds episodes to the
 * prelude, the main list or the postlude. Begin makes an episode current in currentAction, and the
 * Append calls hang their own episodes on it through Make. Order therefore matters: stage, actors,
 * an episode, then what belongs to it, until EndSkill or the next Begin.
 */
namespace Ostrel.Battle;

// What scripts say about a battle: first its stage and draws, then the actors, then what happens, in order.
public partial class BattlePlayer
{
    const string HighlightEffect = "art/effects/prefabs/characters_common/skill_common_shifang.prefab";

    /// <summary>
    /// Leaves the stage type as it was; the overloads below set it.
    /// </summary>
    public void BattleBegin(string mapres) => SetStage(mapres, -1);

    public void BattleBegin(int stageType)
    {
        // The stage type is set beside the layout, as SetStage takes only a path and a number.
        SetStage("auto", -1);
        battleStageType = stageType;
    }

    /// <param name="id">The number of a boss's layout, or -1.</param>
    public void BattleBegin(int id, int stageType)
    {
        SetStage("auto", id);
        battleStageType = stageType;
    }

    /// <summary>
    /// Clears the background as well, so SetBackground has to come after BattleBegin or its path is
    /// lost.
    /// </summary>
    void SetStage(string path, int id)
    {
        SetLayout(path, id);
        backgroundLoader.path = null;
    }

    /// <summary>
    /// Called directly, it changes the layout and leaves the background alone.
    /// </summary>
    public void SetLayout(string path, int id)
    {
        layoutLoader.path = path;
        layoutLoader.layoutID = id;
    }

    public void SetBackground(string path, float Yoffset)
    {
        backgroundLoader.path = path;
        backgroundLoader.Yoffset = Yoffset;
    }

    /// <summary>Comes before <see cref="Load"/>, which draws a layout.</summary>
    public void InitializeRandom(int seed) => random = new BattleRandom(seed);

    /// <summary>For actors that are registered afterwards.</summary>
    public void EnableSimpleShadow(bool enable)
    {
        Log.Error("EnableSimpleShadow:" + enable);
        isSimpleShadow = enable;
    }

    public void SetUseMeshSimplify(bool v) => useMeshSimplify = v;
    public bool GetUseMeshSimplify() => useMeshSimplify;
    public void SetBubbleFontSize(int size) => fontSize = size;
    /// <summary>
    /// Takes a position without registering an actor for it.
    /// </summary>
    public void SetLayoutOccupiedPosition(int pos) => layoutLoader.OccupiedPosition(pos);

    // Kept for scripts, which still call them.
    public void BattleEnd() { }
    public void Reset(uint casterID, string resrouce) { }
    public void InsertOutsideSkill(uint casterID, string name, Color[] keyColor, string imageName) { }
    public void InitializeDimPlane() { }

    /// <param name="pos">0 to 5 the lower side, 6 to 11 the upper; the first three of each stand in front.</param>
    public void RegisterActor(uint id, int pos, string res)
    {
        // Looks among the actors only; weapons and summoned creatures are checked in their own
        // dictionary.
        CheckFree(roles, id);
        Role role = factory.CreateRole(this);
        role.EnableSimpleShadow(isSimpleShadow);
        role.Init(id, res, pos);
        // Entered after Init, so an actor whose Init throws leaves its id free.
        roles.Add(id, role);
        // Tells the layout that the position is taken. Summoned creatures go in without this step.
        layoutLoader.OccupiedPosition(pos);
    }

    public void SetActorHudData(uint id, int hp, int mp, int maxhp, int maxmp, int level, string faction, bool isLargeHp, int hpLayer, bool isBoss) =>
        GetRole(id, false)?.SetHud(id, hp, mp, maxhp, maxmp, level, faction, isLargeHp, hpLayer, isBoss);

    /// <summary>
    /// Like the other two setters around it, does nothing when no role is found for the id, so
    /// actors are registered first.
    /// </summary>
    public void SetActorBossHpData(uint id, double hpStart, double hpEnd) => GetRole(id, false)?.SetBossData(hpStart, hpEnd);

    public void SetActorBubbleData(uint id, string heroName, int starLv, string info1, string info2, int campID, string words) =>
        GetRole(id, false)?.SetBubbleData(heroName, starLv, info1, info2, campID, words);

    public void RegisterWeapon(uint id)
    {
        // Weapons and summoned creatures share this dictionary, so one id cannot serve for both.
        CheckFree(weapons, id);
        Role weapon = factory.CreateRole(this);
        weapon.Init(id);
        weapons.Add(id, weapon);
    }

    public void RegisterSummoned(uint id, uint master, string res)
    {
        CheckFree(weapons, id);
        // Stops before the role is created, so a missing master leaves nothing half registered.
        Role owner = GetRole(master, true) ?? throw new ArgumentException("Creature " + id + " needs its master: register actor " + master + " first");
        Role summoned = factory.CreateRole(this);
        summoned.Init(id, res, owner);
        weapons.Add(id, summoned);
    }

    /// <summary>
    /// Throws with the id in the message, before a role is made. Without it, Dictionary.Add would
    /// refuse the id only after Init had run.
    /// </summary>
    static void CheckFree(Dictionary<uint, Role> taken, uint id)
    {
        if (taken.ContainsKey(id)) throw new ArgumentException("Id " + id + " is registered already");
    }

    /// <summary>What the banner says when the caster uses a skill; the first call for a caster counts.</summary>
    /// <param name="keyColor">The outline, the upper and the lower end of the letters.</param>
    public void InsertSkillDetail(uint casterID, string name, Color[] keyColor, string imageName) =>
        BattleOutsideSkillManager.SetSkillInfoData(casterID, name, keyColor, imageName);

    // Episodes of the lists. Nearly all become the one that the calls further down append to.

    public void SetupPrelude(string path) => Begin<EpisodeLudus>(prelude).res = path;
    /// <summary>
    /// Each of these calls adds one more episode to its list instead of replacing an earlier one.
    /// </summary>
    public void SetupPreludeCutscene(string resrouce) => Begin<EpisodeCutscene>(prelude).res = resrouce;
    /// <summary>
    /// Goes into the prelude, like the two above.
    /// </summary>
    public void SetupContainer(Action action) => Begin<EpisodeContainer>(prelude).action = action;
    public void SetupPostlude(string path) => Begin<EpisodeLudus>(postlude).res = path;
    public void SetupPostludeCutscene(string resrouce) => Begin<EpisodeCutscene>(postlude).res = resrouce;
    public void SetupCutscene(string resrouce) => Begin<EpisodeCutscene>(episodes).res = resrouce;

    /// <param name="minDuring">Seconds that the announcement stays at least.</param>
    public void RoundStart(int round, int reportIndex, float minDuring)
    {
        // The announcement becomes the current episode, so Append calls that follow hang on it and
        // no longer on the skill before.
        EpisodeRoundStart start = Begin<EpisodeRoundStart>(episodes);
        (start.reportIndex, start.round, start.minDuring) = (reportIndex, round, minDuring);
    }

    public void RoundEnd(int reportIndex) => Begin<EpisodeRoundEnd>(episodes).reportIndex = reportIndex;

    /// <summary>Halts the battle over an actor until the player taps.</summary>
    public void SetupSuspend(uint casterID, string resource)
    {
        EpisodeSuspend suspend = Begin<EpisodeSuspend>(episodes);
        (suspend.caster, suspend.res) = (casterID, resource);
    }

    /// <param name="function">Asked each frame whether the battle may go on.</param>
    public void SetupSuspendNew(uint casterID, string resource, Func<bool> function)
    {
        EpisodeSuspendNew suspend = Begin<EpisodeSuspendNew>(episodes);
        (suspend.caster, suspend.res) = (casterID, resource);
        // The function is handed over here and not called, so it may depend on things that come
        // about later.
        suspend.RegisterSuspendEndHandler(function);
    }

    /// <param name="targets">Whom the first hit meets.</param>
    /// <param name="resource">The skill's timeline.</param>
    public void BeginSkill(uint casterID, List<uint> targets, string resource, int reportIndex)
    {
        // Has to come first: it makes the new skill current, and the targets would otherwise go to
        // the episode before it.
        BeginSkill(casterID, resource, reportIndex);
        // Fills the entry for hit 0. With targets 7 here and a later AppendSegmentTarget of 8 and
        // 9, targets[0] holds 7 and targets[1] holds 8 and 9.
        AppendSegmentTarget(targets);
    }

    /// <summary>
    /// Leaves the targets empty, so the first AppendSegmentTarget supplies those of hit 0.
    /// </summary>
    public void BeginSkill(uint casterID, string resource, int reportIndex)
    {
        EpisodeAction skill = Begin<EpisodeAction>(episodes);
        (skill.res, skill.caster, skill.reportIndex) = (resource, casterID, reportIndex);
    }

    public void InsertHightLight(uint casterID, bool enable)
    {
        // Made without Begin, so the skill under way stays current and later Append calls still
        // reach it.
        var highLight = factory.CreateEpisode<EpisodeHighLight>(this);
        (highLight.caster, highLight.IsHighLight) = (casterID, enable);
        episodes.Add(highLight);
        // The effect hangs on the current episode with segment 0, not on the highlight. Without a
        // current episode the highlight is still listed, but the effect is left out.
        if (enable) AppendBuffFx(casterID, HighlightEffect, 0);
    }

    // Kept: the last argument of both changes nothing.
    public void WeaponPowerChange(uint casterID, uint masterId, int value, int segment)
    {
        // Gets its own place in the main list and does not become current.
        var power = factory.CreateEpisode<EpisodeWeaponHub>(this);
        (power.caster, power.masterId, power.value) = (casterID, masterId, value);
        episodes.Add(power);
    }

    public void WeaponPowerChangeBySegment(uint casterID, uint masterId, int value, int segment) => WeaponPowerChange(casterID, masterId, value, segment);

    /// <summary>One that the script made itself.</summary>
    public void AppendEpisode(Episode episode)
    {
        // A player that the script has set is kept. The episode does not become current, so Append
        // calls do not go to it.
        if (episode.player == null) episode.player = this;
        episodes.Add(episode);
    }

    /// <summary>
    /// From here until the next Begin, Append calls that hang on the current episode are dropped,
    /// and those that return an episode return null.
    /// </summary>
    public void EndSkill() => currentAction = null;

    /// <summary>
    /// Creates an episode, lists it and makes it current. The previous one is simply let go, so
    /// EndSkill is not needed between two skills.
    /// </summary>
    T Begin<T>(List<Episode> list) where T : Episode, new()
    {
        T episode = factory.CreateEpisode<T>(this);
        list.Add(episode);
        currentAction = episode;
        return episode;
    }

    // What belongs to the current episode. The segment says with which hit it plays, from 0. Without a current episode nothing is made.

    /// <summary>A target's reaction. When it dies, what it has summoned dies too.</summary>
    public EpisodeAction AppendAction(uint target, string res, int segment)
    {
        // Without a current episode nothing is made for the summoned creature either.
        if (Reaction(target) is not { } reaction) return null;
        // Looks for lower-case "die" anywhere in the resource: "hero_die" counts, "hero_Die" does
        // not, and null counts as no. The creature is found by its master's position and gets the
        // same resource and segment, but the caller receives only the target's reaction.
        if (res?.Contains("die") == true && GetRole(target, true) is { } actor && GetSummonByPos(actor.position) is { } summoned) Reaction(summoned.id);
        return reaction;

        // Here caster is the one who reacts, not the one who struck. The reaction hangs below the
        // current episode without replacing it, so later calls still reach the skill.
        EpisodeAction Reaction(uint who)
        {
            if (Make<EpisodeAction>() is not { } made) return null;
            (made.res, made.caster) = (res, who);
            currentAction.AppendSubEpisode(made, segment);
            return made;
        }
    }

    public void AppendCountDamage(uint target, uint from, long dmg, int segment)
    {
        // The one who is hit goes into caster, and the one who dealt the damage into from.
        if (Make<EpisodeCountDamage>() is not { } count) return;
        (count.caster, count.from, count.damage) = (target, from, dmg);
        currentAction.AppendSubEpisode(count, segment);
    }

    public void AppendHud(uint target, long deltaHp, int deltaMp, int deltaSP, int segment, uint from, long dmg)
    {
        if (Make<EpisodeHud>() is not { } bars) return;
        (bars.caster, bars.deltaHP, bars.deltaMP, bars.deltaSP, bars.from, bars.dmg) = (target, deltaHp, deltaMp, deltaSP, from, dmg);
        // The three changes travel in one episode, so the bars change with the same hit.
        currentAction.AppendSubEpisode(bars, segment);
    }

    /// <param name="segment">Below 0: as the skill begins.</param>
    public void AppendTalkingBubble(uint target, string text, int segment, int soundID)
    {
        if (Make<EpisodeTalkingBubble>() is not { } bubble) return;
        (bubble.caster, bubble.text, bubble.soundID) = (target, text, soundID);
        if (segment < 0) currentAction.AppendViceEpisode(bubble);
        else currentAction.AppendSubEpisode(bubble, segment);
    }

    public void AppendFloatText(uint target, string style, string text, float delay, float offsetX, float offsetY, int segment, string colors)
    {
        if (Make<EpisodeFloatText>() is not { } floating) return;
        (floating.caster, floating.style, floating.text, floating.delay) = (target, style, text, delay);
        (floating.offset, floating.colors) = (new(offsetX, offsetY), colors);
        currentAction.AppendSubEpisode(floating, segment);
    }

    /// <summary>
    /// Attaches an episode that has no texts yet and returns it; the script passes it to
    /// AppendMultiSegmentFloatTextInfo once for each text.
    /// </summary>
    public EpisodeMultiSegmentFloatText AppendMultiSegmentFloatText()
    {
        var text = Make<EpisodeMultiSegmentFloatText>();
        if (text is not null) currentAction.AppendMultiSegmentEpisode(text);
        return text;
    }

    /// <summary>
    /// Needs no current episode, since it writes to the one given. Null is passed over, so the
    /// result of the call above can be handed on unchecked.
    /// </summary>
    public void AppendMultiSegmentFloatTextInfo(uint target, string style, string text, float delay, float offsetX, float offsetY, EpisodeMultiSegmentFloatText multiFloatText, int segment, string multiStyle) =>
        multiFloatText?.AppendSegment(new() { caster = target, style = style, multiStyle = multiStyle, text = text, delay = delay, offset = new(offsetX, offsetY) }, segment);

    public void AppendWinningStreak(uint casterID, uint targetId, string assetPath, float delay, float offsetX, float offsetY, int segment)
    {
        // The offset has a third part here, which stays 0.
        if (Make<EpisodeWinningStreak>() is not { } streak) return;
        (streak.caster, streak.targetId, streak.assetPath, streak.delayTime, streak.offset) = (casterID, targetId, assetPath, delay, new(offsetX, offsetY, 0));
        currentAction.AppendSubEpisode(streak, segment);
    }

    public EpisodeDim AppendDimEffect(uint casterID, uint[] targetIdList, EpisodeDim.Operation operation, int segment)
    {
        if (Make<EpisodeDim>() is not { } dim) return null;
        (dim.caster, dim.targetIdList, dim.operation) = (casterID, targetIdList, operation);
        currentAction.AppendDimEpisode(dim, segment);
        // Returned so that the script can set more on it; null tells that no episode was current.
        return dim;
    }

    public EpisodeRevive AppendReviveEpisode(uint casterID, uint[] targetIdList, int segment)
    {
        if (Make<EpisodeRevive>() is not { } revive) return null;
        (revive.caster, revive.targetIdList) = (casterID, targetIdList);
        currentAction.AppendReviveEpisode(revive, segment);
        return revive;
    }

    public void AppendAddBuff(uint casterID, int buffID, string icon, int segment) => AppendBuff(casterID, buffID, icon, EpisodeBuffHud.BuffOperation.Add, segment);
    /// <summary>
    /// Carries no icon, only the buff's id.
    /// </summary>
    public void AppendRemoveBuff(uint casterID, int buffID, int segment) => AppendBuff(casterID, buffID, null, EpisodeBuffHud.BuffOperation.Remove, segment);

    void AppendBuff(uint caster, int buffId, string icon, EpisodeBuffHud.BuffOperation operation, int segment)
    {
        if (Make<EpisodeBuffHud>() is not { } buff) return;
        (buff.caster, buff.buffId, buff.icon, buff.operation) = (caster, buffId, icon, operation);
        currentAction.AppendSubEpisode(buff, segment);
    }

    public void AppendAddBuffArray(uint casterID, int buffID, string icon, int segment) => AppendBuffArray(casterID, buffID, icon, EpisodeBuffArrayHud.BuffOperation.Add, segment);
    /// <summary>
    /// Passes the icon on, unlike AppendRemoveBuff.
    /// </summary>
    public void AppendRemoveBuffArray(uint casterID, int buffID, string icon, int segment) => AppendBuffArray(casterID, buffID, icon, EpisodeBuffArrayHud.BuffOperation.Remove, segment);

    void AppendBuffArray(uint caster, int buffId, string icon, EpisodeBuffArrayHud.BuffOperation operation, int segment)
    {
        if (Make<EpisodeBuffArrayHud>() is not { } buff) return;
        (buff.caster, buff.buffId, buff.icon, buff.operation) = (caster, buffId, icon, operation);
        currentAction.AppendSubEpisode(buff, segment);
    }

    /// <summary>An effect that plays once.</summary>
    public void AppendBuffFx(uint casterID, string res, int segment)
    {
        // The one who carries the effect is stored in id here, not in caster as in most episodes
        // above.
        if (Make<EpisodeBuffFx>() is not { } effect) return;
        (effect.id, effect.res) = (casterID, res);
        currentAction.AppendSubEpisode(effect, segment);
    }

    /// <summary>An effect that stays until it is removed.</summary>
    // Kept: the last argument changes nothing.
    public void AppendAddSustainedBuffFx(uint casterID, int buffId, int buffLevel, string res, int segment, int buffFlag) =>
        AppendSustainedBuffFx(casterID, buffId, buffLevel, res, EpisodeBuffFxSustained.BuffOperation.Add, segment);

    /// <summary>
    /// Names no resource: the actor, the buff's id and its level are all that the removal carries,
    /// so they should be those given when it was added.
    /// </summary>
    public void AppendRemoveSustainedBuffFx(uint casterId, int buffId, int buffLevel, int segment) =>
        AppendSustainedBuffFx(casterId, buffId, buffLevel, null, EpisodeBuffFxSustained.BuffOperation.Remove, segment);

    void AppendSustainedBuffFx(uint id, int buffId, int buffLevel, string res, EpisodeBuffFxSustained.BuffOperation operation, int segment)
    {
        if (Make<EpisodeBuffFxSustained>() is not { } effect) return;
        (effect.id, effect.buffId, effect.buffLevel, effect.res, effect.operation) = (id, buffId, buffLevel, res, operation);
        currentAction.AppendSubEpisode(effect, segment);
    }

    public void AppendModifyMaxHp(uint casterID, double maxhp, int segment)
    {
        if (Make<EpisodeMaxHp>() is not { } change) return;
        (change.caster, change.maxhp) = (casterID, maxhp);
        currentAction.AppendSubEpisode(change, segment);
    }

    public void AppendModifyHp(uint casterID, double hp, int segment)
    {
        if (Make<EpisodeHp>() is not { } change) return;
        (change.caster, change.hp) = (casterID, hp);
        currentAction.AppendSubEpisode(change, segment);
    }

    /// <summary>
    /// The segment stands second here, before the property's values, and not at the end.
    /// </summary>
    public void AppendRolePropChange(uint casterID, int segment, double propId, double prop1, double prop2, double prop3)
    {
        if (Make<EpisodeRoleProp>() is not { } change) return;
        (change.casterID, change.propId, change.prop1, change.prop2, change.prop3) = (casterID, propId, prop1, prop2, prop3);
        currentAction.AppendSubEpisode(change, segment);
    }

    /// <summary>Whom the skill's next hit meets.</summary>
    public void AppendSegmentTarget(List<uint> targets)
    {
        // Round starts, cutscenes and other current episodes have no targets, so the call is
        // ignored for them.
        if (currentAction is not EpisodeAction skill) return;
        // The place in this list is the number of the hit, so the calls must come in the order of
        // the hits.
        skill.targets.Add(targets);
        // Count - 1 is the entry just added: 0 after the first call, 1 after the second.
        if (openSkillAppendHitAction) skill.AppendHitActions(skill.targets.Count - 1);
    }

    /// <param name="allHitTargets">All whom an effect passes through, in order.</param>
    public void AppendSegmentTargetNew(List<uint> targets, List<uint> allHitTargets)
    {
        if (currentAction is not EpisodeAction skill) return;
        // Comes before the clearing below on purpose: a list given now as targets is then found in
        // skill.targets and keeps its contents, even if it was the previous allHitTargets.
        AppendSegmentTarget(targets);
        // Scripts may give one list as both.
        if (skill.rootSourceIds != allHitTargets && !skill.targets.Contains(skill.rootSourceIds)) skill.rootSourceIds.Clear();
        // Only the list of the latest call remains. The previous one is emptied first, unless it
        // is this same list or serves as the targets of a hit, which would lose them.
        skill.rootSourceIds = allHitTargets;
    }

    /// <summary>
    /// Null when there is no current episode. Callers test the result before they touch
    /// currentAction, so this one check guards them all.
    /// </summary>
    T Make<T>() where T : Episode, new() => currentAction is null ? null : factory.CreateEpisode<T>(this);
}
