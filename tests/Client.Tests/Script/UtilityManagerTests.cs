/*
 * Checks UtilityManager's frame rate, single instance and switching of components by class, and
 * the time scale rules of TSControllerManeger. Most tests build a fresh manager on its own object
 * and drive it by direct calls or counted frames. Clock is static, so values set there outlive the
 * objects that set them.
 */
using Engine.Testing;
using Ostrel.Base;
using Ostrel.Script;

namespace Client.Tests.Script;

public sealed class UtilityManagerTests : EngineTest
{
    /// <summary>
    /// A pause lowers the rate to 2. On return a rate of 11 or more is restored, while 10 and -1
    /// come back as 30.
    /// </summary>
    [Theory]
    [InlineData(60, 60)]
    [InlineData(11, 11)]
    [InlineData(10, 30)]
    [InlineData(-1, 30)]
    public void The_frame_rate_falls_in_the_background_and_comes_back(int before, int after)
    {
        var manager = new GameObject("Utility").AddComponent<UtilityManager>();
        Clock.targetFrameRate = before;
        manager.OnApplicationPause(true);
        Assert.Equal(2, Clock.targetFrameRate);
        manager.OnApplicationPause(false);
        Assert.Equal(after, Clock.targetFrameRate);
    }

    [Fact]
    public void A_second_manager_is_refused_and_leaves_the_log_file_alone()
    {
        var first = new GameObject("First").AddComponent<UtilityManager>();
        // Taken before the second manager exists, so the last assert shows that the refused one
        // didn't replace the logger.
        LogDebug logger = LogDebug.Instance;
        new GameObject("Second").AddComponent<UtilityManager>();
        host.Step(2);
        Expect("已经存在UtilityManager组件，节点名:First");
        Assert.Same(first, UtilityManager.GetInstance());
        Assert.Same(logger, LogDebug.Instance);
    }

    [Fact]
    public void Components_of_a_class_switch_together()
    {
        var manager = new GameObject("Utility").AddComponent<UtilityManager>();
        var light = new GameObject("Light").AddComponent<Light>();
        var camera = new GameObject("Camera").AddComponent<Camera>();
        manager.AddComponent(light);
        manager.AddComponent(light);
        manager.AddComponent(camera);
        manager.EnableComponentType(typeof(Light), false);
        Assert.Equal((false, true), (light.enabled, camera.enabled));
        // The answer is true only when the component is asked to be on and its class isn't
        // switched off: the light is refused, the camera gets what was asked.
        Assert.Equal((false, false, true), (manager.OnEnabledComponent(light, true), manager.OnEnabledComponent(camera, false), manager.OnEnabledComponent(camera, true)));
        manager.EnableComponentType(typeof(Light), true);
        Assert.True(light.enabled);
    }

    /// <summary>
    /// Its hook lets a test run code in the middle of a switch, at the moment the component is
    /// enabled.
    /// </summary>
    sealed class Lamp : Component
    {
        public Action lit;
        public override void OnEnable() => lit?.Invoke();
    }

    [Fact]
    public void A_component_switched_on_may_add_another()
    {
        var manager = new GameObject("Utility").AddComponent<UtilityManager>();
        Lamp[] lamps = [.. Enumerable.Range(0, 3).Select(_ => new GameObject("Lamp").AddComponent<Lamp>())];
        manager.AddComponent(lamps[0]);
        manager.AddComponent(lamps[1]);
        manager.EnableComponentType(typeof(Lamp), false);
        // Adds to the manager's lamps while it is going through them. The lamp after the first
        // must still be switched on.
        lamps[0].lit = () => manager.AddComponent(lamps[2]);
        manager.EnableComponentType(typeof(Lamp), true);
        Assert.True(lamps[1].enabled);
    }

    [Fact]
    public void The_frame_rate_is_told_twice_a_second()
    {
        var manager = new GameObject("Utility").AddComponent<UtilityManager>();
        int told = 0;
        manager.RegisterFPSListener(() => told++);
        // 125 frames are a little over two seconds, so reports every half second make four.
        host.Step(125);
        Assert.Equal(4, told);
        Assert.InRange(manager.CurrentFps, 58u, 64u);
    }

    [Fact]
    public void A_clip_rules_the_time_scale_until_it_ends()
    {
        TSControllerManeger scale = TSControllerManeger.Instance;
        scale.SetTimeScaleByGame(0.5f);
        scale.SetTimeScaleByTimelineTrack(2, 3);
        // While the clip rules, the game's new value is only remembered as the origin scale and
        // Clock keeps 1.
        scale.SetTimeScaleByGame(0.8f);
        Assert.Equal((1, 0.8f), (Clock.timeScale, scale.GetOriginTimeScale()));
        // The end counts only near the 3 given with the clip: 3.1 is too far off, while 3.001
        // matches and brings the remembered 0.8 into force.
        scale.ResetTimeScaleTrack(3.1, 2);
        Assert.Equal(1, Clock.timeScale);
        scale.ResetTimeScaleTrack(3.001, 2);
        Assert.Equal(0.8f, Clock.timeScale);
        Assert.False(scale.TimeScaleIsEquals());
        Expect("--------->0.8         1");
    }
}
