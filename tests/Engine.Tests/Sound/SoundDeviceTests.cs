/*
 * Plays a short sound in a host that runs by the real clock and measures when it ends. Player
 * starts it, watches it in Update and quits, which lets host.Run return to the test.
 */
namespace Engine.Tests;

/// <summary>With a real clock sounds go to the sound card, or to nowhere at the same pace.</summary>
public class SoundDeviceTests
{
    sealed class Player : Component
    {
        public double took;
        SoundSource source;
        double start;

        public override void Start()
        {
            source = gameObject.AddComponent<SoundSource>();
            // 4000 samples at 8000 a second are half a second.
            source.PlayOnce(new SoundClip(new short[4000], 1, 8000));
            start = Clock.realtimeSinceStartup;
        }

        public override void Update()
        {
            took = Clock.realtimeSinceStartup - start;
            // The limit of 5 seconds keeps a sound that never ends from hanging the test.
            if (!source.isPlaying || took > 5) Application.Quit();
        }
    }

    [Fact]
    public void Half_a_second_of_sound_ends_after_half_a_second_with_or_without_a_card()
    {
        using var host = new WindowHost(new Window("test", new Vector2Int(90, 160), screenNeeded: false));
        var player = new GameObject("player").AddComponent<Player>();
        host.Run();
        Assert.InRange(player.took, 0.4, 1.5);
    }
}
