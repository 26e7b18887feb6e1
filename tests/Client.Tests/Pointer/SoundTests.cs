/*
 * Plays generated clips through the client's mixer and measures how loud its groups are, to check
 * music fades, volumes, mutes, channels and interface sounds. Samples have a constant value, so a
 * level can be compared directly with Loud. The constructor loads the mixer and resets the static
 * sound settings; tests call StartPlayer themselves, because some need sounds or volumes to be set
 * before a player exists. Clips load over several frames, so Until waits for an ID or a state
 * before Level is measured.
 */
using System.IO;
using System.Runtime.CompilerServices;
using System.Text;
using Client.Tests.Bundles;
using Ostrel.Base;
using Ostrel.Script;
using ChannelGroup = Ostrel.Script.SoundEngine.ChannelGroup;

namespace Client.Tests.Pointer;

/// <summary>Listens to the groups of the client's own mixer. Its clips are steady, so that each sample tells the volume.</summary>
public sealed class SoundTests : BundleTest
{
    /// <summary>
    /// The samples are 16384 of 32768, so a clip at full volume measures 0.5.
    /// </summary>
    const float Loud = 0.5f;

    readonly SoundMixer mixer;

    public SoundTests() : base([
        ("sound/main.mixer", File.ReadAllBytes(Path.Combine(Path.GetDirectoryName(ThisFile()), "../../../content/sound/main.mixer"))),
        ("art/sound/bgm/1.mp3", Steady(20)), ("art/sound/bgm/2.mp3", Steady(30)), ("art/sound/bgm/3.mp3", Steady(40)), ("art/sound/bgm/4.ogg", Steady(0.2f)),
        ("art/sound/hero/5.mp3", Steady(0.2f)), ("art/sound/ui/6.mp3", Steady(0.2f)), ("art/sound/ui/300001.mp3", Steady(0.2f))])
    {
        Begin();
        mixer = Load<SoundMixer>("sound/main.mixer");
        (SoundEngine.volumes, SoundEngine.muted) = (new float[4], new bool[4]);
    }

    /// <summary>
    /// The compiler fills in the path of this source file. The method is static because it is
    /// called in the arguments of the base constructor, before there is an instance.
    /// </summary>
    static string ThisFile([CallerFilePath] string path = null) => path;

    /// <summary>A wav file of one value, half of full scale.</summary>
    static byte[] Steady(float seconds)
    {
        const int rate = 8000;
        // The size in bytes, at two bytes for each sample: 0.2 seconds are 1600 samples or 3200
        // bytes.
        int size = (int)(seconds * rate) * 2;
        using var bytes = new MemoryStream();
        using var writer = new BinaryWriter(bytes, Encoding.ASCII);
        // Literals with u8 are written as bare bytes; a string would get a length in front and
        // break the header.
        writer.Write("RIFF"u8);
        // The size that follows RIFF leaves out the first 8 of the 44 header bytes, hence 36 plus
        // the data.
        writer.Write(36 + size);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write((short)1);
        writer.Write((short)1);
        writer.Write(rate);
        writer.Write(rate * 2);
        writer.Write((short)2);
        writer.Write((short)16);
        writer.Write("data"u8);
        writer.Write(size);
        for (int i = 0; i < size / 2; i++) writer.Write((short)16384);
        return bytes.ToArray();
    }

    void StartPlayer()
    {
        var player = new GameObject("Sound");
        // The object is inactive until the mixer is set and both components are there, so that
        // neither starts without the other.
        player.SetActive(false);
        player.AddComponent<SoundEngine>().mixer = mixer;
        player.AddComponent<MusicController>();
        player.SetActive(true);
        host.Step(2);
    }

    float Level(string group)
    {
        // Changes take a moment to be heard.
        host.Step(3);
        return mixer.FindGroups(group)[0].level;
    }

    [Fact]
    public void Tracks_fade_out_and_in()
    {
        StartPlayer();
        using var scripts = new ScriptRuntime();
        scripts.Run("told = {}  function tell(length) told[#told + 1] = length end");
        using var tell = scripts.Global<ScriptFunction>("tell");

        MusicController.SetBackgroundMusic(1, true, true, tell);
        Until(() => MusicController.PlayingID == 1);
        Assert.Equal(eMusicState.isBeginning, MusicController.musicState);
        // Half of the full level is the upper bound: the track has only begun to fade in.
        Assert.InRange(Level("Master/BGM"), 0.001f, Loud / 2);
        Until(() => MusicController.musicState == eMusicState.isPlaying);
        Assert.Equal(Loud, Level("Master/BGM"), 0.01f);

        MusicController.SetBackgroundMusic(2, true, true, tell);
        Until(() => MusicController.musicState == eMusicState.isStopping);
        // Track 3 is asked for while track 1 still fades out on behalf of track 2, so track 2 must
        // be skipped.
        MusicController.SetBackgroundMusic(3, true, false, tell);
        float softest = 1;
        Until(() =>
        {
            Assert.NotEqual(2, MusicController.PlayingID);
            // Keeps the lowest level seen during the change. It must come down to 2 percent of the
            // full level, which shows that the old track faded out before the new one came in.
            softest = MathF.Min(softest, mixer.FindGroups("Master/BGM")[0].level);
            return MusicController.PlayingID == 3 && MusicController.musicState == eMusicState.isPlaying;
        });
        Assert.InRange(softest, 0, Loud * 0.02f);
        Assert.Equal(Loud, Level("Master/BGM"), 0.01f);
        // The listener is told the lengths of tracks 1 and 3, 20 and 40 seconds; the 30 of the
        // skipped track isn't between them.
        Assert.Equal([20.0, 40.0], scripts.Run("return told[1], told[2], told[3]")[..2]);

        // Who sets the volume also says so, and is left alone.
        (MusicController.AS.volume, MusicController.musicState) = (0.5f, eMusicState.isPlaying);
        Assert.Equal(Loud / 2, Level("Master/BGM"), 0.01f);
    }

    [Fact]
    public void Volumes_count_from_before_the_start()
    {
        // A change of -6 decibels is a factor of about 0.5, hence Loud / 2 below.
        SoundEngine.SetVolume(ChannelGroup.BGM, -6);
        SoundEngine.SetMute(ChannelGroup.SFX, true);
        StartPlayer();
        MusicController.SetBackgroundMusic(1, true, true, null);
        MusicController.PlayFxAudio(6, false, true);
        Until(() => MusicController.musicState == eMusicState.isPlaying);
        Assert.Equal(Loud / 2, Level("Master/BGM"), 0.01f);
        Assert.Equal(0, Level("Master/SFX"));

        // A new volume must not undo the mute. It is kept and takes effect when the mute is
        // lifted.
        SoundEngine.SetVolume(ChannelGroup.SFX, 30);
        Assert.Equal(0, Level("Master/SFX"));
        var lines = new List<string>();
        Log.received += (text, _, _) => lines.Add(text);
        SoundEngine.SetMute(ChannelGroup.SFX, false);
        Assert.Contains("Set VolumeSFX to 30dB", lines);
        // No more than 20 decibels are heard, ten times as loud.
        Assert.Equal(Loud * 10, Level("Master/SFX"), 0.1f);
        // The volume is returned as it was set, not as the limited value that is heard.
        Assert.Equal(30, SoundEngine.GetVolume(ChannelGroup.SFX));
        // The name of the parameter decides what changes: the group given here is BGS, but it is
        // the level of SFX that falls.
        SoundEngine.SetFloat("Master/SFX/BGS", "VolumeSFX", -6);
        Assert.Equal(Loud / 2, Level("Master/SFX"), 0.01f);

        // What a game changes is gone with it.
        var game = new PlayScope("game");
        game.Begin();
        game.Run(() => SoundEngine.SetVolume(ChannelGroup.SFX, -80));
        // At -80 decibels the group is fully silent, not just very quiet.
        Assert.Equal(0, Level("Master/SFX"));
        game.End();
        // Ending the scope restores two separate things: the stored volume of 30, and the mixer's
        // own value of -6 that SetFloat had put in place without touching the stored one.
        Assert.Equal((30f, Loud / 2), (SoundEngine.GetVolume(ChannelGroup.SFX), MathF.Round(Level("Master/SFX"), 2)));

        // The arrays have four entries, so group 4 is out of range. Setting it is ignored, and
        // reading it gives 1 and not muted.
        SoundEngine.SetVolume((ChannelGroup)4, 5);
        Assert.Equal((1f, false), (SoundEngine.GetVolume((ChannelGroup)4), SoundEngine.GetMute((ChannelGroup)4)));
    }

    [Fact]
    public void Channels_play_by_number_and_give_old_bundles_back()
    {
        StartPlayer();
        MusicController.SetUISound(6);
        Until(() => MusicController.recordeUIID == 6);
        Assert.Equal(Loud, Level("Master/UI"), 0.01f);
        Until(() => !MusicController.uiAudio.isPlaying);
        MusicController.SetUISound(6);
        // No step lies between this and the call before, so a clip that is already loaded starts
        // within the call.
        Assert.True(MusicController.uiAudio.isPlaying, "what is there already plays at once");
        MusicController.SetUISound(300001);
        Until(() => MusicController.recordeUIID == 300001);
        // Once the channel has changed to another clip, the bundle of the old one must no longer
        // be referenced.
        Assert.Equal(0, AssetBundleManager.GetLoadState("art/sound/ui/6.mp3").m_ReferencedCount);

        MusicController.PlayBGSAudio(0);
        MusicController.PlayBGSAudio(4);
        MusicController.PlayHeroAudio(5);
        Until(() => MusicController.recordeBGSID == 4 && MusicController.recordeHEROID == 5);
        // Both clips last 0.2 seconds. After 60 steps the hero channel has ended while the
        // background one still sounds, so that one repeats.
        host.Step(60);
        Assert.False(MusicController.heroAudio.isPlaying);
        Assert.Equal(Loud, Level("Master/SFX/BGS"), 0.01f);
        MusicController.StopBGSAudio();
        Assert.Equal((0, 0f), (MusicController.recordeBGSID, Level("Master/SFX/BGS")));
    }

    [Fact]
    public void Elements_sound_when_released()
    {
        var canvas = new GameObject("Canvas", typeof(Canvas), typeof(CanvasRaycaster));
        new GameObject("Events", typeof(EventSystem));
        var element = new GameObject("Toggle", typeof(Image), typeof(Toggle));
        element.transform.SetParent(canvas.transform, false);
        var own = new GameObject("Own");
        // The element is set up while inactive and then activated before any player exists, so its
        // start-up has to cope without one.
        own.SetActive(false);
        var sound = own.AddComponent<UISound>();
        (sound.createAudioSource, sound.soundID, sound.MixerType) = (true, 6, UISound.eMixerType.CV);
        own.SetActive(true);
        StartPlayer();

        element.AddComponent<UISound>().soundID = 300001;
        Click(element.transform.position);
        Until(() => MusicController.recordeUIID == 300001);
        Until(() => !MusicController.uiAudio.isPlaying);
        Assert.True(element.GetComponent<Toggle>().isOn);
        // The first click has switched the toggle on. A click on it in that state must not start
        // the sound again.
        Click(element.transform.position);
        Assert.False(MusicController.uiAudio.isPlaying, "a toggle that is on is silent");

        // Its screen was there before the player.
        sound.Play();
        Until(() => sound.source.isPlaying);
        Assert.Equal(Loud, Level("Master/SFX/CV"), 0.01f);
        // Destroying the element must give back the bundle of the clip in its own source.
        DestroyNow(own);
        Assert.Equal(0, AssetBundleManager.GetLoadState("art/sound/ui/6.mp3").m_ReferencedCount);
    }

    [Fact]
    public void A_track_plays_also_when_its_listener_fails()
    {
        StartPlayer();
        using var scripts = new ScriptRuntime();
        scripts.Run("function tell() error('on purpose') end");
        using var tell = scripts.Global<ScriptFunction>("tell");
        // The second track shows that a failed listener doesn't keep the player from changing
        // tracks later. Each turn expects its own complaint.
        foreach (int track in new[] { 1, 2 })
        {
            MusicController.SetBackgroundMusic(track, true, true, tell);
            Until(() => MusicController.PlayingID == track && MusicController.musicState == eMusicState.isPlaying);
            Assert.Equal(Loud, Level("Master/BGM"), 0.01f);
            Expect("on purpose");
        }
    }

    void Click(Vector2 at)
    {
        // Press and release go into separate frames, at a place in screen pixels.
        Input.Inject(new(InputEvent.Kind.Press, at));
        host.Step();
        Input.Inject(new(InputEvent.Kind.Release, at));
        host.Step();
    }
}
