/*
 * Builds a full battle stage by hand and drives its skills through a SkillEditHelper. Start
 * launches Playing, which waits for the loader, calls Build and then runs through the show table
 * until byHand is set. Build wires hub, actors, player and helper while their objects are switched
 * off and wakes them in that order; Controls adds the buttons that work the same helper. Both the
 * automatic show and the player's choices end in helper.PlayDirector, and helper and nodes are
 * usable only after Build.
 */
using System.Collections;
using Ostrel.Base;
using Ostrel.Battle;

namespace Gallery;

/// <summary>
/// Skills on their stage, one at a time and without a battle. They play by themselves, one after the other, until somebody
/// presses the button: then choose who attacks, whom, and with what.
/// </summary>
public sealed class SkillPreview : Demo
{
    /// <summary>
    /// The order counts: the skill numbers in the show table and the value of the dropdown are
    /// indexes into this array.
    /// </summary>
    public static readonly string[] skills = ["attack", "skill", "special"];
    static readonly string[] lower = ["kip", "bram", "toro", "fenn", "mia", "ilva"], upper = ["toro", "grum", "kip", "ilva", "bram", "fenn"];
    static readonly Rotation down = Rotation.Euler(38, 0, 0);

    /// <summary>Who shows what to whom, while nobody touches anything.</summary>
    static readonly (int attacker, int skill, int[] defenders)[] show = [(1, 0, [7]), (1, 1, [7]), (0, 1, [6]), (3, 1, [8]), (2, 2, [7]), (5, 1, [6, 7, 8]), (4, 0, [7]), (7, 2, [1])];

    BattleComponentHub hub;
    Sheet sheet;
    Rectangle rings;
    int turn;

    /// <summary>Null until all is loaded.</summary>
    public SkillEditHelper helper { get; private set; }

    /// <summary>
    /// Reads through the hub, which is null until Build has run, so ask for it only once helper is
    /// set.
    /// </summary>
    public IReadOnlyList<BattleActorNode> nodes => hub.actorManager.nodeList;

    /// <summary>Somebody chooses now, and nothing plays by itself.</summary>
    public bool byHand;

    public override void Start()
    {
        new GameObject("Loader").AddComponent<AssetLoader>();
        StartTask(Playing());
    }

    /// <summary>
    /// Once byHand is true the loop ends for good, as nothing starts this coroutine again. A skill
    /// already begun is not cut off by that; the flag is looked at after the wait.
    /// </summary>
    IEnumerator Playing()
    {
        while (!AssetLoader.IsReady) yield return null;
        // Effects come from it.
        if (GameObjectPool.GetPrefabPool() is null) GameObjectPool.Initialize();
        Build();
        yield return Wait.Seconds(0.6f);
        while (!byHand)
        {
            (int attacker, int skill, int[] defenders) = show[turn++ % show.Length];
            Show(attacker, skill, defenders);
            yield return Wait.Seconds(skill == 0 ? 2 : 3);
        }
    }

    /// <summary>
    /// Clears the old choice, sets the skill, then selects the attacker before the defenders.
    /// SelectRole gets nothing but a place, so the order of the calls is what tells attacker from
    /// defender.
    /// </summary>
    public void Show(int attacker, int skill, params int[] defenders)
    {
        helper.ClearSelection();
        helper.skillDropdown.value = skill;
        helper.SelectRole(attacker);
        foreach (int place in defenders) helper.SelectRole(place);
        helper.PlayDirector();
    }

    void Build()
    {
        HeroStage.Ground("meadow");
        sheet = new Sheet(Camera.main);

        // Parts of a stage look for one another when they wake, so they wake together.
        var stage = new GameObject("Stage");
        // An inactive object holds back the waking of components added to it, which leaves time to
        // set the fields they look for.
        stage.SetActive(false);
        hub = stage.AddComponent<BattleComponentHub>();
        stage.AddComponent<Animator>().plan = HeroStage.Load<AnimatorPlan>("art/skills/stage.animator");
        Transform view = new GameObject("View").transform;
        view.SetParent(stage.transform);
        hub.battleCamera = Camera.main;
        // True keeps the camera where it is in the world while it moves below the view.
        hub.battleCamera.transform.SetParent(view, true);
        hub.battleCamera.gameObject.AddComponent<CameraBrain>();
        var actors = new GameObject("Actors").AddComponent<BattleActorManager>();
        actors.transform.SetParent(stage.transform);
        (hub.actorManager, actors.hub, actors.center) = (actors, hub, actors.transform);
        // Nodes are added in the order of their places, so an index into nodeList is also the
        // place. Controls relies on that.
        for (int i = 0; i < 12; i++) actors.nodeList.Add(Node(i, actors));

        var player = new GameObject("Player");
        player.SetActive(false);
        var battle = player.AddComponent<BattlePlayer>();
        battle.cameraGroupController = player.AddComponent<BattleCameraGroupController>();
        (battle.hub, hub.player) = (hub, battle);
        stage.SetActive(true);
        // The player wakes after the stage, when the hub it refers to and the actors below it are
        // already awake.
        player.SetActive(true);

        var holder = new GameObject("Preview");
        holder.SetActive(false);
        helper = holder.AddComponent<SkillEditHelper>();
        helper.battlePlayer = battle;
        // These are the cards of the loaded prefabs, not copies of them, so a change made to one
        // here would change the prefab for everyone who loads it.
        helper.team_1 = [.. lower.Select(Template)];
        helper.team_2 = [.. upper.Select(Template)];
        helper.OnHitTimeline = HeroStage.Load<Timeline>("art/skills/basic/hurt.timeline");
        helper.OnDeadTimeline = HeroStage.Load<Timeline>("art/skills/basic/die.timeline");
        helper.AttackTimeline = HeroStage.Load<Timeline>("art/skills/basic/strike.timeline");
        // Runs while the holder is still off, so the helper wakes with its buttons, dropdown and
        // damage text in place.
        Controls();
        holder.SetActive(true);
    }

    static Card Template(string hero) => HeroStage.Load<GameObject>("art/heroes/" + hero + ".prefab").GetComponent<Card>();

    static BattleActorNode Node(int place, BattleActorManager actors)
    {
        bool isUpper = place > 5;
        var node = new GameObject("node_" + place, typeof(TimelineDirector), typeof(SoundSource)).AddComponent<BattleActorNode>();
        node.GetComponent<TimelineDirector>().playOnStart = false;
        node.transform.SetParent(actors.transform);
        float row = place % 6 < 3 ? 2.4f : 5.2f;
        // Place 7 stands at x 0, z 2.4 and faces back; place 5 at x 2.3, z -5.2 and faces forward.
        // The torward vector below repeats that facing and must be changed along with it.
        node.transform.SetPose(new Vector3((place % 3 - 1) * 2.3f, 0, isUpper ? row : -row), Rotation.Euler(0, isUpper ? 180 : 0, 0));
        (node.manager, node.order, node.Position) = (actors, place, place);
        node.torward = isUpper ? Vector3.back : Vector3.forward;
        return node;
    }

    /// <summary>A ring around each actor chooses it; the bar below has the skills, the damage and the start.</summary>
    void Controls()
    {
        rings = Sheet.Place(sheet.canvas, "rings", 0, 0, 0, 0);
        rings.gameObject.SetActive(false);
        helper.posButton = new Button[12];
        for (int i = 0; i < 12; i++)
        {
            // Each listener needs its own copy: the loop variable is shared by all of them and
            // would be 12 by the time of a click.
            int place = i;
            // Turns the offset from the camera into the camera's own axes, where x and y are the
            // place on the screen, at 150 sheet units for one unit of the world. It fits only
            // while the camera is tilted as down says.
            Vector3 feet = Rotation.Inverse(down) * (nodes[i].transform.position - hub.battleCamera.transform.position);
            Image ring = sheet.Picture(rings, "ring", "white", feet.x * 150, feet.y * 150, 170, 105);
            helper.posButton[i] = ring.gameObject.AddComponent<Button>();
            helper.posButton[i].onClick.AddListener(() => helper.SelectRole(place));
        }

        Image bar = sheet.Card(sheet.canvas, 0, -850, 1000, 130);
        helper.skillDropdown = sheet.Choice(bar, -330, 290, true, skills);
        helper.skillDropdown.onValueChanged.AddListener(helper.OnSkillTypeChange);
        Slider damage = sheet.Slider(bar, "red", -30, 0, 220);
        (damage.minValue, damage.maxValue, damage.wholeNumbers) = (0, 1000, true);
        helper.damageText = Sheet.Text(bar, "", 30, "slate", 130, 0, 90, 60);
        damage.onValueChanged.AddListener(helper.OnDamageChange);
        // Set last, after the range, the text and the listener, so that this first change already
        // reaches OnDamageChange.
        damage.value = 300;
        sheet.Button(bar, "green", "play", "Play", 320, 0, 270, 90).onClick.AddListener(() =>
        {
            // The first press only takes over: it clears the automatic choice, shows the rings and
            // lets Playing run out. From the second press on, the button plays what is chosen.
            if (byHand) helper.PlayDirector();
            else helper.ClearSelection();
            byHand = true;
            rings.gameObject.SetActive(true);
        });
    }
}
