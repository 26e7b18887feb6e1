/*
 * Tests the sound of mini games next to that of the client, along with vibration and the notch
 * offset. The constructor builds the mixer and the client's sound objects, and Make builds a
 * game's controller, which mutes the client's music and switches off its listener for as long as
 * it lives. Tests with Messy go through MiniGames to see that sound left behind by a careless game
 * is ended. Expect names a log message that the step before it must have caused.
 */
using Engine.Testing;
using Ostrel.Script;
using vusk;
using vusk.MiniGameBase;
using HostMusic = Ostrel.Script.MusicController;
using MusicController = vusk.MiniGameBase.MusicController;

namespace Client.Tests.Games;

public class MusicTests : EngineTest
{
    readonly SoundListener ear;
    readonly SoundMixer mixer = new();

    public MusicTests()
    {
        // UI and BGM hang below Master, BGS and CV below SFX; the tests compare these paths and
        // names.
        SoundGroup master = mixer.AddGroup("Master"), effects = mixer.AddGroup("SFX", master);
        foreach (string name in new[] { "UI", "BGM" }) mixer.AddGroup(name, master);
        foreach (string name in new[] { "BGS", "CV" }) mixer.AddGroup(name, effects);
        foreach (string name in SoundEngine.volumeProperty) mixer.Expose(name, master);

        var client = new GameObject("Client sound");
        // Inactive until the mixer is set, so that SoundEngine wakes up with it.
        client.SetActive(false);
        client.AddComponent<SoundEngine>().mixer = mixer;
        ear = client.AddComponent<SoundListener>();
        client.AddComponent<HostMusic>();
        client.SetActive(true);
        host.Step();
    }

    /// <summary>
    /// 48000 samples at 48000 a second make one second of silence, the length that PlayFX reports
    /// below.
    /// </summary>
    static SoundClip Clip(string name) => new(new short[48000], 1, 48000) { name = name };

    static MusicController Make()
    {
        var music = new GameObject("Game sound").AddComponent<MusicController>();
        // "wild" is there twice, first without a clip; asking for it must find the entry that has
        // one.
        music.BGM = [new() { Name = "calm", audioClip = Clip("a") }, new() { Name = "wild" }, new() { Name = "wild", audioClip = Clip("b") }];
        music.FX = [new() { Name = "hit", audioClip = Clip("c") }];
        music.UI = [new() { Name = "click", audioClip = Clip("d") }];
        return music;
    }

    [Fact]
    public void The_clients_sound_is_silent_while_a_games_own_plays()
    {
        MusicController music = Make();
        host.Step();
        // The first entry starts by itself and loops.
        Assert.True(music.BGM_AS.isPlaying && music.BGM_AS.loop && music.BGM_AS.clip.name == "a");
        Assert.Equal("Master/BGM", music.GetBGMAudioMixer().path);
        Assert.Equal("Master/SFX", music.FX_AS.Single().group.path);
        Assert.True(HostMusic.AS.mute && !ear.enabled);

        music.SetBackgroundMusic("wild", true, false);
        Assert.Equal("b", music.BGM_AS.clip.name);
        music.PlayFX("hit");
        Assert.True(music.FX_AS[0].isPlaying);
        float length = 0;
        music.PlayFX("hit", Vector3.zero, seconds => length = seconds);
        Assert.Equal(1, length);
        music.PlayUI("click");
        Expect("FX -- click == null");
        music.SetBackgroundMusic("none", true, true);
        Expect("bgm -- none == null");

        // Destroying the controller gives the client its music and listener back.
        DestroyNow(music.gameObject);
        Assert.True(!HostMusic.AS.mute && ear.enabled && MusicController.Instance == null);
    }

    [Fact]
    public void A_new_controller_stays_known_when_the_one_before_goes()
    {
        MusicController before = Make(), now = Make();
        // The older controller must not clear the instance when it goes, since that is already the
        // newer one.
        DestroyNow(before.gameObject);
        Assert.Same(now, MusicController.Instance);
    }

    /// <summary>Closes without taking its objects down.</summary>
    sealed class Messy(System.Action make) : IFGame
    {
        System.Action<string, object[]> messager;
        public void Open(int levelId, System.Action<string, System.Action<EngineObject>> loader, System.Action<string, object[]> messager)
        {
            this.messager = messager;
            make();
        }
        public GAME_STATE State() => GAME_STATE.PLAYING;
        public void Reset() { }
        public void Pause() { }
        public void Resume() { }
        public void Fail() { }
        public void Close() => messager("Close", null);
    }

    [Fact]
    public void Music_that_a_closed_game_left_behind_ends()
    {
        var game = new Messy(() => Make());
        // The second round shows that leftovers of the first do not disturb a new opening.
        for (int i = 0; i < 2; i++)
        {
            // Messy does not call its loader, so null will do.
            MiniGames.Open(game, 1, null, (_, _) => { });
            host.Step(2);
            Assert.True(HostMusic.AS.mute && !ear.enabled);
            MiniGames.Close(game);
            Assert.True(!HostMusic.AS.mute && ear.enabled);
            // The controller's object is gone as soon as Close returns, without a further step.
            Assert.DoesNotContain(FindObjects<SoundSource>(), s => s.name == "Game sound");
        }
    }

    /// <summary>
    /// A plain source that loops a long clip is treated as music, and a short clip as an effect,
    /// looping or not.
    /// </summary>
    [Theory]
    [InlineData(16, true, "BGM")]
    [InlineData(1, true, "SFX")]
    [InlineData(1, false, "SFX")]
    public void The_players_volumes_are_meant_for_the_plain_sounds_of_games_too(int seconds, bool loops, string heard)
    {
        short[] loud = new short[seconds * 48000];
        // Samples other than zero make the level of the group that carries the sound rise above 0,
        // which is how it is recognised.
        Array.Fill(loud, (short)16000);
        MiniGames.Open(new Messy(() =>
        {
            var source = new GameObject("plain").AddComponent<SoundSource>();
            (source.loop, source.playOnStart, source.clip) = (loops, false, new SoundClip(loud, 1, 48000));
            source.Play();
        }), 1, null, (_, _) => { });
        host.Step(3);
        Assert.Equal([heard], from g in mixer.groups where g.name is "UI" or "BGM" or "SFX" && g.level > 0 select g.name);
    }

    [Fact]
    public void A_player_finds_its_clips_by_place_and_name()
    {
        var player = new GameObject("Player").AddComponent<AudioPlayer>();
        // The empty third entry makes index 2 valid but without a clip, while index 3 is past the
        // end and is logged.
        player.clipList = new List<SoundClip> { Clip("a"), Clip("b"), null };
        player.SwitchByName("b");
        // Switching only selects the clip; PlayByIndex selects and starts it.
        Assert.True(player.audoiSource.clip.name == "b" && !player.audoiSource.isPlaying);
        player.PlayByIndex(0);
        Assert.True(player.audoiSource.clip.name == "a" && player.audoiSource.isPlaying);
        player.Stop();
        player.PlayOneShotByIndex(2);
        player.PlayOneShotByIndex(3);
        Expect("索引值不正确: 3");
        player.PlayByName("c");
        Expect("找不到对应名字的Audio: c");
        Assert.False(player.audoiSource.isPlaying);
    }

    [Fact]
    public void Vibrations_reach_the_phone()
    {
        MiniVibration.PlayConstant(0.5f, 1, 0.2f);
        MiniVibration.PlayPreset(MiniVibration.PresetType.SoftImpact);
        // The first argument of PlayConstant arrives last in the record. Only the last two entries
        // are compared, as the record may hold earlier calls.
        Assert.Equal([new HapticCall(HapticKind.Constant, -1, 1, 0.2f, 0.5f), new HapticCall(HapticKind.Preset, 8)], Haptics.record.TakeLast(2));
    }

    [Fact]
    public void Interfaces_keep_below_a_notch()
    {
        Ostrel.Sdk.BasicPhone.Register();
        com.notch.NotchHelper.hasNotch = false;
        // The offset is static and outlives a call. It is cleared again before the last check so
        // that 80 must come from the device list, which decides when hasNotch is null.
        CheckNotchHelper.offset = 0;
        Assert.Equal((0, false), (CheckNotchHelper.CheckNotch(), CheckNotchHelper.isNotch));
        com.notch.NotchHelper.hasNotch = true;
        Assert.Equal((80, true), (CheckNotchHelper.CheckNotch(), CheckNotchHelper.isNotch));
        com.notch.NotchHelper.hasNotch = null;
        CheckNotchHelper.offset = 0;
        CheckNotchHelper.externDevices = [.. CheckNotchHelper.externDevices, Device.model];
        Assert.Equal(80, CheckNotchHelper.CheckNotch());
        // Takes the added model off the static list again, so that it does not affect later tests.
        CheckNotchHelper.externDevices = CheckNotchHelper.externDevices[..^1];
    }
}
