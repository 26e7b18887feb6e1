/*
 * Builds small scenes by hand to check the parts that surround a battle: light groups, tap
 * handlers, the places of summoned creatures, the camera's target group, the stage's event
 * handlers and the dim plane. A test makes its objects, calls the part directly and moves time on
 * with host.Step where the part works over frames. Expect names a message that the steps before it
 * are meant to log. Several objects are kept inactive while they are set up, so that their
 * components wake only once their fields are filled.
 */
using Engine;
using Engine.Testing;
using Ostrel.Base;
using Ostrel.Battle;

namespace Battle.Tests.Stage;

/// <summary>Lights, taps, the camera's weights and the dark plane, each alone.</summary>
public class StagePartTests : EngineTest
{
    [Fact]
    public void Of_each_kind_of_lights_one_group_is_on()
    {
        var lights = new GameObject("Lights").AddComponent<LightController>();
        LightGroup Group(LightController.ConflictType kind) => new() { mainLight = new GameObject("Light").AddComponent<Light>(), confilictLayer = kind };
        // Index 1 and index 3 share a kind and so compete, index 0 is alone in its kind, and the
        // null at index 2 is a slot that a call may still point at.
        lights.lightGroup = [Group(LightController.ConflictType.skill), Group(LightController.ConflictType.node), null, Group(LightController.ConflictType.node)];
        // One character for each index, with '-' for a null group too, so the position in the text
        // is the index in the list.
        string On() => string.Concat(lights.lightGroup.Select(group => group is { } g && g.mainLight.gameObject.activeSelf ? 'x' : '-'));
        lights.SwitchLight(0); // Before the start, which switches all others off.
        host.Step(1);
        Assert.Equal("x---", On());
        lights.SwitchLight(1);
        // Group 3 puts out group 1, which is of the same kind, while group 0 of the other kind
        // stays lit: "x--x".
        lights.SwitchLight(3);
        Assert.Equal("x--x", On());
        // The index only picks the kind. Group 1 is already dark, yet the call puts out group 3.
        lights.TurnOffLight(1); // The one of its kind that is on.
        Assert.Equal("x---", On());
        // An index past the end and an empty slot must end in a logged message and not in an
        // exception.
        lights.TurnOffLight(7);
        lights.SwitchLight(2);
        lights.SwitchLight(7);
        Expect("index =2");
        Expect("index =7");
        lights.lightGroup.Clear();
        lights.SwitchLight(0);
        Expect("Light group has none");
    }

    [Fact]
    public void The_newest_tap_handler_is_asked_first_and_may_leave_and_fail()
    {
        var input = new GameObject("Input").AddComponent<BattleInput>();
        string asked = "";
        // Declared before it is assigned, because the handler names itself in order to deregister.
        BattleInput.ClickHandler once = null;
        once = _ => { asked += "c"; input.DeregisterOnClickHandler(once); throw new InvalidOperationException("a fault of the last"); };
        input.RegisterOnClickHandler(_ => { asked += "a"; return false; });
        input.RegisterOnClickHandler(_ => { asked += "b"; return true; });
        input.RegisterOnClickHandler(once);
        // The first click asks c, which leaves the list and throws, then b, which returns true and
        // so keeps a from being asked. The second click finds b as the newest. Together that makes
        // "cbb".
        input.ExcuteOnClick(default);
        input.ExcuteOnClick(default);
        Assert.Equal("cbb", asked);
        Expect("a fault of the last");
    }

    [Fact]
    public void A_creature_shows_once_it_is_born_also_in_a_replay_and_in_the_next_battle()
    {
        var place = new GameObject("Place").AddComponent<BattleActorNode>();
        place.card = new GameObject("Wolf").AddComponent<Card>();
        var made = new GameObject("Creatures");
        // Kept inactive until nodeList is set, so that the manager wakes with its places known.
        made.SetActive(false);
        var creatures = made.AddComponent<BattleWeaponManager>();
        creatures.nodeList = [null, place];
        made.SetActive(true);
        // Three ways to begin again. The check at the top of a round proves what the round before
        // did, and the check after the loop proves the last one.
        foreach (Action again in new[] { creatures.Reset, creatures.Clear, creatures.LayoutLoaded })
        {
            Assert.False(place.gameObject.activeSelf);
            // Position 0 is a null place, 1 is the real one and 2 lies beyond the list. Only 1 can
            // show anything, and the others must do no harm.
            for (int position = 0; position < 3; position++) creatures.WeaponBorn(position, "");
            Assert.True(place.gameObject.activeSelf);
            creatures.NotifyBattleEnd();
            again();
        }
        Assert.False(place.gameObject.activeSelf);
        Assert.Equal(place, creatures.GetSummonedNode(1)); // The next part of a battle keeps the stage, and needs its places.
    }

    [Fact]
    public void The_camera_leans_towards_those_who_act_until_it_recovers()
    {
        var camera = new GameObject("Group").AddComponent<BattleCameraGroupController>();
        camera.targetGroup = camera.gameObject.AddComponent<TargetGroup>();
        BattleActorNode[] nodes = new[] { "A", "B", "C" }.Select(name => new GameObject(name).AddComponent<BattleActorNode>()).ToArray();
        // With no members yet there is nothing to weigh, so the call only logs that the target
        // group is empty.
        camera.AttackFouces(nodes[0]);
        Expect("目标组为空");
        // The number given here is the radius: the centre later reads "1/0.5", while the actors
        // added without one read 2.
        camera.Add(new GameObject("Center").transform, 0.5f);
        camera.Add(nodes[0]);
        camera.Add(nodes[1]);
        string Weights() => string.Join(" ", camera.targetGroup.members.Select(member => member.target.name + member.weight + "/" + member.radius));
        // Taken before anyone acts, as Recover has to bring back exactly this.
        string rest = Weights();
        camera.AttackFouces(nodes[0]);
        camera.DefendFouces(nodes[1]);
        // The defender is raised to 1.5 while the attacker and the centre stand at 1. The radii do
        // not change.
        Assert.Equal("Center1/0.5 A1/2 B1.5/2", Weights());
        // C was never added to the group, so this also covers a caster that the camera does not
        // hold.
        camera.SkillFouces(nodes[2]);
        Assert.Equal(BattleCameraGroupController.ChangState.waitting, camera.cState);
        camera.Recover();
        Assert.Equal(rest, Weights());
        // Stop takes the actors out of the group and leaves the centre in it.
        camera.Stop();
        Assert.Equal("Center1/0.5", Weights());
    }

    [Fact]
    public void A_stage_rides_with_the_battle_that_it_stands_in_and_hears_nothing_in_its_pool()
    {
        var stage = new GameObject("Stage");
        // Inactive first, since no player exists yet for the switcher to register with.
        stage.SetActive(false);
        stage.AddComponent<LayoutTimelineSwicher>();
        // The second round has a new player, so a stage that held on to the first one would fail
        // here.
        for (int battle = 0; battle < 2; battle++)
        {
            BattlePlayer player = new GameObject("Battle").AddComponent<BattlePlayer>();
            stage.SetActive(true);
            // No frame is stepped: the handler has to come and go within SetActive itself.
            Assert.True(player.internalHandlers.ContainsKey("PreCamera"));
            stage.SetActive(false);
            Assert.False(player.internalHandlers.ContainsKey("PreCamera"));
            DestroyNow(player.gameObject);
        }
    }

    [Fact]
    public void The_stage_darkens_behind_the_chosen_and_clears_again()
    {
        // A static switch, put back in the finally block so that other tests do not run with the
        // effect on.
        Config.EnableDimEffect = true;
        try
        {
            var player = new GameObject("Battle").AddComponent<BattlePlayer>();
            var plane = new GameObject("DimPlane", typeof(SpriteRenderer), typeof(DimPlaneConfig)).GetComponent<SpriteRenderer>();
            plane.transform.SetParent(player.transform);
            var dim = player.gameObject.AddComponent<DimPlaneRenderer>();
            dim.SetBattlePlayer(player);
            SpriteRenderer Actor(uint role)
            {
                var actor = new GameObject("Actor").AddComponent<SpriteRenderer>();
                // Each actor gets a material of its own, because the render queue is compared
                // between the two.
                actor.sharedMaterial = new Material(Shader.Find("Figure"));
                for (int i = 0; i < 2; i++) // The second record replaces the first, which may have lifted the actor.
                    dim.AddDimObject(new() { roleId = role, rootObj = actor.gameObject, dimSortingLayerName = "Top", dimPlaneRenderer = dim });
                return actor;
            }
            // Role 1 is lit, so the first actor is the chosen one and role 2 is left behind the
            // plane.
            player.lightTargetsSet.Add(1);
            SpriteRenderer chosen = Actor(1), other = Actor(2);
            string own = other.sortingLayerName;
            int called = 0;
            Action count = () => called++;
            // The same action is handed over twice, here and in the next call, and has to run once
            // only.
            dim.AddAnimationCompleteAction(count);
            Assert.True(dim.SetDimPlaneActive(true, false, count));
            host.Step(7);
            // After 7 frames the plane is about half way to 0.75, which would be 0.375. The chosen
            // one is already lifted and the action has not run yet.
            Assert.InRange(plane.color.a, 0.3f, 0.5f);
            Assert.Equal(("Top", own, 0), (chosen.sortingLayerName, other.sortingLayerName, called));
            // The plane would cover what is drawn with all that is solid.
            Assert.True(chosen.sharedMaterial.renderQueue > Shader.LastOpaqueQueue && other.sharedMaterial.renderQueue <= Shader.LastOpaqueQueue);
            host.Step(7);
            // After 14 frames the fade is over: full darkness, one call, and no fading reported.
            Assert.Equal((0.75f, 1, false), (plane.color.a, called, dim.IsFading()));

            player.lightTargetsSet.Clear();
            // A completion action that throws is logged, and the clearing must still reach its
            // end.
            dim.SetDimPlaneActive(false, false, () => throw new InvalidOperationException("no curtain"));
            host.Step(5);
            Assert.Equal("Top", chosen.sortingLayerName); // Nobody sinks before the plane is gone.
            host.Step(10);
            Expect("no curtain");
            Assert.Equal((own, other.sharedMaterial.renderQueue, false, 0f), (chosen.sortingLayerName, chosen.sharedMaterial.renderQueue, plane.enabled, plane.color.a));

            // Whatever ends the player's tasks, as a skip does: no stage stays half dark.
            dim.SetDimPlaneActive(true, false, null);
            host.Step(5);
            player.ClearBattle();
            host.Step(20);
            // The fade was 5 frames old when the battle was cleared, and it still runs on to its
            // full 0.75.
            Assert.Equal(0.75f, plane.color.a);

            // Without a length, while the battle is paused.
            (DimPlaneRenderer.dimPlaneInfo.duration, Clock.timeScale) = (0, 0);
            dim.SetDimPlaneActive(false, false, null);
            // With no length and a stopped clock, three frames must be enough to bring the plane
            // to 0.
            host.Step(3);
            Assert.Equal(0, plane.color.a);
            dim.Clear();
        }
        finally { Config.EnableDimEffect = false; }
    }
}
