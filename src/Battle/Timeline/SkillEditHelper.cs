/*
 * Runs a test bench for skills on a BattlePlayer. Start loads cards onto the places, SelectRole
 * collects the chosen places, and BindRoles turns them into nodes, directors, roles and actions
 * and takes over two of the player's events. PlayDirector and OnPlayCustomTimeline go through
 * IsReady, which binds early when fewer defenders than allowed were chosen, and then through Play.
 * dest_director, defenderNodes and hitActions share one index, so they must be filled and cleared
 * together. Unload removes the cards and the selection; OnDestroy also gives replaced event
 * handlers back.
 */
using Ostrel.Battle;
using Ostrel.Script;

/// <summary>
/// Shows single skills without a battle report: choose who attacks, then whom, then a skill. The first button pressed is the
/// attacker's, the others are the defenders'. They answer each hit, and lose what the damage control says.
/// </summary>
public partial class SkillEditHelper : Component
{
    const int Places = 12, MostDefenders = 6;
    const string NotChosen = "请先选择攻击者和受击者";

    public BattlePlayer battlePlayer;

    /// <summary>Played where the chosen skill has no timeline of its own.</summary>
    public Timeline AttackTimeline;
    public bool useMeshSimplify;

    /// <summary>Templates for the places 0 to 5, and 6 to 11.</summary>
    public Card[] team_1 = new Card[6], team_2 = new Card[6];
    public Timeline OnHitTimeline, OnDeadTimeline;

    /// <summary>One for each place.</summary>
    public Button[] posButton = [];
    public Dropdown skillDropdown;
    public Label damageText;

    /// <summary>A hit meets the first defender who lives, and not all.</summary>
    public bool onebyone;

    Card[] team_sum = new Card[Places];

    /// <summary>-1 for none.</summary>
    int attackerPos = -1;
    /// <summary>
    /// Falls to the number really chosen when a playback is asked for earlier; ClearSelection
    /// raises it again.
    /// </summary>
    int targetNum = MostDefenders;
    readonly List<int> defenderPos = new();
    /// <summary>
    /// By place; null where no card was loaded.
    /// </summary>
    readonly BattleActorNode[] node_sum = new BattleActorNode[Places];
    BattleActorNode attackNode;
    readonly List<BattleActorNode> defenderNodes = new();
    TimelineDirector director;

    /// <summary>None for those who have died.</summary>
    readonly List<TimelineDirector> dest_director = new();
    readonly Role[] allRole = new Role[Places];
    EpisodeAction action;
    /// <summary>
    /// Null for a defender without a director, whom OnHitHandler passes over.
    /// </summary>
    readonly List<EpisodeAction> hitActions = new();
    readonly BattleTracksBinding trackBinding = new();
    int SkilType;
    float attackDamage;

    /// <summary>What the player did at an event before this took its place.</summary>
    readonly Dictionary<string, BattlePlayer.InternalEventHandler> replaced = new();
    /// <summary>
    /// The setting that the cards were last given. Update compares it with the public field, which
    /// can change without any call.
    /// </summary>
    bool isUseRefresh;

    BattleComponentHub hub => battlePlayer.hub;

    public override void Start()
    {
        TSControllerManeger.Instance.SetTimeScaleByGame(1);
        Load();
        SimplifyMeshes();
    }

    public override void Update() { if (useMeshSimplify != isUseRefresh) SimplifyMeshes(); }

    public override void OnDestroy()
    {
        // Stops the directors before the bundles that their timelines may come from are unloaded.
        Unload();
        foreach (Bundle bundle in opened.Values) bundle.Unload(true);
        // The player may go on to show battles.
        if (battlePlayer == null) return;
        foreach ((string name, BattlePlayer.InternalEventHandler handler) in replaced) battlePlayer.internalHandlers[name] = handler;
    }

    void SimplifyMeshes()
    {
        isUseRefresh = useMeshSimplify;
        foreach (BattleActorNode node in node_sum)
            if (node != null && node.card != null) node.card.SetSimplifyMesh(isUseRefresh);
    }

    public void Load()
    {
        // Makes a repeated load start from empty places; otherwise the earlier actors would stay
        // behind.
        Unload();
        // The two arrays together must not be longer than Places, the length of node_sum.
        team_sum = [.. team_1, .. team_2];
        for (int place = 0; place < team_sum.Length; place++)
        {
            if (team_sum[place] == null || !hub.actorManager.nodeList.ElementAtOrDefault(place).Exists(out BattleActorNode node)) continue;
            GameObject actor = Copy(team_sum[place].gameObject);
            if (actor.GetComponent<Card>() == null) actor.AddComponent<Card>().Initialize();
            node.AttachActor(actor, true, useMeshSimplify);
            node.AutoAssignRenderOrder();
            if (node.Hud != null)
            {
                // The id is the node's order, as for the role in MakeRole. OnHitHandler counts
                // down from these 1000 hp.
                node.Hud.SetData(new BattleHudData { id = (uint)node.order, hp = 1000, hp_max = 1000, mp = 100, mp_max = 50, layerCount = 1, level = 1, faction = "duoluo" });
                node.Hud.ResetHud();
            }
            node_sum[place] = node;
        }
        // Comes after the loop, when the actors are attached to their nodes.
        hub.actorManager.InitializeAfterLoad();
        foreach (BattleActorNode node in hub.actorManager.nodeList)
            if (node != null) battlePlayer.cameraGroupController.Add(node.transform, 1);
    }

    public void Unload()
    {
        // Playbacks stop while the actors still stand in their places, because behaviours such as
        // ShrinkBehaviour set their nodes back when the graph stops.
        if (director != null) director.Stop();
        foreach (TimelineDirector defender in dest_director)
            if (defender != null) defender.Stop();
        for (int place = 0; place < Places; place++)
        {
            BattleActorNode node = node_sum[place];
            node_sum[place] = null;
            if (node == null || node.card == null) continue;
            if (node.Hud != null) node.Hud.Clear();
            // Fetched before the actor is detached, since the way to it leads through the node's
            // card.
            GameObject actor = node.card.gameObject;
            node.DettachActor();
            DestroyNow(actor);
        }
        // hub reads from battlePlayer, so the player has to be checked first; it may already be
        // gone when OnDestroy leads here.
        if (battlePlayer != null && hub != null && hub.outsideManager != null) hub.outsideManager.Clear();
        if (battlePlayer != null && battlePlayer.cameraGroupController != null) battlePlayer.cameraGroupController.Stop();
        ClearSelection();
    }

    /// <summary>The next button pressed is an attacker's again.</summary>
    public void ClearSelection()
    {
        attackerPos = -1;
        targetNum = MostDefenders;
        (director, attackNode, action) = (null, null, null);
        defenderPos.Clear();
        hitActions.Clear();
        dest_director.Clear();
        defenderNodes.Clear();
        for (int place = 0; place < posButton.Length; place++)
        {
            Tint(place, Color.white);
            if (posButton[place] != null) posButton[place].interactable = true;
        }
    }

    void Tint(int place, Color color)
    {
        // There may be fewer buttons than places; a place without a button or image is passed
        // over.
        if (place < posButton.Length && posButton[place] != null && posButton[place].image != null) posButton[place].image.color = color;
    }

    /// <summary>
    /// With targetNum at 6, the first press sets the attacker, the second to seventh add defenders,
    /// and the seventh also binds them. The index must be a place from 0 to 11, since BindRoles
    /// looks it up in node_sum.
    /// </summary>
    public void SelectRole(int index)
    {
        if (attackerPos < 0)
        {
            attackerPos = index;
            Tint(index, Color.green);
            return;
        }
        if (defenderPos.Count >= targetNum) return;
        defenderPos.Add(index);
        Tint(index, Color.red);
        if (defenderPos.Count == targetNum) BindRoles();
    }

    // Kept: the scene's control calls it.
    public void SelectAttackerInScene() { }

    /// <summary>
    /// Runs once for a selection. It only adds to the lists, so ClearSelection must come before the
    /// next binding.
    /// </summary>
    void BindRoles()
    {
        foreach (Button button in posButton)
            if (button != null) button.interactable = false;
        attackNode = node_sum[attackerPos];
        // director stays null here, so IsReady answers false until a new selection is made.
        if (attackNode == null)
        {
            Log.Error("选择的位置为空");
            return;
        }
        foreach (int place in defenderPos)
        {
            BattleActorNode node = node_sum[place];
            // A chosen place without an actor drops out, so defenderNodes can be shorter than
            // defenderPos.
            if (node == null) continue;
            defenderNodes.Add(node);
            dest_director.Add(node.GetComponent<TimelineDirector>());
        }
        // A loop of its own, because MakeAction lists the ids of all defenderNodes; inside the
        // loop above, the first action would lack the later defenders.
        for (int i = 0; i < defenderNodes.Count; i++) hitActions.Add(MakeAction(dest_director[i], MakeRole(defenderNodes[i], dest_director[i]), true));
        director = attackNode.GetComponent<TimelineDirector>();
        if (director == null) return;
        action = MakeAction(director, MakeRole(attackNode, director), false);
        // Loads the skill that was chosen earlier; this needs attackNode and director, which are
        // set only now.
        OnSkillTypeChange(SkilType);
        Answer("OnHit", OnHitHandler);
        Answer("OnLuaCallback", OnLuaCallBackHandler);
        if (hub.outsideManager != null) hub.outsideManager.skillEditorCaster = (uint)attackNode.order;
    }

    void Answer(string name, BattlePlayer.InternalEventHandler handler)
    {
        // A stored handler is not overwritten: at a second binding the one found here is already
        // the helper's own, and OnDestroy must give back the player's.
        if (battlePlayer.internalHandlers.TryGetValue(name, out BattlePlayer.InternalEventHandler own)) replaced.TryAdd(name, own);
        battlePlayer.internalHandlers[name] = handler;
    }

    /// <summary>
    /// Needs a node with a card that stands in node_sum, or the index below would be -1. A new role
    /// replaces the one that the player held under the same id.
    /// </summary>
    Role MakeRole(BattleActorNode node, TimelineDirector played)
    {
        if (played == null) return null;
        var role = new Role(battlePlayer) { id = (uint)node.order, position = node.Position, audio = node.GetComponent<SoundSource>(), node = node, roleGO = node.card.gameObject, loadingState = LoadingState.Loaded };
        role.SetDirector(played, node);
        node.role = role;
        return battlePlayer.roles[role.id] = allRole[Array.IndexOf(node_sum, node)] = role;
    }

    /// <summary>
    /// A defender's action aims at the attacker, the attacker's at the defenders. targets holds one
    /// list for each hit and starts with a single one, which Play repeats as needed. Null without a
    /// director.
    /// </summary>
    EpisodeAction MakeAction(TimelineDirector played, Role role, bool isDefender)
    {
        if (played == null) return null;
        List<uint> defenders = defenderNodes.ConvertAll(static node => (uint)node.order);
        return new EpisodeAction
        {
            player = battlePlayer,
            skill = played.timeline,
            caster = 1,
            role = role,
            targets = [isDefender ? [(uint)attackNode.order] : defenders],
            rootSourceIds = defenders,
        };
    }

    /// <summary>Sees to it that the roles are bound. False when nobody was chosen.</summary>
    bool IsReady()
    {
        if (attackerPos < 0 || defenderPos.Count == 0)
        {
            Log.Error(NotChosen);
            return false;
        }
        // With three defenders chosen, targetNum falls from 6 to 3 and they are bound; the next
        // call finds 3 of 3 and does not bind again.
        if (defenderPos.Count < targetNum)
        {
            targetNum = defenderPos.Count;
            BindRoles();
        }
        // Also false when the attacker's place is empty or its node has no director.
        return director != null;
    }

    public void PlayDirector() { if (IsReady()) Play(director, director.timeline, action); }

    /// <summary>Plays <see cref="AttackTimeline"/>, whatever skill is chosen.</summary>
    public void OnPlayCustomTimeline() { if (IsReady()) Play(director, AttackTimeline, action); }

    /// <summary>
    /// Neither director nor action may be null. For a timeline of three hits and an action with one
    /// target list, two more entries are added, which share that same list.
    /// </summary>
    void Play(TimelineDirector played, Timeline timeline, EpisodeAction use)
    {
        played.timeline = timeline; // Also stops it.
        if (timeline == null) return;
        use.skill = timeline;
        // Every hit meets the same.
        while (use.targets.Count < SkillTracks.Hits(timeline)) use.targets.Add(use.targets[0]);
        // Must come before Play, since the tracks read what they are bound to when their mixers
        // are made.
        trackBinding.BindTimeline(played, timeline, use);
        played.Play();
    }
}
