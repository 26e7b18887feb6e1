/*
 * Plays short silent clips through the shared sound manager and checks which players are busy,
 * reused or muted. The constructor registers the clips under their bundle paths before taking the
 * manager, and the tests ask for them by short names such as "Audio/hit". Time moves only through
 * host.Step. Manager and loader outlive a test, so Dispose clears both before the base class goes.
 */
using Engine.Testing;
using ZizedOzoziru.QoppCore;

namespace YebCore.Tests.QoppCore;

public class SoundManagerTests : EngineTest
{
    readonly SoundManager sounds;

    public SoundManagerTests()
    {
        // 4000 samples at 8000 a second last half a second, which the step counts below rely on.
        foreach (string name in new[] { "bgm.mp3", "bgm2.mp3", "hit.wav" }) BundleLoader.AddLoadedObject("assetbundle/audio/" + name, new SoundClip(new short[4000], 1, 8000));
        sounds = InstanceManager.Sound;
    }

    int players => sounds.GetComponents<SoundSource>().Length;

    public override void Dispose()
    {
        InstanceManager.Destroy();
        BundleLoader.Clear();
        base.Dispose();
    }

    [Fact]
    public void Silent_players_are_used_again()
    {
        int first = sounds.Play2DEffect("Audio/hit"), second = sounds.Play2DEffect("Audio/hit", 0.5f);
        Assert.Equal((true, true, 2), (sounds.Is2DEffectPlaying(first), sounds.Is2DEffectPlaying(second), players));
        host.Step(40);
        Assert.Equal((false, true), (sounds.Is2DEffectPlaying(first), sounds.Is2DEffectPlaying(second)));
        Assert.Null(sounds.GetAudioSource(first));
        sounds.Is2dEffectMute = true;
        int third = sounds.Play2DEffect("Audio/hit", true, 0, 0.5f);
        host.Step(90);
        // Still two components after three effects: the third took over the player whose clip had
        // ended.
        Assert.Equal((true, true, 2), (sounds.Is2DEffectPlaying(third), sounds.GetAudioSource(third).mute, players));
        sounds.StopAll2DEffect();
        Assert.False(sounds.Is2DEffectPlaying(third));

        // One without a clip is over at once.
        Assert.False(sounds.Is2DEffectPlaying(sounds.Play2DEffect("none")));
    }

    [Fact]
    public void Music_that_plays_goes_on()
    {
        sounds.PlayBackground("Audio/bgm", 0.5f);
        SoundSource music = sounds.GetComponent<SoundSource>();
        host.Step(10);
        float time = music.time;
        sounds.PlayBackground("Audio/bgm", 1);
        // Asking for the running clip again changes nothing, so the volume stays 0.5 although 1
        // was passed.
        Assert.Equal((time, 0.5f), (music.time, music.volume));
        sounds.PlayBackground("Audio/bgm2", 1);
        Assert.Equal((0f, 1f, true), (music.time, music.volume, music.loop));
        sounds.StopBackground();
        Assert.False(music.isPlaying);
    }
}
