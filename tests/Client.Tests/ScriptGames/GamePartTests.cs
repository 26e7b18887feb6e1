using System.Collections.Generic;
using System.Linq;
using Engine.Testing;
using RiveraDazo.ZiraRudUdoduv.Script;
using vusk.DidoVizAze;
using vusk.RiruVade;
using VuzeDevuz3i;

namespace Client.Tests.ScriptGames;

public class GamePartTests : ScreenTest
{
    readonly List<string> heard = new();

    [Fact]
    public void Scripts_reach_the_parts_of_their_games()
    {
        using var scripts = new ScriptRuntime();
        scripts.SetGlobal("hear", state => { heard.Add(state.Read<string>(1)); return 0; });
        scripts.Run("""
            local vusk, parent = Native.vusk, Native.Engine.GameObject('parent')
            Native.Engine.GameObject('item').transform:SetParent(parent.transform)
            vusk.DozevuZer.PoolTool.TransformChildLoop(parent.transform, 2, function(child, i) hear('child ' .. i) end)
            local listener = vusk.ZerizEvozizid.AnimatorEventListener.Get(parent)
            local function done(text) hear('done ' .. text) end
            listener:RegisterAttackDone(done)
            listener:RegisterAttackDone(function() hear('too') end)
            listener:AttackDone('a')
            listener:UnRegisterAttackDone(done)
            listener:AttackDone('b')
            listener:AttackBegin('c')
            Native.RiveraDazo.ZiraRudUdoduv.Script.MonoUpdateHelper.AddOrGetHelper(parent):SetLuaUpdate(function(helper) hear(helper.name) end)
            local box = Native.RiveraDazo.ZiraRudUdoduv.Script.LuaPhysicsContainer.AddOrGetPhysicsContainer(parent)
            box:SetLuaTriggerEnter(function(other) hear('hit ' .. other.name) end)
            Native.vusk.MiniGameBase.Log.Warning('from a script')
            """);
        GameObject.Find("parent").GetComponent<LuaPhysicsContainer>().OnTriggerEnter(new GameObject("ball").AddComponent<SphereCollider>());
        host.Step();
        Assert.Equal(["child 0", "child 1", "done a", "too", "too", "hit ball", "parent"], heard);
        Assert.Equal(["from a script"], warnings);
        DestroyNow(GameObject.Find("parent"));
    }

    [Fact]
    public void A_figure_tells_script_functions_what_it_plays()
    {
        var figure = new GameObject("figure").AddComponent<BoneFigure>();
        figure.player.AddClip(new Clip { name = "wave", length = 0.1f });
        void Hear(string clip) => heard.Add(clip);
        Vusk_SkeletonCallEvents.CompleteTrackEntryDele(figure, Hear, true);
        Vusk_SkeletonCallEvents.CompleteTrackEntryDele(figure, Hear, false);
        Vusk_SkeletonCallEvents.CompleteTrackEntryDele(figure, Hear, false);
        Vusk_SkeletonCallEvents.DisposeTrackEntryDele(figure, clip => heard.Add("over " + clip), false);
        Vusk_SkeletonCallEvents.EndTrackEntryDele(figure, clip => heard.Add("end " + clip), false);
        figure.Play("wave");
        host.StepSeconds(0.2f);
        Assert.Equal(["wave", "wave", "end wave", "over wave"], heard);
        heard.Clear();
        Vusk_SkeletonCallEvents.CompleteTrackEntryDele(figure, Hear, true);
        figure.Play("wave");
        host.StepSeconds(0.2f);
        Assert.Equal("wave", heard[0]);
        Assert.Equal(3, heard.Count);
    }

    [Fact]
    public void The_joystick_shows_after_a_hold()
    {
        Image area = Add<Image>("area", canvas, width: 1080, height: 1920);
        area.gameObject.SetActive(false);
        var stick = area.gameObject.AddComponent<PlayerJoystickManager>();
        stick.mBg = Add<Rectangle>("back", canvas);
        stick.mDirection = Add<Rectangle>("arrow", stick.mBg);
        stick.mTouch = Add<Rectangle>("knob", stick.mBg);
        area.gameObject.SetActive(true);
        host.Step();
        Press(100, 50);
        Point(150, 50);
        Assert.False(stick.mBg.gameObject.activeSelf);
        host.StepSeconds(0.2f);
        Point(200, 50);
        Assert.True(stick.mBg.gameObject.activeSelf && PlayerJoystickManager._isDrag);
        Assert.Equal((new Vector3(100, 50, 0), new Vector3(30, 0, 0)), (stick.mBg.localPosition, stick.mTouch.localPosition));
        Assert.Equal(90, PlayerJoystickManager.PlayerDirection.eulerAngles.y, 2);
        Assert.Equal([0, 180, 270], new[] { Vector2.up, Vector2.down, Vector2.left }.Select(stick.getAngle));
    }

    [Fact]
    public void A_boss_flies_on_an_arc()
    {
        Vector3 speed = new GameObject("boss").AddComponent<BossCtrl>().findInitialVelocity(Vector3.zero, new Vector3(0, 0, 50), 5, 0);
        Assert.Equal(9.9f, speed.y, 1);
        Assert.Equal(50 / (2 * 1.0096f), speed.z, 1);
    }

    [Theory]
    [InlineData(100, "01230123")]
    [InlineData(-100, "3213213")]
    public void An_obstacle_goes_round_on_its_road(float speed, string expected)
    {
        var home = new GameObject("home");
        var road = new GameObject("road").AddComponent<MeshRenderer>();
        road.transform.SetParent(home.transform);
        road.sharedMesh = new Mesh { vertices = [new(-1, 0, 0), new(1, 0, 0), new(4, 0, 0), new(6, 0, 0), new(4, 0, 5), new(6, 0, 5), new(-1, 0, 5), new(1, 0, 5)] };
        var holder = new GameObject("obstacle");
        holder.SetActive(false);
        var obstacle = holder.AddComponent<Circle_obs>();
        (obstacle.road, obstacle.cubeObs, obstacle.speed) = (road.gameObject, new GameObject("cube"), speed);
        holder.SetActive(true);
        Assert.Equal([new(0, 0, 0), new(5, 0, 0), new(5, 0, 5), new(0, 0, 5)], obstacle.waypoints);
        string reached = "";
        for (int i = 0; i < 200 && reached.Length < expected.Length; i++)
        {
            host.Step();
            int at = obstacle.waypoints.IndexOf(obstacle.cubeObs.transform.position);
            if (at >= 0 && (reached.Length == 0 || reached[^1] != '0' + at)) reached += at;
        }
        Assert.Equal(expected, reached);
    }
}
