/*
 * Tests the scenes that an ultimate skill shows over the battle, from loading through play and
 * fade to removal. BattleOutsideSkillManager loads a scene into the one BattleOutsideScene holder
 * and calls back; Show starts play from that callback. The static scene switch is replaced by one
 * that writes "on" and "off" to told, so tests can follow the order. Each test makes the holder
 * itself when it needs one, as its absence is a case of its own.
 */
using Ostrel.Base;
using Ostrel.Battle;
using Ostrel.Script;

namespace Battle.Tests;

public sealed class OutsideSkillTests : EffectTest
{
    readonly BattleOutsideSkillManager manager;
    readonly List<string> told = new();

    public OutsideSkillTests()
    {
        manager = new GameObject("Screen").AddComponent<BattleOutsideSkillManager>();
        (manager.mask, manager._canvasGroup) = (Part("mask", manager.gameObject), manager.gameObject.AddComponent<CanvasGroup>());
        BattleOutsideSkillManager.sceneSwitchCall = on => told.Add(on ? "on" : "off");
    }

    static void MakeHolder() => new GameObject("Holder").AddComponent<BattleOutsideScene>();

    /// <summary>
    /// A template as the manager expects it, with a director, a control and a child named "camera".
    /// The director does not start by itself, so play begins only through the manager.
    /// </summary>
    static GameObject Scene(string name, double length, bool withCamera = true)
    {
        var scene = new GameObject(name);
        TimelineDirector director = scene.AddComponent<TimelineDirector>();
        (director.timeline, director.playOnStart) = (new Timeline { length = length }, false);
        scene.AddComponent<OutSideEffectControl>();
        if (withCamera) Part("camera", scene).AddComponent<Camera>();
        return scene;
    }

    void Show(GameObject scene) => manager.TryLoadSkill(scene, _ => manager.BegainPlay());

    [Fact]
    public void A_scene_plays_fades_and_leaves()
    {
        MakeHolder();
        // Half a second is long enough to see the scene at full strength after three frames and
        // short enough to end within the 40 frames of the loop below.
        GameObject scene = Scene("scene", 0.5);
        Show(scene);
        Assert.Equal((true, true), (manager.mask.activeSelf, manager.IsPlaying()));
        host.Step(3);
        Assert.Equal(1, manager._canvasGroup.alpha);
        Assert.NotNull(BattleOutsideScene.instance.m_camera.targetTexture);
        float least = 1;
        for (int i = 0; i < 40 && manager.mask.activeSelf; i++)
        {
            // Read before each step, so after the loop it holds the last alpha at which the mask
            // was still on. A value from 0.01 to 0.9 shows that the scene faded and was not just
            // cut.
            least = manager._canvasGroup.alpha;
            host.Step();
        }
        Assert.InRange(least, 0.01f, 0.9f);
        Assert.True(BattleOutsideScene.instance.targetObject == null);
        Assert.Equal(["off", "on", "off"], told); // The first stop belongs to the state "loading", in which a manager begins.

        Show(scene);
        Show(scene);
        // The second Show meets a scene that is still playing: it is switched off before the new
        // one goes on. Skip passes over the three entries checked above.
        Assert.Equal(["on", "off", "on"], told.Skip(3));
        manager.Clear();
        Assert.False(manager.IsPlaying());
        Expect("找不到Director，跳过动画");
    }

    /// <summary>
    /// Goes through the gaps one by one: no holder, no camera, play without a scene, no callback.
    /// Each must give its message and leave the manager fit for the next case.
    /// </summary>
    [Fact]
    public void What_is_missing_is_told()
    {
        Show(Scene("early", 1));
        Expect("BattleOutsideScene");
        manager.Clear(); // A battle without a holder must still be put away.
        MakeHolder();
        Show(Scene("blind", 1, withCamera: false));
        Expect("[Outside Skill] Load faild!!!! camer=[False]，dir=[True]");
        manager.BegainPlay();
        Expect("没有文件，停止播放");
        manager.TryLoadSkill(Scene("mute", 1), null);
        Expect("回调参数缺失。");
        // What the callback throws reaches the caller, but the scene must not stay in the holder
        // because of it.
        Assert.Throws<InvalidOperationException>(() => manager.TryLoadSkill(Scene("broken", 1), _ => throw new InvalidOperationException()));
        Assert.True(BattleOutsideScene.instance.targetObject == null);
    }

    /// <summary>
    /// The same template is shown twice with the pool on, so the second showing may reuse the first
    /// copy. Source and targets are changed on the template in between, and the copy must report
    /// the new ones: first with one target, then second with two.
    /// </summary>
    [Fact]
    public void A_scene_from_the_pool_knows_the_present_actors()
    {
        MakeHolder();
        GameObjectPool.GetPrefabPool().SetActive(PoolType.OutsideSkill, true);
        GameObject scene = Scene("scene", 1);
        OutSideEffectControl control = scene.GetComponent<OutSideEffectControl>();
        var seen = new List<(BattleActorNode, int)>();
        OutSideEffectControl.luaEnableFunction = (_, source, dest) => seen.Add((source, dest.Count));
        BattleActorNode first = Node(0, 0, 0), second = Node(1, 0, 0);
        foreach (BattleActorNode caster in new[] { first, second })
        {
            (control.source, control.dest) = (caster, caster == first ? [second] : [first, second]);
            Show(scene);
            host.Step(2);
            manager.StopPlay();
        }
        Assert.Equal([(first, 1), (second, 2)], seen);
    }

    /// <summary>
    /// The speed chooses the scene if both are there; if only one is, it is shown at either speed.
    /// So the third row gets "quick" at normal speed and the fourth "normal" at top speed.
    /// </summary>
    [Theory]
    [InlineData(true, true, false, "normal")]
    [InlineData(true, true, true, "quick")]
    [InlineData(false, true, false, "quick")]
    [InlineData(true, false, true, "normal")]
    public void A_battle_at_top_speed_shows_the_quick_scene(bool normal, bool quick, bool fast, string wanted)
    {
        MakeHolder();
        var timeline = new Timeline();
        OutsideSkillTrack track = timeline.Add(new OutsideSkillTrack { player = new GameObject("Player").AddComponent<BattlePlayer>() });
        track.player.isMaxSpeed = fast;
        track.Add(new OutsideSkillClip { SkillObjectNormal = normal ? Scene("normal", 1) : null, SkillObjectQuick = quick ? Scene("quick", 1) : null }, 0, 0.2);
        var director = new GameObject("Caster").AddComponent<TimelineDirector>();
        director.timeline = timeline;
        // Binds the track to the manager on which it shows its scene, so this has to come before
        // Play.
        director.SetBinding(track, manager);
        director.Play();
        host.Step(3);
        Assert.Equal(wanted + "(Clone)", BattleOutsideScene.instance.targetObject.name);
        // By now the clip of 0.2 seconds is over, and with its end the scene must have left the
        // holder.
        host.Step(15);
        Assert.True(BattleOutsideScene.instance.targetObject == null);
    }

    [Fact]
    public void Screens_reach_the_battle()
    {
        BattleActorNode node = Node(4, 0, 0);
        var effect = new GameObject("Effect");
        // Inactive until bodyEffects is filled, so that the config does not wake without its
        // parts.
        effect.SetActive(false);
        SkillEffectConfig config = effect.AddComponent<SkillEffectConfig>();
        config.bodyEffects = [new() { m_Effect = Part("body", effect) }];
        effect.SetActive(true);
        UIInterface.CallEffectConfigTweak(config, node);
        host.Step();
        Near(new Vector3(4, 0, 0), config.bodyEffects[0].m_Effect.transform.position);
        // The cache may be cleared without a player and with one that never fought; neither call
        // may throw.
        UIInterface.ClearAllSkillInfoCacheInf(null);
        UIInterface.ClearAllSkillInfoCacheInf(new GameObject("Player").AddComponent<BattlePlayer>());
    }
}
