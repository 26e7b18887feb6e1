/*
 * Checks three copies of one game library, Kelbrin, ZadeDud and lib_Fendral, each with a VorqGame
 * and managers of its own. A test puts the objects of one copy into the scene, lets the host step
 * until the game is set up and then uses its pools, managers, events, texts or sounds. Parts that
 * need data get it while their object is inactive, or before the game counts as set up.
 */
using Engine.Testing;
using vusk.MiniGameBase;
using Fendral = RiveraDazo.lib_Fendral;
using Fish = RiveraDazo.ZadeDud;
using Kelbrin = RiveraDazo.Kelbrin;

namespace Client.Tests.Kits;

/// <summary>What single copies of the game library do in their own way.</summary>
public sealed class CopiesTests : EngineTest
{
    sealed class Song : Kelbrin.Vorrik.VorqMonoSingleton<Song>;

    sealed class Hero : Fendral.Vorrik.VorqMonoSingleton<Hero>;

    [Fact]
    public void The_oldest_copy_waits_for_loaded_templates_and_takes_any_subscriber()
    {
        var answers = new List<System.Action<EngineObject>>();
        // Keeps the callbacks instead of answering them, so the test decides when a template is
        // loaded.
        LoadMgr.Instance.Create((_, answer) => answers.Add(answer));
        // The game stands elsewhere than its entry.
        new GameObject("game", typeof(Kelbrin.Vorrik.VorqGame));
        new GameObject("song", typeof(Song));
        var pools = new GameObject("pools");
        // Inactive until the list is set, so that the component does not wake without it.
        pools.SetActive(false);
        // Ball has to be loaded by its path. Nothing has neither object nor path; it must not
        // cause a request or hold up the start.
        pools.AddComponent<Kelbrin.Vorrik.VorqPoolMgr>().poolRefer = new Kelbrin.Refer.VorqReferSo
        {
            list = [new() { name = "Ball", guild = "1", notRealRefer = true, assetBundlePath = "balls/red" }, new() { name = "Nothing" }],
        };
        pools.SetActive(true);
        new GameObject("entry", typeof(Kelbrin.KelbrinGameEntry)).GetComponent<Kelbrin.KelbrinGameEntry>().StartInit();
        host.Step(10);
        Assert.False(Kelbrin.Vorrik.VorqGame.IsInited);
        // The start still waits after ten steps because Ball has no template. Answering the only
        // request lets it finish.
        Assert.Single(answers)(new GameObject("red"));
        host.Step(5);
        Assert.True(Kelbrin.Vorrik.VorqGame.IsInited);
        Assert.Equal("red(Clone)", Kelbrin.Vorrik.VorqGame.PoolObject("Ball").name);
        // An object that no pool lent is only warned about.
        Kelbrin.Vorrik.VorqGame.ReturnObject(new GameObject("stranger"));
        Assert.Contains("No pool contains the object: stranger", warnings);
        // Song sits on an object of its own, outside the game, and is found all the same.
        Assert.Equal("song", Kelbrin.Vorrik.VorqGame.GetMgr<Song>().transform.name);
        Kelbrin.Vorrik.VorqGame.GetMgrByName("Poem");
        Expect("mgr not exist : Poem");

        var bus = Kelbrin.Vorrik.VorqGame.GetMgr<Kelbrin.Vorrik.DelegateMgr>();
        int first = 0, second = 0;
        bus.SubAcion(pools, () => first++, "tick");
        // The same object already listens to this name, so the second action is not taken and one
        // fire raises first alone. Unsubscribing with null then takes off the object's action
        // without naming it.
        bus.SubAcion(pools, () => second++, "tick");
        bus.FireAction("tick");
        bus.UnSubAction(pools, null, "tick");
        bus.FireAction("tick");
        Assert.Equal((1, 0), (first, second));

        // Counts once in the next step. The handler is static, so it must go when the game is
        // destroyed, or the next game would call it again.
        Kelbrin.Vorrik.VorqGame.onUpdate += () => second++;
        host.Step();
        DestroyNow(GameObject.Find("game"));
        new GameObject("next game", typeof(Kelbrin.Vorrik.VorqGame));
        host.Step();
        Assert.Equal(1, second);
    }

    [Fact]
    public void Texts_of_the_fish_games_come_in_the_systems_language()
    {
        var texts = new GameObject("game", typeof(Fish.Vorrik.VorqGame)).AddComponent<Fish.VorqLocalizeMgr>();
        // The first line is blank, and the second names the columns.
        texts.LanguageCsv = new TextAsset("texts", "\nkey,CN,EN\nhi,你好,Hello\n"u8.ToArray());
        texts.GetComponent<Fish.Vorrik.VorqGame>().SetAsInstance();
        Fish.Vorrik.VorqGame.SetInited();
        host.Step();
        // Which text comes depends on the language of the system that runs the test, so both are
        // accepted.
        Assert.Contains(texts.GetTranslate("hi"), new[] { "你好", "Hello" });
    }

    [Fact]
    public void Scripts_make_and_name_the_parts_of_their_copy()
    {
        var coin = new GameObject("coin", typeof(SpriteRenderer));
        var root = new GameObject("game");
        // Name, templates and sounds are all set before the object is activated and its components
        // wake.
        root.SetActive(false);
        var game = root.AddComponent<Fendral.Vorrik.VorqGame>();
        game.VorqGamePath = new Fendral.VorqGamePath { gameName = "Hopper" };
        root.AddComponent<Fendral.VorqGameEntry>();
        root.AddComponent<Fendral.Vorrik.VorqPoolMgr>().poolRefer = new Fendral.Vorrik.VorqReferSo { data = [new() { key = "money", gameObject = coin.GetComponent<SpriteRenderer>() }] };
        var sounds = root.AddComponent<Fendral.UI.VorqSfxMgr>();
        sounds.prefab = new GameObject("player").AddComponent<SoundSource>();
        // 800 samples at 8000 a second on one channel: a tenth of a second of silence.
        sounds.dict["hop"] = new SoundClip(new short[800], 1, 8000);
        root.SetActive(true);
        host.Step(5);
        Assert.True(Fendral.Vorrik.VorqGame.IsInited);
        Assert.Equal(("Hopper", "Hopper"), (Fendral.VorqGamePath.GameNameStatic, Fendral.VorqGamePath.Instance.gameName));

        // Gives back the manager it was handed and files it under the name, by which GetMgr finds
        // it.
        Hero hero = Fendral.Vorrik.VorqGame.AddMgrByName(new GameObject("hero").AddComponent<Hero>(), "the hero");
        Assert.Equal(hero, game.GetMgr("the hero"));
        SpriteRenderer made = Fendral.Vorrik.VorqGame.PoolObject<SpriteRenderer>("money");
        Assert.NotEqual(coin, made.gameObject);
        Fendral.Vorrik.VorqGame.ReturnObject(made);
        // Another copy may be lent first, but the returned one has to come within two requests.
        Assert.Contains(made, new[] { 1, 2 }.Select(_ => Fendral.Vorrik.VorqGame.PoolObject<SpriteRenderer>("money")));

        var players = new HashSet<SoundSource>();
        for (int i = 0; i < 20; i++)
        {
            SoundSource player = sounds.PlaySfx("hop");
            players.Add(player);
            // Each player goes back at once, yet the twenty calls meet five different ones: the
            // pool lends them in turn instead of reusing the last.
            sounds.BackSfx(player);
        }
        Assert.Equal(5, players.Count);
        // A name with a null clip counts as missing: an error and no player.
        sounds.dict["lost"] = null;
        Assert.Null(sounds.PlaySfx("lost", false));
        Expect("Sound not found: lost");

        var seen = new List<object>();
        game.createLuaComponentDel = seen.Add;
        game.CreateLuaComponent(coin);
        Assert.Equal(coin, seen.Single());
        // Destroying the game also drops the script's delegate; the field can still be read
        // afterwards.
        DestroyNow(root);
        Assert.Null(game.createLuaComponentDel);
    }
}
