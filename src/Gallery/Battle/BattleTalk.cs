/*
 * Shows the talking parts of a battle on a small stage of its own beside the main scene. Start
 * keeps this object alive and loads that scene; Show waits until its Lua side runs, builds the
 * stage once and then loops through speech, introductions, skill names and cut-scenes, changing
 * the language after each round. MakeStage wires player, hub and the managers, and Place adds the
 * actors. Index i in cast and roles always belongs to actor id i + 1, on which the later steps
 * depend.
 */
using System.Collections;
using Ostrel.Battle;
using Ostrel.Script;
using Ostrel.UI;

namespace Gallery;

/// <summary>
/// Everything that is said in a battle: speech, introductions with buffs, names and details of skills, and a cut-scene of each
/// kind. First in English, then in Chinese.
/// </summary>
public sealed class BattleTalk : Demo
{
    const string Art = "art/battle/";

    /// <summary>Far from what the main scene shows.</summary>
    static readonly Vector3 middle = new(500, 0, 0);

    /// <summary>
    /// The order carries meaning: entries from index 3 on stand on the upper side, the Chinese
    /// names in Introductions follow the same order, and SkillNames addresses actors by index plus
    /// one.
    /// </summary>
    static readonly (string hero, Vector3 at, BubbleStyle corner, string en, string zh, int stars)[] cast =
    [
        ("bram", new(-2.5f, 0, -2.6f), BubbleStyle.TopRight, "Behind me!", "到我身后来！", 6),
        ("mia", new(0, 0, -5.4f), BubbleStyle.TopRight, "Who wants a plaster? I brought the ones with stars on them.", "谁要创可贴？我带了有星星的那种。", 10),
        ("ilva", new(2.6f, 0, -2.6f), BubbleStyle.TopLeft, "Mind your eyebrows.", "小心你的眉毛。", 4),
        ("kip", new(-2.4f, 0, 2.6f), BubbleStyle.TopRight, "Too slow!", "太慢啦！", 2),
        ("grum", new(2.1f, 0, 4.2f), BubbleStyle.BottomLeft, "GRUM SMASH PICNIC!", "格鲁姆要踩烂野餐！", 14),
    ];

    readonly List<Role> roles = new();
    BattlePlayer player;
    /// <summary>
    /// Flipped at the end of each round, so the first one is English.
    /// </summary>
    bool chinese;

    public override void Start()
    {
        // Has to come before the load, which would otherwise take this object and its running task
        // away with the old scene.
        Persist(gameObject);
        Scenes.Load("main");
        StartTask(Show());
    }

    IEnumerator Show()
    {
        while (LuaManager.Instance == null || LuaManager.Instance.UpdateFunc is null) yield return null;
        // Runs only after the wait above, since it needs the Lua environment of the loaded scene.
        LuaManager.Instance.luaEnv.Run("require('hub').cover(true)");
        MakeStage();
        for (; ; chinese = !chinese)
        {
            // Sets the language of the texts on the Lua side; the lines in this class choose
            // theirs by the same flag, so both change together.
            LuaManager.Instance.luaEnv.Run("require('battle_texts').install('" + (chinese ? "zh" : "en") + "')");
            yield return Speech();
            yield return Introductions();
            yield return SkillNames();
            foreach (string kind in new[] { "cartoon", "dialogue", "narration" }) yield return Cutscene(kind);
        }
    }

    void MakeStage()
    {
        var camera = new GameObject("Camera").AddComponent<Camera>();
        (camera.clearFlags, camera.backgroundColor, camera.orthographic, camera.orthographicSize) = (CameraClear.Color, Palette.Get("lime-light"), true, 6.4f);
        Rotation down = Rotation.Euler(38, 0, 0);
        // Camera, ground and actors are all shifted by middle; anything added to the stage without
        // it would be 500 units out of view. HeroStage.Ground doesn't fit here, as it lays its
        // picture at the origin and makes no camera when a main one exists.
        camera.transform.SetPose(middle + down * new Vector3(0, 0, -30) + new Vector3(0, 0.8f, 0), down);
        Copy(HeroStage.Load<GameObject>("art/maps/battle/background/meadow.prefab")).transform.SetPose(middle + down * new Vector3(0, 0.52f, 20), down);

        player = new GameObject("Battle", typeof(BattlePlayer)).GetComponent<BattlePlayer>();
        player.InitializeRandom(7);
        BattleComponentHub hub = player.hub = new GameObject("Stage", typeof(BattleComponentHub)).GetComponent<BattleComponentHub>();
        (hub.player, hub.battleCamera) = (player, camera);
        var bars = new GameObject("Bars", typeof(Canvas), typeof(CanvasScaler));
        bars.transform.SetParent(hub.transform, false);
        hub.hudManager = bars.AddComponent<BattleHudManager>();
        hub.hudManager.style = HeroStage.Load<BattleHudStyle>(Art + "hud/style.asset");

        GameObject layer = Copy(HeroStage.Load<GameObject>(Art + "bubbles/layer.prefab"), hub.transform);
        // The canvas needs this stage's camera, not the one of the main scene.
        layer.GetComponent<Canvas>().worldCamera = camera;
        hub.bubbleManager = layer.GetComponent<BattleTalkingBubbleManager>();
        hub.bubbleManager.hub = hub;

        var banners = new GameObject("Banners", typeof(Canvas), typeof(CanvasScaler));
        banners.transform.SetParent(hub.transform, false);
        Canvas canvas = banners.GetComponent<Canvas>();
        (canvas.mode, canvas.worldCamera, canvas.planeDistance, canvas.overrideSorting, canvas.sortingLayerName) = (CanvasMode.Camera, camera, 5, true, "HudLayer1");
        hub.outsideManager = banners.AddComponent<BattleOutsideSkillManager>();
        hub.outsideManager.hub = hub;
        hub.outsideManager.skillNamePrefabs = HeroStage.Load<PrefabAssets>(Art + "banners/banners.asset");
        hub.outsideManager.backgrounds = HeroStage.Load<SpriteAssets>(Art + "banners/ribbons.asset");

        // Comes last, because Place registers actors with the player and the scenes reach them
        // through the hub's managers.
        for (int i = 0; i < cast.Length; i++) Place(i);
    }

    void Place(int i)
    {
        bool upper = i >= 3;
        var node = new GameObject("Place of " + cast[i].hero).AddComponent<BattleActorNode>();
        node.transform.SetPose(middle + cast[i].at, Rotation.Euler(0, upper ? 180 : 0, 0));
        node.bubbleStyle = cast[i].corner;
        // The id is i + 1, but the upper side skips places: indices 0 to 2 keep theirs, while kip
        // goes to 6 and grum to 7.
        player.RegisterActor((uint)i + 1, upper ? i + 3 : i, "art/heroes/" + cast[i].hero + ".prefab");
        Role role = player.GetRole((uint)i + 1, true);
        (role.node, node.role, role.isBoss) = (node, role, cast[i].hero == "grum");
        role.roleGO = HeroStage.Make(cast[i].hero, null);
        node.AttachActor(role.roleGO, false, false);
        // Added in the order of cast, so roles[i] and cast[i] are the same actor.
        roles.Add(role);
    }

    IEnumerator Speech()
    {
        for (int i = 0; i < cast.Length; i++)
        {
            player.hub.bubbleManager.Show(roles[i].node, chinese ? cast[i].zh : cast[i].en);
            roles[i].node.card.animator.SetTrigger("ShowTrigger");
            // Shorter than the final wait, so the bubbles overlap: five of them start half a
            // second apart, and the scene lasts 5 seconds.
            yield return Wait.Seconds(0.5f);
        }
        yield return Wait.Seconds(2.5f);
    }

    IEnumerator Introductions()
    {
        BattleTalkingBubbleManager bubbles = player.hub.bubbleManager;
        for (int i = 0; i < cast.Length; i++)
        {
            // English names are made from the hero's key, "bram" becoming "Bram"; Chinese ones are
            // picked by index and must be kept in the order of cast.
            string name = chinese ? new[] { "布拉姆", "米娅", "伊尔娃", "基普", "格鲁姆" }[i] : char.ToUpperInvariant(cast[i].hero[0]) + cast[i].hero[1..];
            player.SetActorBubbleData(roles[i].id, name, cast[i].stars, chinese ? "生命越低，攻击越高" : "Hits harder the less life is left",
                i % 2 == 0 ? chinese ? "每回合开始时，为身旁的同伴挡下一次攻击" : "At the start of a round, takes the next blow for the friend beside" : chinese ? "免疫眩晕" : "Can't be stunned",
                i + 1, chinese ? "“" + cast[i].zh + "”" : "“" + cast[i].en + "”");
        }
        // The first argument is an actor id, here Bram's. Buff 1 is recorded three times and the
        // others once, so repeated and single buffs can be compared.
        foreach ((int buff, string icon) in new[] { (1, "attack_up"), (1, "attack_up"), (1, "attack_up"), (2, "defence_up"), (3, "burn") }) bubbles.RecordRoleBuff(1, buff, icon, 0);
        foreach (int i in new[] { 0, 2, 4 })
        {
            bubbles.Show(roles[i].node, 1, "");
            yield return Wait.Seconds(1);
            // Recorded a second after the first Show, so that a buff also arrives while the
            // introduction is running.
            bubbles.RecordRoleBuff(1, 4, "speed_up", 0);
            yield return Wait.Seconds(1);
            bubbles.Show(roles[i].node, 1, "");
            yield return Wait.Seconds(1);
            bubbles.Show(roles[i].node, 1, "");
        }
        bubbles.Clear();
    }

    IEnumerator SkillNames()
    {
        BattleOutsideSkillManager manager = player.hub.outsideManager;
        // Details are stored by actor id before any banner is asked for: 1, 4 and 5 are bram, kip
        // and grum, the casters of the loop below.
        player.InsertSkillDetail(1, chinese ? "星盾冲锋" : "Star Charge", Colors("#1b1650", "#ffffff", "#8fd0ff"), "ribbon");
        player.InsertSkillDetail(4, chinese ? "双牙" : "Twin Fangs", Colors("#5a1a10", "#fff2c8", "#ffb050"), "ribbon-red");
        player.InsertSkillDetail(5, chinese ? "山崩地裂" : "Landslide", Colors("#4a1206", "#ffe9a0", "#ff9a3c"), "ribbon-gold");
        foreach ((uint caster, string banner) in new[] { (1u, ""), (4u, ""), (5u, "skillinfo_boss") })
        {
            manager.ShowSkillInfo(caster, banner);
            // Ids start at 1 and the list at 0, so caster 4 is roles[3].
            roles[(int)caster - 1].node.card.animator.SetTrigger("SkillStart");
            yield return Wait.Seconds(2);
        }
        manager.Clear(); // A caster keeps its first name for the whole battle.
        player.hub.bubbleManager.Show(new Dictionary<string, string>
        {
            ["image"] = "ilva", ["name"] = chinese ? "伊尔娃" : "Ilva", ["skill"] = chinese ? "第三颗星" : "Third Star",
            ["desc"] = chinese ? "召来三颗星星。第三颗总是落在最讨厌的人头上。" : "Calls three stars. The third one always lands on whoever is rudest.",
        });
        yield return Wait.Seconds(4);
    }

    /// <summary>
    /// A name that can't be read becomes white, so the result has as many colours as names were
    /// given.
    /// </summary>
    static Color[] Colors(params string[] names) => [.. names.Select(name => Color.TryParse(name, out Color color) ? color : Color.white)];

    IEnumerator Cutscene(string kind)
    {
        GameObject made = Copy(HeroStage.Load<GameObject>(Art + "cutscenes/" + kind + ".prefab"), player.hub.transform);
        made.GetComponent<Canvas>().worldCamera = player.hub.battleCamera;
        var cutscene = made.GetComponent<BattleCutscene>();
        // The player must be set before Play starts the scene.
        cutscene.player = player;
        cutscene.Play();
        while (cutscene.IsPlaying())
        {
            // Nobody taps here.
            if (cutscene is BattleCutsceneDialog { signaled: false } dialogue && dialogue.transform.Find("talk/answers").gameObject.activeInHierarchy)
            {
                // Leaves time to read the answers before one is picked in place of a tap. The
                // scene would otherwise wait for ever, and the loop with it. Testing signaled
                // keeps a question that is already answered from being answered again.
                yield return Wait.Seconds(1.5f);
                dialogue.OnSelect();
            }
            yield return null;
        }
        // Each kind gets a fresh copy, so the finished one has to go before the next is laid over
        // the stage.
        Destroy(made);
        yield return Wait.Seconds(0.3f);
    }
}
