/*
 * Checks parts of the mini games: components that scripts reach through Native, figure callbacks,
 * the joystick, and movers and pickers in small scenes. Script functions and C# callbacks write to
 * the shared list heard, whose order shows who was called and when. Scenes are built by hand, with
 * objects often kept inactive until their fields are set, and then moved on frame by frame.
 */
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
        // Keeps the first argument as text. The returned 0 tells Lua that there are no results.
        scripts.SetGlobal("hear", state => { heard.Add(state.Read<string>(1)); return 0; });
        // The function done is kept in a local because unregistering needs the same function
        // again. After that, attack b reaches only the second listener, and AttackBegin has none
        // to tell.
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
            local row = parent:AddComponent(Native.UI.SceneUIExtendMini.ScrollRectItem)
            row.fdata = { price = 5 }
            assert(row.fdata.price == 5)
            Native.vusk.MiniGameBase.Log.Warning('from a script')
            """);
        // The contact is reported by hand, before any frame has run, so "hit ball" comes ahead of
        // the helper's first update.
        GameObject.Find("parent").GetComponent<LuaPhysicsContainer>().OnTriggerEnter(new GameObject("ball").AddComponent<SphereCollider>());
        host.Step();
        Assert.Equal(["child 0", "child 1", "done a", "too", "too", "hit ball", "parent"], heard);
        Assert.Equal(["from a script"], warnings);
        // The object goes before the runtime is disposed at the end of the method, as its
        // components still hold functions of that runtime.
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
        // End is told before disposal, although the disposal callback was registered first. The
        // three registrations of Hear bring two calls.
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
        // The flag is static and can stay set from an earlier stick; starting a new one has to
        // clear it.
        PlayerJoystickManager._isDrag = true;
        area.gameObject.SetActive(true);
        host.Step();
        Assert.False(PlayerJoystickManager._isDrag);
        Press(100, 50);
        // Moving at once shows nothing. The stick appears only for a move after the hold of 0.2
        // seconds.
        Point(150, 50);
        Assert.False(stick.mBg.gameObject.activeSelf);
        host.StepSeconds(0.2f);
        Point(200, 50);
        Assert.True(stick.mBg.gameObject.activeSelf && PlayerJoystickManager._isDrag);
        // The stick stands where the press began, not where the finger is. The finger is 100 to
        // the right of that, but the knob stops at 30.
        Assert.Equal((new Vector3(100, 50, 0), new Vector3(30, 0, 0)), (stick.mBg.localPosition, stick.mTouch.localPosition));
        Assert.Equal(90, PlayerJoystickManager.PlayerDirection.eulerAngles.y, 2);
        // Angles run clockwise from up, so left is 270 and not 90.
        Assert.Equal([0, 180, 270], new[] { Vector2.up, Vector2.down, Vector2.left }.Select(stick.getAngle));
    }

    [Fact]
    public void A_boss_flies_on_an_arc()
    {
        // To rise 5 units against a gravity of 9.81 takes an upward speed of √(2 · 9.81 · 5) ≈ 9.9
        // and 1.0096 seconds. The fall takes as long, so the 50 units forward are spread over
        // twice that time.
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
        // Each pair of vertices spans the road, and its middle becomes a waypoint: x from 4 to 6
        // gives 5.
        road.sharedMesh = new Mesh { vertices = [new(-1, 0, 0), new(1, 0, 0), new(4, 0, 0), new(6, 0, 0), new(4, 0, 5), new(6, 0, 5), new(-1, 0, 5), new(1, 0, 5)] };
        var holder = new GameObject("obstacle");
        holder.SetActive(false);
        var obstacle = holder.AddComponent<Circle_obs>();
        (obstacle.road, obstacle.cubeObs, obstacle.speed) = (road.gameObject, new GameObject("cube"), speed);
        holder.SetActive(true);
        Assert.Equal([new(0, 0, 0), new(5, 0, 0), new(5, 0, 5), new(0, 0, 5)], obstacle.waypoints);
        string reached = "";
        // The limit of 200 frames ends the loop if the obstacle never gets round.
        for (int i = 0; i < 200 && reached.Length < expected.Length; i++)
        {
            host.Step();
            int at = obstacle.waypoints.IndexOf(obstacle.cubeObs.transform.position);
            // Only an exact stop on a waypoint counts, and staying there for several frames is
            // noted once. The comparison turns the index into its digit's character code.
            if (at >= 0 && (reached.Length == 0 || reached[^1] != '0' + at)) reached += at;
        }
        Assert.Equal(expected, reached);
    }

    [Fact]
    public void Two_slaps_at_once_are_one_with_both_hands()
    {
        var player = new GameObject("player", typeof(Animator)).AddComponent<PlayerAniCtrl>();
        player.m_Animator = player.GetComponent<Animator>();
        Transform right = new GameObject("right").transform, left = new GameObject("left").transform;
        right.position = Vector3.right;
        left.position = Vector3.left;
        player.PlayCtrl(false, right);
        host.StepSeconds(0.1f);
        // The second slap comes 0.1 seconds after the first, so both hands are marked as hitting
        // without the two-handed move. Further down no time passes between the calls, and that
        // move is played.
        player.PlayCtrl(false, left);
        host.StepSeconds(0.1f);
        Assert.True(player.isHitLeft && player.isHitRight && !player.isPlayTwoHand);
        player.PlayHansEnd();
        player.PlayCtrl(true, right);
        player.PlayCtrl(true, left);
        host.StepSeconds(0.1f);
        Assert.True(player.isPlayTwoHand);
    }

    [Fact]
    public void A_figure_of_balls_follows_its_mesh_and_falls_apart()
    {
        var figure = new GameObject("figure").AddComponent<SkinnedMeshRenderer>();
        figure.transform.localScale = Vector3.one * 2;
        figure.sharedMesh = Shapes.Get(ShapeKind.Cube);
        var ball = new GameObject("ball", typeof(Body));
        // Kinematic balls stay where they are put until Boom lets them fall.
        ball.GetComponent<Body>().isKinematic = true;
        var balls = new ZozirEzodo3V.afd_BakeMesh();
        balls.GeneratePoint(ball, figure.gameObject, new GameObject("balls").transform);
        Assert.Equal(figure.sharedMesh.vertexCount, balls.list_Obj.Count);
        Vector3 corner = balls.list_Obj[0].transform.position;
        // The cube's corners lie 0.5 from its centre, so the doubled scale puts them at 1.
        Assert.Equal(1, System.MathF.Abs(corner.x), 3);

        figure.transform.position = Vector3.up * 5;
        // Moving the figure alone doesn't move the balls; they take the new places in this call.
        balls.RefreshPoint();
        Assert.Equal(corner + Vector3.up * 5, balls.list_Obj[0].transform.position);
        balls.Boom();
        host.StepSeconds(0.5f);
        // Half a second of free fall is about 1.2 units, well past the half unit asked for here.
        Assert.True(balls.list_Obj[0].transform.position.y < corner.y + 4.5f);
    }

    [Fact]
    public void The_block_under_a_point_of_the_screen_is_found()
    {
        var camera = new GameObject("camera").AddComponent<Camera>();
        camera.orthographic = true;
        camera.transform.position = new Vector3(0, 0, -10);
        var pick = camera.gameObject.AddComponent<VivodEraru.VivodEraruRayhsis>();
        (pick.sceneCamera, pick._layer) = (camera, 1);
        var block = new GameObject("block", typeof(BoxCollider2D));
        block.transform.position = new Vector3(1, 2, 0);
        // The block reaches half a unit around (1, 2), so (1.3, 2.3) lies on it, away from its
        // centre, while the origin lies outside.
        Assert.Equal("block", pick.GetHit(camera.WorldToScreenPoint(new Vector3(1.3f, 2.3f, 0))).collider.name);
        Assert.False(pick.GetHit(camera.WorldToScreenPoint(Vector3.zero)));
    }

    [Fact]
    public void Small_parts_of_the_scenes()
    {
        var route = new GameObject("route", typeof(MeshRenderer));
        // Held inactive so that the component starts with its shader and the length of 7 in place;
        // that length is read back from the material.
        route.SetActive(false);
        var flow = route.AddComponent<vusk.Vantor.Route>();
        flow.shader = Shader.Find("Unlit");
        route.transform.localScale = new Vector3(1, 1, 7);
        route.SetActive(true);

        var tile = new GameObject("tile").AddComponent<AddPlane>();
        tile.player = new GameObject("player").transform;
        tile.player.position = new Vector3(9, 0, -11);

        var blade = new GameObject("blade").AddComponent<BladeRoadMove>();
        (blade.EndPosiotn, blade.frequency) = (3, 0.5f);
        host.Step(2);
        Assert.Equal(7, route.GetComponent<MeshRenderer>().sharedMaterial.GetFloat("_LengthScale"));
        // The tile moves in steps of 20 to the place nearest the player: 9 stays at 0 and -11 goes
        // to -20.
        Assert.Equal(new Vector3(0, 0, -20), tile.transform.position);
        host.StepSeconds(1);
        Assert.Equal(-3, blade.transform.localPosition.x, 0);
        // Half a second takes the blade from one end to the other, so a frequency of 0.5 is the
        // duration of one crossing.
        host.StepSeconds(0.5f);
        Assert.Equal(3, blade.transform.localPosition.x, 0);
    }
}
