/*
 * Plays the same demo for eight frames under a headless host and under a stepped window host, and
 * requires equal journals. The first host is disposed before the second is made. The later checks
 * read the headless journal alone, as both are equal by then.
 */
using Gallery;

namespace Engine.Tests;

public class CallbackDemoTests
{
    [Fact]
    public void Callbacks_come_alike_with_and_without_a_window()
    {
        Log.toConsole = false;
        string[] headless, windowed;
        using (var host = new HeadlessHost())
        {
            var demo = Demo.Open<Callbacks>();
            host.Step(8);
            headless = demo.journal.ToArray();
        }
        using (var host = new WindowHost(new Window("test", new Vector2Int(90, 160), screenNeeded: false), stepped: true))
        {
            var demo = Demo.Open<Callbacks>();
            for (int i = 0; i < 8; i++) host.StepFrame();
            windowed = demo.journal.ToArray();
        }
        Assert.Equal(headless, windowed);
        Assert.Equal(["0 child Awake", "0 child OnEnable", "0 parent Awake", "0 parent OnEnable"], headless[..4]);
        // Skips to the entry that announces the immediate destruction; the callbacks must follow
        // it directly, with nothing between.
        Assert.Equal(["3 destroy parent, now", "3 parent OnDisable", "3 parent OnDestroy"], headless.SkipWhile(l => !l.Contains("now")).Take(3));
        Assert.DoesNotContain(headless, l => l.Contains("sleeper"));
    }
}
