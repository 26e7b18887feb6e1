/*
 * Builds the farm race's widgets, effects, animations and schedules one at a time on a bare canvas
 * or object and checks them without a race. Most tests set up a component, let host.Step run
 * frames and compare the layout, mesh or text that results. Components that read their fields on
 * waking are put on an inactive object, which is switched on once the fields are set. Course
 * records how a value changes over frames and shares the list seen with the listeners, so a call
 * to it wipes what they have noted.
 */
using Engine.Testing;
using vuskDaroRavuve.Scripts.Framework.Tools.Schedule;
using vuskDaroRavuve.Scripts.Framework.Tools.TweenEx;
using vuskDaroRavuve.Scripts.Framework.Tools.UI;
using vuskDaroRavuve.Scripts.UI;
using TweenKind = vuskDaroRavuve.Scripts.Framework.Tools.TweenEx.TweenKind;

namespace Games.Tests;

/// <summary>The farm race's own widgets, animations and schedules.</summary>
public class DaroRavuveWidgetTests : ScreenTest
{
    /// <summary>
    /// Starts empty in each test, since xUnit makes a new instance of the class for each case.
    /// </summary>
    readonly List<string> seen = new();

    /// <summary>What a value was in the next frames, each change once.</summary>
    string Course(Func<object> value, int frames)
    {
        seen.Clear();
        for (int i = 0; i < frames; i++)
        {
            // Steps before it reads, so the value at the moment of the call is not recorded; a
            // caller who needs it reads it first.
            host.Step();
            string now = FormattableString.Invariant($"{value()}");
            // Compares with the last entry only, so a value that comes back later is listed again,
            // as in "0 1 2 3 0".
            if (seen.LastOrDefault() != now) seen.Add(now);
        }
        return string.Join(" ", seen);
    }

    /// <summary>
    /// A step takes 0.05 seconds: 0.5 seconds give ten steps and 0.15 give three, where 10 to 0
    /// passes 6.67 and 3.33 and shows 6 and 3. In 0.03 seconds no step fits, so the label keeps its
    /// text and the callback does not come.
    /// </summary>
    [Theory]
    [InlineData(0, 100, 0.5f, "0 10 20 30 40 50 60 70 80 90 100 done")]
    [InlineData(10, 0, 0.15f, "10 6 3 0 done")]
    [InlineData(5, 9, 0.03f, "-")]
    public void Numbers_count_in_steps(int from, int to, float seconds, string course)
    {
        var label = Add<Label>("number", canvas);
        label.text = "-";
        bool isDone = false;
        label.gameObject.AddComponent<NumberJumpEffect>().Jump("{0}", from, to, seconds, () => isDone = true);
        // The counting must go on while the game's time stands still.
        Clock.timeScale = 0;
        string shown = label.text;
        // Puts the text shown right after Jump before the recorded ones; Distinct then drops it
        // where the first frame shows it again. "done" is added only if the callback came.
        Assert.Equal(course, string.Join(" ", new[] { shown }.Concat(Course(() => label.text, 50).Split(' ')).Append(isDone ? "done" : "").Where(t => t != "").Distinct()));
    }

    /// <summary>
    /// Cells are 100 wide and high with gaps of 10. Four columns with two children take 2 * 100 +
    /// 10 = 210, not the width of four. Seven children in three rows need three columns, 320; six
    /// need two, 210. Without children the width still counts one column, but the height counts no
    /// row and is left with -10.
    /// </summary>
    [Theory]
    [InlineData(GridLayout.Constraint.FixedColumnCount, 4, 2, 210, 100)]
    [InlineData(GridLayout.Constraint.FixedColumnCount, 4, 0, 100, -10)]
    [InlineData(GridLayout.Constraint.FixedRowCount, 3, 7, 320, 320)]
    [InlineData(GridLayout.Constraint.FixedRowCount, 3, 6, 210, 320)]
    public void A_grid_is_no_wider_than_its_children(GridLayout.Constraint constraint, int count, int children, float width, float height)
    {
        var grid = Add<GridLayoutGroupEx>("grid", canvas);
        (grid.constraint, grid.constraintCount, grid.spacing) = (constraint, count, new Vector2(10, 10));
        for (int i = 0; i < children; i++) Add<Image>("cell", grid);
        host.Step();
        Assert.Equal((width, height), (grid.preferredWidth, grid.preferredHeight));
    }

    [Fact]
    public void One_dot_is_on()
    {
        var pages = Add<PageIndexShow>("pages", canvas);
        var group = pages.gameObject.AddComponent<ToggleGroup>();
        // Lets the group pass through a state in which no dot is on while the dots are refreshed.
        group.allowNone = true;
        Add<Toggle>("dot", pages).group = group;
        // Reads the active dots only, so dots that a smaller count has switched off do not show
        // up.
        string Show() => string.Concat(pages.transform.Where(d => d.gameObject.activeSelf).Select(d => d.GetComponent<Toggle>().isOn ? 'x' : 'o'));
        pages.Refresh(5, 7);
        // Five dots are asked for with index 7, which is held to the last one. Below, -3 is held
        // to the first, and the count stays at five.
        Assert.Equal("oooox", Show());
        pages.Refresh(-3);
        Assert.Equal("xoooo", Show());
        pages.Refresh(2, 1);
        Assert.Equal("ox", Show());
    }

    /// <summary>
    /// The picture is 40 wide and each sprite takes 20 of it, so the one at x 20 starts at 0.5 in
    /// texture coordinates.
    /// </summary>
    static Sprite Picture(string name, int x) => new(new Picture(40, 20), new Rect(x, 0, 20, 20), new Vector2(0.5f, 0.5f)) { name = name };

    [Fact]
    public void Pictures_stand_in_a_text()
    {
        var text = Add<InlieText>("text", canvas, width: 200, height: 50);
        // Kept inactive until both the atlas and the text are there, so the first layout already
        // finds the pictures.
        text.gameObject.SetActive(false);
        Add<SpriteGraphic>("pictures", text).m_spriteAsset = new SceneUiAtlas { sprites = [Picture("gem", 0), Picture("coin", 20)] };
        text.text = "a<quad name=coin size=20 width=1.5 />";
        text.gameObject.SetActive(true);
        host.Step(2);
        InlineSpriteInfor coin = Assert.Single(text.listSprite);
        SpriteTagInfor tag = Assert.Single(text.listTagInfor);
        Assert.Equal(("coin", 1, new Vector2(30, 20)), (tag.name, tag.index, tag.size));
        // The tag's size is 20 high and 20 * 1.5 = 30 wide, and so is the drawn quad. The position
        // is the right edge of the room that the layout left for it.
        Assert.Equal((text.layout.quads[0].place.xMax, 30f, 0.5f), (coin.textpos.x, coin.vertices[1].x - coin.vertices[0].x, coin.uv[0].x));
        // Four corners are one quad: the letter "a" is not drawn by the sprite graphic.
        Assert.Equal(4, text.m_spriteGraphic.drawnMesh.vertexCount);

        text.alignment = Alignment.MiddleCenter;
        text.text = "<quad name=hat size=20 width=1 />";
        host.Step(2);
        // The atlas has no "hat". The tag still gets its entry, with texture coordinates that
        // start at 0.
        Assert.Equal((new Vector3(0, -20, 0), 0f), (text.listSprite[0].textpos, text.listSprite[0].uv[0].x));
    }

    /// <summary>
    /// The mesh is a centre and a rim of whole tenths. A full circle has 10 rim points and 10
    /// triangles: 11 points, 30 corners. A half has 5 rim points with 4 triangles between them.
    /// 0.999 is cut down to 9 points and 8 triangles, so it does not close.
    /// </summary>
    [Theory]
    [InlineData(1, 11, 30)]
    [InlineData(0.5f, 6, 12)]
    [InlineData(0.999f, 10, 24)]
    public void An_image_becomes_a_circle(float share, int points, int corners)
    {
        var image = Add<Image>("image", canvas, width: 100, height: 60);
        image.gameObject.AddComponent<CircleEffect>().fillPercent = share;
        host.Step();
        // The radius is half of the shorter side: 60 / 2 = 30.
        Assert.Equal((points, corners, 30f), (image.drawnMesh.vertexCount, image.drawnMesh.triangles.Length, image.drawnMesh.vertices.Max(v => v.x)));
    }

    [Fact]
    public void Graphics_are_shaded_and_mirrored()
    {
        var image = Add<Image>("image", canvas);
        // With the pivot on the left edge, mirroring about the pivot and about the middle give
        // different results.
        image.rectangle.pivot = new Vector2(0, 0.5f);
        image.gameObject.AddComponent<GradientEffect>().topColor = Color.red;
        image.gameObject.AddComponent<MirrorEffect>();
        host.Step();
        // The lower left corner comes first.
        Mesh mesh = image.drawnMesh;
        // The corner at x 0 has gone to 100, so the image is mirrored about its middle and stays
        // in its place. The colours stay with their corners: black below, red above.
        Assert.Equal((new Vector3(100, -50, 0), (Color32)Color.black, (Color32)Color.red), (mesh.vertices[0], mesh.colors[0], mesh.colors[1]));
    }

    [Fact]
    public void A_pad_stays_in_its_circle_and_listeners_let_drags_through()
    {
        var pad = Add<SuperScollRect>("pad", canvas, width: 400, height: 400);
        pad.content = Add<Rectangle>("content", pad, width: 400, height: 400);
        pad.movementType = SuperScollRect.MovementType.Circle;
        // Without this the content could go on moving after the pointer has stopped, and the
        // positions would not be exact.
        pad.inertia = false;
        var item = Add<Image>("item", pad.content, width: 400, height: 400);
        SceneUiEventListener listener = SceneUiEventListener.Get(item.gameObject);
        Assert.Same(listener, SceneUiEventListener.Get(item.gameObject));
        listener.onDrag = _ => seen.Add("drag");
        listener.onClick = _ => seen.Add("click");
        // Only the click handler is named, although a drag handler is set too.
        Assert.Equal("_onClick ", listener._Event);
        Vector2 told = default;
        pad.onValueChanged.AddListener(e => told = e.delta);
        host.Step();
        Press(0, 0);
        Point(20, 0);
        Point(170, 0);
        // The drag counts from (20, 0), where it began. 170 - 20 = 150 is more than the circle
        // allows, so the content stops at 100.
        Assert.Equal(new Vector2(100, 0), pad.content.anchoredPosition);
        Point(50, 40);
        // The content follows the pointer from the start of the drag, not from the limit: 50 - 20
        // = 30. The reported delta is the pointer's own move, 50 - 170 = -120, not the 70 that the
        // content went back.
        Assert.Equal(("(30.0, 40.0)", "(-120.0, 40.0)"), (pad.content.anchoredPosition.ToString(), told.ToString()));
        Release(50, 40);
        Assert.Contains("drag", seen);
    }

    [Fact]
    public void A_button_tells_of_each_finger()
    {
        var button = Add<Image>("button", canvas).gameObject.AddComponent<SuperButton>();
        button.onClick.AddListener(() => seen.Add("click"));
        button.onPointerDown.AddListener(() => seen.Add("down"));
        button.onPointerUp.AddListener(() => seen.Add("up"));
        host.Step();
        Click(0, 0);
        // The second mouse button counts as down and up, but not as a click.
        Click(0, 0, button: 1);
        // Once from the interface, and once because a finger has lifted somewhere.
        Assert.Equal((1, 2, 3), (seen.Count(s => s == "click"), seen.Count(s => s == "down"), seen.Count(s => s == "up")));
        EventSystem.Send(button.gameObject, Callback.OnSubmit, new InterfaceEvent());
        button.interactable = false;
        EventSystem.Send(button.gameObject, Callback.OnSubmit, new InterfaceEvent());
        // Submitting counts as a click while the button is interactable; the second submit adds
        // nothing.
        Assert.Equal(2, seen.Count(s => s == "click"));
    }

    /// <summary>
    /// Two passes of four pictures are eight changes and end on picture 0. A limit of 6 stops after
    /// six changes, on picture 2, though the passes are endless. With -1 and 0 nothing ends it, and
    /// 58 frames show nine changes.
    /// </summary>
    [Theory]
    [InlineData(2, int.MaxValue, "0 1 2 3 0 1 2 3 0", true)]
    [InlineData(-1, 6, "0 1 2 3 0 1 2", true)]
    [InlineData(-1, 0, "0 1 2 3 0 1 2 3 0 1", false)]
    public void Pictures_change_in_passes_and_the_next_animation_follows(int passes, int most, string course, bool ends)
    {
        var image = Add<Image>("film", canvas);
        var next = new GameObject("next");
        image.gameObject.SetActive(false);
        var film = image.gameObject.AddComponent<SpriteAnimator>();
        film.frames = [.. Enumerable.Range(0, 4).Select(i => Picture(i.ToString(System.Globalization.CultureInfo.InvariantCulture), 0))];
        (film.loopCount, film.maxCount, film.speed, film.nextGameObjects) = (passes, most, 0.09f, [next]);
        image.gameObject.SetActive(true);
        // The object was active when it was made: the film hides its follower on starting and
        // shows it when it ends.
        Assert.False(next.activeSelf);
        Assert.Equal(course, Course(() => image.sprite.name, 58));
        Assert.Equal(ends, next.activeSelf);
    }

    /// <summary>
    /// From (5, 0), Move ends at the given point (2, 4), LocalMoveY changes y alone to endF, and
    /// the blendable kind adds its vector: 5 + 2 = 7.
    /// </summary>
    [Theory]
    [InlineData(TweenKind.Move, 2, 4)]
    [InlineData(TweenKind.LocalMoveY, 5, 3)]
    [InlineData(TweenKind.BlendableLocalMoveBy, 7, 4)]
    public void A_tween_plays_with_its_object(TweenKind kind, float x, float y)
    {
        var go = new GameObject("moved");
        go.SetActive(false);
        go.transform.position = new Vector3(5, 0, 0);
        var tween = go.AddComponent<TweenAnimatior>();
        (tween.tweenKind, tween.endV3, tween.endF, tween.duration, tween.isDisactiveOnEnd) = (kind, new Vector3(2, 4, 0), 3, 0.5f, true);
        go.SetActive(true);
        host.Step(20);
        // 20 frames are fewer than the half second of the tween, and 40 are more; only then is the
        // object switched off.
        Assert.True(go.activeSelf);
        host.Step(20);
        Assert.True(Vector3.Distance(new Vector3(x, y, 0), go.transform.position) < 0.001f, go.transform.position.ToString());
        Assert.False(go.activeSelf);
    }

    [Fact]
    public void A_kind_that_moves_nothing_says_so()
    {
        new GameObject("still").AddComponent<TweenAnimatior>().tweenKind = TweenKind.LocalMove;
        FindObjects<TweenAnimatior>()[0].play();
        Expect("LocalMove");
    }

    [Fact]
    public void Schedules_run_also_for_the_time_in_which_the_game_was_closed()
    {
        ScheduleManager manager = ScheduleManager.Instance;
        manager.Init();
        manager.AddSchedule(new Schedule("eggs", TimeSpan.FromHours(1), "lay", "lay {0}").SetLoop(TimeSpan.FromHours(1), -1));
        manager.AddSchedule(new Schedule("hay", TimeSpan.FromHours(2), "mow", "").SetLoop(TimeSpan.Zero, 1));
        manager.AddSchedule(new Schedule("now", TimeSpan.Zero, "ring", ""));
        // Schedules run without host.Step, so the test waits in real time, five seconds at most.
        Assert.True(System.Threading.SpinWait.SpinUntil(() => manager.GetSchedule("now").excuteCount == 1, 5000));
        // Moving the start back before the manager is destroyed makes it look as if the game had
        // been closed for most of 11.5 hours.
        foreach (string key in new[] { "eggs", "hay" }) manager.GetSchedule(key).startTime -= TimeSpan.FromHours(11.5);
        ScheduleManager.Destroy();

        manager = ScheduleManager.Instance;
        manager.Init();
        manager.ContinueAll();
        // First due after one hour and then hourly, the eggs are run at hours 1 to 11, eleven
        // times, and the endless schedule stays. The hay had a single run, so it is removed once
        // that is made up for.
        Assert.Equal((11, 0), (manager.GetSchedule("eggs").excuteCount, manager.GetSchedule("eggs").repeatCount));
        Assert.False(manager.HasSchedule("hay"));
        Assert.Equal(TimeSpan.FromHours(1), manager.GetSchedule("eggs").period);
    }

    [Fact]
    public void Times_of_the_calendar_come_next()
    {
        DateTime now = Clock.localNow, day = now.Date;
        // The number is read in the next smaller unit: the hour of a day, the minute of an hour,
        // the day of a month, the month of a year. The result lies in the following period, even
        // if that time is still to come in the current one.
        Assert.Equal(day.AddDays(1).AddHours(5), TimeTools.GetNextTime(5, TimeTools.Period.Day));
        Assert.Equal(day.AddHours(now.Hour + 1).AddMinutes(7), TimeTools.GetNextTime(7, TimeTools.Period.Hour));
        // Days count from 1, so the third is two days after the first.
        Assert.Equal(new DateTime(now.Year, now.Month, 1).AddMonths(1).AddDays(2), TimeTools.GetNextTime(3, TimeTools.Period.Month));
        // The tuple holds year, month and hour; the last 1 is the hour, not the day.
        Assert.Equal((now.Year + 1, 4, 1), (TimeTools.GetNextTime(4, TimeTools.Period.Year).Year, TimeTools.GetNextTime(4, TimeTools.Period.Year).Month, TimeTools.GetNextTime(4, TimeTools.Period.Year).Hour));
        Assert.InRange(TimeTools.GetNextTimeNeedSpanOfDay(12, 0, 0), TimeSpan.Zero, TimeSpan.FromDays(1));
    }

    /// <summary>
    /// The seconds are rounded: 2.6 starts at 3, while 0.4 becomes 0, shows nothing and calls back
    /// at once.
    /// </summary>
    [Theory]
    [InlineData(0.4f, "")]
    [InlineData(2.6f, "3 2 1")]
    public void A_start_is_counted_down(float seconds, string course)
    {
        var panel = Add<Image>("panel", canvas);
        var text = Add<Label>("text", panel);
        var holder = new GameObject("view");
        holder.SetActive(false);
        var view = holder.AddComponent<GameStartCoolDownView>();
        view.StartingCoolingDownText = text;
        holder.SetActive(true);
        bool isDone = false;
        view.ShowStartingCoolingDown(seconds, () => isDone = true);
        Assert.Equal(seconds < 0.5f, isDone);
        // The countdown switches the whole panel, so a hidden panel is read as empty text; Trim
        // drops the blank that this leaves at an end.
        Assert.Equal(course, Course(() => panel.gameObject.activeSelf ? text.text : "", 200).Trim());
        Assert.True(isDone);
    }

    [Fact]
    public void The_bar_of_the_start_goes_when_it_is_full()
    {
        var slider = Add<Slider>("bar", canvas);
        var holder = new GameObject("view");
        holder.SetActive(false);
        var view = holder.AddComponent<LoadingUI>();
        view.slider = slider;
        holder.SetActive(true);
        // Called by hand without frames, so the count is exact: after 100 calls the bar is still
        // there, and the next one hides it.
        for (int i = 0; i < 100; i++) view.FixedUpdate();
        Assert.True(holder.activeSelf);
        view.FixedUpdate();
        Assert.False(holder.activeSelf);
    }
}
