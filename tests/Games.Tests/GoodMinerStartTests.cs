/*
 * Checks how the game opens, pauses, restarts and closes, and how its archive, settings and level
 * values behave. No real asset is loaded: the constructor fills a dictionary from path to asset,
 * and Open gives the game a loader that answers from it within the same call. The game's messages
 * go through a second callback into told, where they are compared as text. A path without an entry
 * is answered with null, which is how a missing file is played.
 */
using System.IO;
using System.Text;
using Engine.Testing;
using GoodMiner;
using Quenmoor;
using vusk;

namespace Games.Tests;

/// <summary>The claw miner opens an empty field, keeps what the player has, and closes.</summary>
public sealed class GoodMinerStartTests : EngineTest
{
    readonly Dictionary<string, EngineObject> files = new()
    {
        [OreConfig.OreConfig_path] = Text(OreConfig.GenerateOreConfig()),
        [SummaryLevelConfig.SummaryConfig_path] = Text(SummaryLevelConfig.GenerateSummaryConfig()),
    };
    readonly List<string> told = new();

    static GoldMinerEnter game => GoldMinerEnter.Instance;

    public GoodMinerStartTests()
    {
        SettingData.Load();
        // An empty ore list is enough for these levels: 4 and 5 serve the two rounds of opening
        // and closing, 2 the other tests.
        foreach (int level in new[] { 2, 4, 5 }) files[$"riveradazo/goodminer/config/levelconfig/{level}.json"] = Text("{\"OreDataBases\":[]}");
        files["riveradazo/goodminer/prefabs/goldminerenter.prefab"] = Template("goldminerenter", root => Child(root, "loader").AddComponent<GameLoader>());
        files["riveradazo/goodminer/prefabs/gamepanel.prefab"] = Template("gamepanel", root =>
        {
            Child(root, "UICanvas").AddComponent<Canvas>();
            var canvas = Child(root, "GameCanvas").AddComponent<GameCanvas>();
            canvas.levelText = Label("level");
            canvas.hookCountText = Label("hooks");
            canvas.levelMoenyText = Label("money");
            canvas.targetMoenyText = Label("target");
            // A local function can be called before its declaration, and it shares the root of the
            // enclosing lambda.
            Label Label(string name) => Child(root, name).AddComponent<Label>();
        });
    }

    public override void Dispose()
    {
        // The log helper is static, so one set during a test would still be there in the next.
        QuenmoorFrameworkLog.SetLogHelper(null);
        base.Dispose();
    }

    static TextAsset Text(string text) => new("text", Encoding.UTF8.GetBytes(text));

    static GameObject Child(GameObject parent, string name)
    {
        var child = new GameObject(name);
        child.transform.SetParent(parent.transform);
        return child;
    }

    /// <summary>Made while switched off, so that nothing in it begins.</summary>
    static GameObject Template(string name, Action<GameObject> fill)
    {
        var made = new GameObject(name);
        made.SetActive(false);
        fill(made);
        // The copy becomes the template and the working object goes at once, so that searches
        // through the scene don't find it. The copy is switched on again so that its clones start
        // active.
        GameObject template = Copier.Tree(made);
        DestroyNow(made);
        template.SetActive(true);
        return template;
    }

    /// <summary>
    /// Values are joined with spaces after the message, so Finish with True and 51 becomes "Finish
    /// True 51", while null values leave just "Close".
    /// </summary>
    void Open(int level) => game.Open(level, (path, arrived) => arrived(files.GetValueOrDefault(path)), (message, values) =>
        told.Add(message + (values is null ? "" : " " + string.Join(" ", values))));

    /// <summary>
    /// Counts its updates. Constructing it is enough to have it updated, as nothing here registers
    /// it.
    /// </summary>
    class Frames : SceneObject, IUpdate
    {
        public int count;
        public void Update() => count++;
    }

    [Fact]
    public void The_game_opens_runs_and_closes_also_the_second_time()
    {
        for (int opening = 1; opening <= 2; opening++)
        {
            // Emptied in each round, so that the list at the end holds the messages of one
            // opening.
            told.Clear();
            Open(3 + opening);
            Assert.Equal(GAME_STATE.PLAYING, game.State());
            var frames = new Frames();
            host.Step(4);
            // Four steps may give three updates, as the object is made between two frames.
            Assert.InRange(frames.count, 3, 4);
            Assert.Equal((3 + opening).ToString(), GameManager.Instance.gameCanvas.levelText.text);
            GI.Data.HookCount = 10 + opening;
            Assert.Equal(" " + (10 + opening), GameManager.Instance.gameCanvas.hookCountText.text);
            // A second opening must not leave the first one's manager or coroutine runner beside
            // the new one.
            Assert.Single(FindObjects<GameManager>());
            Assert.Single(FindObjects<SceneCoroutineMono>());
            Assert.Null(GameObject.Find("loader"));

            game.Pause();
            Assert.Equal(GAME_STATE.PAUSE, game.State());
            game.Reset();
            Assert.Equal(GAME_STATE.PLAYING, game.State());
            game.Success();
            game.Fail();
            game.Close();
            host.Step(2);
            Assert.Equal(["Finish True 51", "Finish False 51", "Close"], told);
            Assert.Empty(FindObjects<SceneCoroutineMono>());
            Assert.Equal(GAME_STATE.NONE, game.State());
        }
        Assert.Empty(warnings);
    }

    [Fact]
    public void The_lesson_does_not_begin_again_and_late_files_open_nothing()
    {
        Open(1);
        game.Pause();
        game.Reset();
        // In the lesson a reset doesn't lift the pause, whereas in the other levels above it
        // returns to PLAYING.
        Assert.Equal(GAME_STATE.PAUSE, game.State());
        game.Close();

        Action<EngineObject> late = null;
        // This loader keeps the callback instead of calling it, which holds the game in LOADING
        // until it is closed. The prefab handed over afterwards must not be instantiated.
        game.Open(2, (_, arrived) => late = arrived, (_, _) => { });
        Assert.Equal(GAME_STATE.LOADING, game.State());
        game.Close();
        late(files["riveradazo/goodminer/prefabs/goldminerenter.prefab"]);
        Assert.Null(FindObject<GameLoader>());
        Assert.Null(GameObject.Find("goldminerenter(Clone)"));
    }

    [Fact]
    public void A_broken_configuration_is_told_and_the_game_opens()
    {
        // One configuration is malformed JSON and the other is missing. Both are reported, and
        // neither keeps the game from reaching PLAYING.
        files[OreConfig.OreConfig_path] = Text("{");
        files.Remove(SummaryLevelConfig.SummaryConfig_path);
        Open(2);
        Assert.Equal(GAME_STATE.PLAYING, game.State());
        Expect(OreConfig.OreConfig_path);
        Expect(SummaryLevelConfig.SummaryConfig_path + " is missing");
        game.Close();
    }

    [Fact]
    public void Money_and_props_outlive_the_client_and_a_foreign_archive_does_not_count()
    {
        string archive = Folders.persistent + "/save.dat";
        SceneController.Instance.AttachScene(typeof(UniformScene));
        DataManager data = GI.Data;
        (data.money, data.prop2, data.FreePP) = (70, 4, false);
        // Two saves are started in a row, with 70 and then 90. Finish has to come before the file
        // is read, and the later value must win.
        ArchiveLocalRWTool.AsyncSaveArchive();
        data.money = 90;
        ArchiveLocalRWTool.AsyncSaveArchive();
        ArchiveLocalRWTool.Finish();
        Assert.StartsWith("{\"version\":\"1.0.0\",\"money\":90,\"prop1\":", File.ReadAllText(archive));

        (data.money, data.prop2, data.FreePP) = (0, 1, true);
        int changes = 0;
        GI.EventCtrl.AddEvent(typeof(EventConfig.RefreshMoneyEvent), _ => changes++);
        Assert.True(ArchiveLocalRWTool.TryReadArchive());
        // Reading restores the three values and raises the money event once.
        Assert.Equal((90, 4, false, 1), (data.money, data.prop2, data.FreePP, changes));
        // A negative amount is ignored and an equal one raises no event, so the count stays at 1.
        // Had -5 been stored, setting 90 again would have counted as a change.
        data.Money = -5;
        data.Money = 90;
        Assert.Equal((90, 1), (data.money, changes));

        // The archive written above has version 1.0.0. Another version is refused with a warning,
        // and its file is deleted, so it can't be read again later.
        File.WriteAllText(archive, "{\"version\":\"1.0.1\",\"money\":1}");
        Assert.False(ArchiveLocalRWTool.TryReadArchive());
        Assert.Equal(["存档的版本号不匹配，读取失败!"], warnings);
        Assert.False(ArchiveLocalRWTool.IsArchiveExsit() || File.Exists(archive));
    }

    [Fact]
    public void The_sound_settings_are_kept()
    {
        var first = new GameObject("AudioManager").AddComponent<AudioManager>();
        Assert.Equal((0.8f, 0.8f, true, true), (first.VolumeBGM, first.VolumeEffect, first.OpenBGMAudio, first.OpenEffectAudio));
        // 1.5 lies above the range and comes back as 1. The second AudioManager is made after
        // Load, so it shows what was kept and not what was in memory.
        GI.Settings.VolumeBGM = 1.5f;
        GI.Settings.SwitchEffectAudio = false;
        SettingData.Load();
        var second = new GameObject("AudioManager").AddComponent<AudioManager>();
        Assert.Equal((1, 0.8f, true, false), (second.VolumeBGM, second.VolumeEffect, second.OpenBGMAudio, second.OpenEffectAudio));
        second.PlayEffect("button.mp3");
        second.OpenEffectAudio = true;
        second.PlayEffect((SoundClip)null);
        Expect("音效_clip为 null，请检测");
    }

    [Fact]
    public void A_level_is_worth_what_its_ores_are()
    {
        SceneController.Instance.AttachScene(typeof(UniformScene));
        Open(2);
        var level = new LevelConfig([new() { Type = 2 }, new() { Type = 2 }, new() { Type = 1 }]);
        // Two small golds and a diamond: 100 + 100 + 450 = 650.
        Assert.Equal(650, level.GetTotalValue());
        // The "is var" pattern matches whatever it is given and just names the new object, so the
        // default branch isn't reached.
        Assert.Equal(("Diamond", 450, 0.5f), (new OreData(new OreDataBase { Type = 1, OreName = "Diamond" }) is var ore ? (ore.OreName, ore.Value, ore.Radius) : default));
        Assert.Equal([0, 27, 12], GI.Data.SummaryLevelConfig.OreWeightConfigs.Select(band => band[10].Weight));
        game.Close();
    }
}
