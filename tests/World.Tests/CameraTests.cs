/*
 * Drives camera controllers with injected pointer events or direct calls, runs a counted number of
 * frames and compares the pose. Pointer sends an event and steps once, and MapCamera adds the map
 * controller and lets a frame pass, so gestures read as a list of positions. Further tests cover
 * curve and route building, a clock-like sprite, fields bound by name, and fish and guards that
 * move by themselves. The host, camera, scripts and collected messages come from the base class; a
 * message that a test provokes is taken up with Expect or looked for in the lists.
 */
namespace Map.Tests;

public class CameraTests : MapTest
{
    /// <summary>
    /// Steps a frame after the event, so that a press, a move and a release fall into separate
    /// frames. Inject alone, as used for the second finger, leaves the event to be handled together
    /// with the next one.
    /// </summary>
    void Pointer(InputEvent.Kind kind, float x, float y)
    {
        Input.Inject(new(kind, new Vector2(x, y)));
        host.Step();
    }

    WorldMapCamCtrl MapCamera()
    {
        var control = camera.gameObject.AddComponent<WorldMapCamCtrl>();
        host.Step();
        return control;
    }

    [Fact]
    public void The_map_slides_under_the_finger_glides_on_and_stays_within_its_range()
    {
        WorldMapCamCtrl control = MapCamera();
        Pointer(InputEvent.Kind.Press, 800, 960);
        // Ten moves of 50 pixels to the left. The camera goes the other way, to a greater x,
        // because the ground follows the finger; its height stays at 100.
        for (int x = 750; x >= 300; x -= 50) Pointer(InputEvent.Kind.Move, x, 960);
        float dragged = camera.transform.position.x;
        Assert.InRange(dragged, 0.1f, 5.8f);
        Assert.Equal(100, camera.transform.position.y);
        Pointer(InputEvent.Kind.Release, 300, 960);
        // The camera must travel on after the release, which is why rest is greater than dragged,
        // and must have stopped within 80 frames, which the further 30 confirm.
        host.Step(80);
        float rest = camera.transform.position.x;
        Assert.True(rest > dragged);
        host.Step(30);
        Assert.Equal(rest, camera.transform.position.x);

        // Two fingers are the scripts' business.
        Input.Inject(new(InputEvent.Kind.FingerDown, new Vector2(700, 960), 1));
        Pointer(InputEvent.Kind.Press, 300, 960);
        Pointer(InputEvent.Kind.Move, 900, 960);
        Input.Inject(new(InputEvent.Kind.FingerUp, new Vector2(700, 960), 1));
        Pointer(InputEvent.Kind.Release, 900, 960);
        Assert.Equal(rest, camera.transform.position.x);

        // Turning touch off is counted: after two calls with false, a single true does not yet
        // bring it back, so the drag of 600 pixels changes nothing.
        control.EnableTouch(false);
        control.EnableTouch(false);
        control.EnableTouch(true);
        Pointer(InputEvent.Kind.Press, 300, 960);
        Pointer(InputEvent.Kind.Move, 900, 960);
        Pointer(InputEvent.Kind.Release, 900, 960);
        Assert.Equal(rest, camera.transform.position.x);
        // The first of these evens out the count; the second is one too many and is reported.
        // Touch must work again afterwards, as the next gesture relies on it.
        control.EnableTouch(true);
        control.EnableTouch(true);
        Expect("WorldMapCamCtrl EnableTouch");

        // A window opens under the finger; the click that closes it is no throw.
        Pointer(InputEvent.Kind.Press, 300, 960);
        Pointer(InputEvent.Kind.Move, 400, 960);
        control.EnableTouch(false);
        // This release comes while touch is off, so the controller does not see the gesture end.
        // The speed gathered by the move must not be left over to throw the camera once touch is
        // on again.
        Pointer(InputEvent.Kind.Release, 400, 960);
        Pointer(InputEvent.Kind.Press, 400, 960);
        rest = camera.transform.position.x;
        control.EnableTouch(true);
        Pointer(InputEvent.Kind.Release, 400, 960);
        host.Step(10);
        Assert.Equal(rest, camera.transform.position.x);
    }

    /// <summary>
    /// A move of length 0 is expected to call back at once, so the half second move to (50, 50)
    /// begins inside the first MoveTo. The second MoveTo must end that inner move without its
    /// callback, and 60 frames are long enough for a surviving one to show.
    /// </summary>
    [Fact]
    public void A_move_that_begins_in_the_callback_of_one_without_length_can_be_ended()
    {
        var control = camera.gameObject.AddComponent<Controller.CameraController>();
        control.MoveTo(1, 1, 0, () => control.MoveTo(50, 50, 0.5f, () => Assert.Fail("It was ended")));
        control.MoveTo(2, 3, 0, null);
        host.Step(60);
        Assert.Equal(new Vector2(2, 3), control.GetPosition());
    }

    [Fact]
    public void A_flight_arrives_exactly_and_calls_back_once()
    {
        // Also before its first frame.
        var control = camera.gameObject.AddComponent<WorldMapCamCtrl>();
        int calls = 0;
        control.SetSmoothMove(new Vector3(3, 50, 2), new Vector3(60, 0, 0), 1, () => calls++);
        // Half of the one second flight at 60 frames a second, so x is near 1.5, half of 3. The
        // next 40 frames run past the end, where the position must be exact and the callback must
        // have come once.
        host.Step(30);
        Assert.InRange(camera.transform.position.x, 1.3f, 1.7f);
        host.Step(40);
        Assert.Equal((new Vector3(3, 50, 2), 1), (camera.transform.position, calls));
        // The camera is already at this place, so the callback comes within the call, with no
        // frame between. The new angle is not taken up: x stays at 60 degrees.
        control.SetSmoothMove(new Vector3(3, 50, 2), Vector3.zero, 1, () => calls++);
        Assert.Equal((60, 2), ((int)MathF.Round(camera.transform.eulerAngles.x), calls));
    }

    /// <summary>
    /// Runs the same gesture with a listener that works and one that throws. The camera must move
    /// alike in both cases, and an error is logged just in the second.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)] // Whoever is told of it fails.
    public void A_camera_slides_along_z_and_glides_to_a_stop(bool fails)
    {
        var control = camera.gameObject.AddComponent<DragCameraCtrl>();
        control.moveRange = new Vector2(-100, 100);
        float told = 0;
        control.valueChanged = value =>
        {
            // Stored before the throw, so the value can be checked in both cases.
            told = value;
            if (fails) throw new InvalidOperationException("bad listener");
        };
        Pointer(InputEvent.Kind.Press, 500, 500);
        // Ten pixels are too few to count as a drag, which keeps a slightly shaky click a click.
        Pointer(InputEvent.Kind.Move, 500, 510);
        Assert.False(control.IsHaveDrag());
        Pointer(InputEvent.Kind.Move, 500, 520);
        Pointer(InputEvent.Kind.Move, 500, 620);
        // The listener hears the place within moveRange as a fraction: (-2 + 100) / 200 = 0.49.
        Assert.Equal((-2, 0.49f), (camera.transform.position.z, told));
        Pointer(InputEvent.Kind.Release, 500, 620);
        host.Step(80);
        float rest = camera.transform.position.z;
        Assert.InRange(rest, -20, -10);
        host.Step(10);
        Assert.Equal(rest, camera.transform.position.z);
        // RemoveAll takes the expected errors out of the list and tells whether there were any, in
        // one step.
        Assert.Equal(fails, errors.RemoveAll(e => e.Contains("bad listener")) > 0);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)] // Whoever is told of it fails.
    public void A_camera_turns_within_its_limits_and_back(bool fails)
    {
        // Null when nothing should fail, so the run with false also covers a controller without
        // listeners. Otherwise it is a script function that raises an error when called.
        ScriptFunction listener = fails ? (ScriptFunction)scripts.Run("return function() error('bad listener') end")[0] : null;
        CameraDragCtrl.luaMouseDownFunction = CameraDragCtrl.luaMouseMoveFunction = CameraDragCtrl.luaMouseUpFunction = listener;
        camera.transform.eulerAngles = new Vector3(20, 30, 0);
        camera.gameObject.AddComponent<CameraDragCtrl>();
        Pointer(InputEvent.Kind.Press, 500, 900);
        Pointer(InputEvent.Kind.Move, 500, 890);
        Pointer(InputEvent.Kind.Move, 525, 400);
        // Gives the camera time to reach its angles, 8 degrees further in x and 5 in y for a pull
        // of 500 pixels down and 25 across. After the release it turns back to where it started.
        host.Step(100);
        Assert.Equal(28, camera.transform.eulerAngles.x, 0.01f);
        Assert.Equal(35, camera.transform.eulerAngles.y, 0.01f);
        Pointer(InputEvent.Kind.Release, 525, 400);
        host.Step(100);
        Assert.Equal(20, camera.transform.eulerAngles.x, 0.01f);
        Assert.Equal(30, camera.transform.eulerAngles.y, 0.01f);
        Assert.Equal(fails, errors.RemoveAll(e => e.Contains("bad listener")) > 0);
        // The listeners are static and would stay set for later tests.
        CameraDragCtrl.luaMouseDownFunction = CameraDragCtrl.luaMouseMoveFunction = CameraDragCtrl.luaMouseUpFunction = null;
    }

    /// <summary>
    /// Camera z from -10 to 0 corresponds to path z from 0 to 10. At -5 the camera is level with
    /// the middle point, so it takes that point's x of 2 and keeps its own height and z.
    /// </summary>
    [Fact]
    public void A_camera_follows_a_path_as_its_z_changes()
    {
        var path = new GameObject("path").transform;
        foreach (Vector3 place in new Vector3[] { new(0, 0, 0), new(2, 0, 5), new(0, 0, 10) })
        {
            var point = new GameObject("point").transform;
            point.SetParent(path);
            point.position = place;
        }
        camera.transform.SetPose(new Vector3(0, 16, -5), Rotation.Euler(new Vector3(45, 0, 0)));
        var helper = new GameObject("helper").AddComponent<CameraCurvePathHelper>();
        (helper.pathRoot, helper.tranCamera) = (path, camera.transform);
        // The path and camera are assigned after the component was added, so a frame passes before
        // the helper is asked for anything.
        host.Step();
        helper.UpdateCameraPosByZ();
        Assert.True(Vector3.Distance(new Vector3(2, 16, -5), camera.transform.position) < 0.001f);
        Assert.Equal(-10, helper.GetCameraMoveMinZ(), 0.001f);
        Assert.Equal(0, helper.GetCameraMoveMaxZ(), 0.001f);
    }

    /// <summary>
    /// Three points give 3 * 2 + 1 = 7 control points: the points themselves at 0, 3 and 6, with
    /// two handles between neighbours. At the ends the handle falls together with the point.
    /// </summary>
    [Fact]
    public void Curves_pass_through_their_points()
    {
        List<Vector3> path = [new(0, 0, 0), new(2, 0, 5), new(0, 0, 10)];
        List<Vector3> control = BezierCurveTool.GenerateBezier3ControlPoints(path);
        Assert.Equal(7, control.Count);
        Assert.Equal((path[0], path[1], path[2]), (control[0], control[3], control[6]));
        Assert.Equal((control[0], control[5]), (control[1], control[6]));
        Assert.Equal(path[1], BezierCurveTool.RecursiveBezier(control, 3, 6, 0));
        // The number of points is not simply the number asked for: 4 gives 5, 10 gives 10, and 0
        // still gives the two ends.
        Assert.Equal([5, 10, 2], new[] { 4, 10, 0 }.Select(n => BezierCurveTool.GenerateBezierPath(control, 0, 3, n).Count));
        // Equal points have no direction between them; the handles must come out as zero and not
        // as NaN, which would fail the comparison.
        Assert.All(BezierCurveTool.GenerateBezier3ControlPoints([default, default, default]), p => Assert.Equal(default, p));
    }

    [Fact]
    public void A_level_route_has_even_dots_between_its_nodes()
    {
        GameObject Template(string name) => new(name, typeof(Rectangle));
        var route = new GameObject("route").AddComponent<SceneDrawLine>();
        (route.levelPrefab, route.pathPrefab, route.pathNodePrefab) = (Template("level"), Template("dot"), Template("group"));
        (route.levelNode, route.pathNode, route._SegmentNum) = (new GameObject("levels"), new GameObject("paths"), 3);
        route.bgRoot = (Rectangle)Template("ground").transform;
        route.bgRoot.sizeDelta = new Vector2(100, 1200);
        // Without level nodes there is nothing to connect, so the call reports that and returns.
        // Nodes come first, then paths.
        route.CreatePathPreByLevelPos();
        Expect("没有关卡节点");
        route.CreateAllNode();
        route.CreatePathPreByLevelPos();
        float[] heights = route.pathNode.transform.GetChild(0).Cast<Transform>().Select(t => t.position.y - 150).ToArray();
        Assert.Equal((2, 11), (route.pathNode.transform.childCount, heights.Length));
        Assert.InRange(heights[0], 70, 80);
        // Neighbouring dots are 24 to 29 apart. SkipLast leaves out the final gap, which may
        // differ.
        Assert.All(heights.Zip(heights.Skip(1)).SkipLast(1), pair => Assert.InRange(pair.Second - pair.First, 24, 29));
        // A second build on top of existing paths is refused; the exception is part of the
        // contract.
        Assert.Throws<ArgumentException>(route.CreatePathPreByLevelPos);
        route.ClearAllAssect();
        Assert.Equal(0, route.levelNode.transform.childCount);
    }

    /// <summary>
    /// Each of the three points gives two vertices, and the texture coordinate carries the distance
    /// along the way: 10 + 10 = 20 at the last one.
    /// </summary>
    [Fact]
    public void A_way_on_the_map_is_built_once_and_shortens_by_a_number()
    {
        var way = new GameObject("way").AddComponent<RouteLine>();
        way.points = [new(0, 0, 0), new(0, 0, 10), new(10, 0, 10)];
        way.Build();
        Mesh mesh = way.GetComponent<MeshRenderer>().sharedMesh;
        Assert.Equal((6, 20), (mesh.vertexCount, mesh.GetUVs(0)[5].x));
        // The outer edge of the bend lies farther out, so that both legs are equally wide.
        Assert.Equal(MathF.Sqrt(2), mesh.normals[2].magnitude, 0.001f);
        way.Follow(4, 10, 2);
        // Read without a frame in between, so Follow has set the number in the material at once.
        Assert.Equal(14, way.GetComponent<MeshRenderer>().sharedMaterial.GetFloat("_Passed"));
    }

    [Theory]
    [InlineData(1, 4)]
    [InlineData(0.5f, 8)]
    [InlineData(0.25f, 4)]
    [InlineData(0, 0)]
    public void A_sprite_fills_like_a_clock(float amount, int points)
    {
        var ring = new GameObject("ring", typeof(MeshRenderer));
        ring.GetComponent<MeshRenderer>().sharedMaterial = new Material("Sprite");
        var filled = ring.AddComponent<Ostrel.Render.FilledSprite>();
        filled.sprite = new Sprite(Picture.white, new Rect(0, 0, 1, 1), default, 1);
        filled.fillDirection = Ostrel.Render.FilledSprite.FillDirection.Bottom;
        // Differs from the amounts in the table, so the next line is a real change and the count
        // comes from a rebuilt mesh.
        filled.fillAmount = 0.9f;
        filled.fillAmount = amount;
        Assert.Equal(points, filled.currentVertCount);
        var copy = Copy(ring).GetComponent<Ostrel.Render.FilledSprite>();
        // The copy needs a mesh of its own; a shared one would change the first ring's vertex
        // count here.
        copy.fillAmount = 0.6f;
        Assert.Equal(points, ring.GetComponent<MeshRenderer>().sharedMesh.vertexCount);
        // Amounts above 1 are cut to 1.
        filled.fillAmount = 7;
        Assert.Equal(1, filled.fillAmount);
    }

    /// <summary>
    /// Shows the ways to name an object. Underscores in a field name separate the steps of a path,
    /// so list_title_Object finds title below list; a path in the attribute replaces the field
    /// name. The last field has no object.
    /// </summary>
    class Panel
    {
        [EmbbedUI] public GameObject list_title_Object = null;
        [EmbbedUI("list/title")] public Camera eye = null;
        [EmbbedUI] public Transform missing = null;
    }

    [Fact]
    public void Marked_fields_find_their_objects()
    {
        GameObject root = new("root"), list = new("list"), title = new("title", typeof(Camera));
        list.transform.SetParent(root.transform);
        title.transform.SetParent(list.transform);
        var panel = new Panel();
        EmbbedUI.MakeEmbbedUI(panel, root);
        Assert.Same(title, panel.list_title_Object);
        Assert.Same(title.GetComponent<Camera>(), panel.eye);
        // A field without an object gives a warning and does not stop the others from being
        // filled.
        Assert.Contains("object not found,from:root typeName:Transform, goName:missing,fielinfo:missing", warnings);
    }

    [Fact]
    public void Fish_and_guards_keep_moving()
    {
        var pool = new GameObject("pool", typeof(BoxCollider)).AddComponent<SceneFishPool>();
        pool.GetComponent<BoxCollider>().size = new Vector3(6, 2, 4);
        (pool.fishObj, pool.fishCount) = ([new GameObject("fish")], 5);
        var group = new GameObject("group");
        var place = new GameObject("place").transform;
        place.position = new Vector3(0, 0, 30);
        group.transform.SetParent(place);
        group.SetActive(false);
        var guard = group.AddComponent<SceneGuard>();
        guard.patrolPaths = [new GameObject("a").transform, new GameObject("b").transform, new GameObject("c").transform];
        (guard.patrolPaths[1].position, guard.patrolPaths[2].position) = (new Vector3(4, 0, 0), new Vector3(8, 0, 0));
        // The guard is active only from here, when its three patrol points are set and placed.
        group.SetActive(true);
        var seen = new HashSet<int>();
        for (int i = 0; i < 100; i++)
        {
            host.Step(20);
            // Samples the guard's target every 20 frames; all three indices must turn up over the
            // 2000 frames.
            seen.Add(guard.m_curPathIndex);
        }
        Assert.Equal(3, seen.Count);
        // The group hangs below a parent at z 30, so z 0 shows that patrol points are followed in
        // world space.
        Assert.Equal(0, group.transform.position.z, 0.001f);
        // The pool is 6 wide, so a fish may be at most 3 from its middle.
        Assert.All(pool.transform.Cast<Transform>(), fish => Assert.InRange(fish.localPosition.x, -3, 3));
        Assert.True(pool.transform.Cast<Transform>().Select(f => f.localPosition).Distinct().Count() == 5);

        // Hidden while it rests and shown again, a fish still goes one way at a time.
        var fish = pool.GetComponentInChildren<SceneFish>();
        // Puts the fish to rest by hand; hiding and showing it must clear the flag, or a rest cut
        // short could last for good.
        fish.m_isRest = true;
        fish.gameObject.SetActive(false);
        fish.gameObject.SetActive(true);
        Assert.False(fish.m_isRest);

        // With a single point there is nowhere to go.
        var post = new GameObject("post");
        post.SetActive(false);
        post.AddComponent<SceneGuard>().patrolPaths = [guard.patrolPaths[1]];
        post.SetActive(true);
        host.Step(300);
        Assert.Equal(new Vector3(4, 0, 0), post.transform.position);
    }
}
