/*
 * Drives the on-screen joystick, the device turning input and the crosshair, and compares what
 * they tell and where their images stand. The constructor builds one stick whose four events are
 * written as text to heard; Last returns the newest entry and empties the list, so a second call
 * sees what came since the first. Pointer tests go through press, move and release, while others
 * call the stick's own methods. The tests for turning and for the crosshair build their own
 * objects and leave the stick alone.
 */
using Engine.Testing;
using Ostrel.UI;

namespace Client.Tests.Pointer;

public sealed class JoystickTests : ScreenTest
{
    readonly Joystick stick;
    readonly List<string> heard = new();

    public JoystickTests()
    {
        var ground = Add<Image>("stick", canvas, 0, 0, 400, 400);
        // The object stays inactive until its images, radii and listeners are set, so that the
        // stick doesn't start up with empty fields.
        ground.gameObject.SetActive(false);
        stick = ground.gameObject.AddComponent<Joystick>();
        stick.walkImage = Add<Image>("ring", stick, 0, 0, 200, 200);
        stick.thumbImage = Add<Image>("thumb", stick, 0, 0, 80, 80);
        stick.progressImage = Add<Image>("progress", stick, 0, 0, 200, 200);
        (stick.progressImage.type, stick.parentTransform) = (Image.Type.Filled, ground.gameObject);
        (stick.walkRadiusBase, stick.runRadiusBase, stick.lockTime) = (0.45f, 1, 0.5f);
        stick.onBeginMove.AddListener(() => heard.Add("begin"));
        stick.onWalk.AddListener(way => heard.Add("walk " + Text(way)));
        stick.onRun.AddListener(way => heard.Add("run " + Text(way)));
        stick.onEndMove.AddListener(() => heard.Add("end"));
        ground.gameObject.SetActive(true);
        host.Step();
    }

    static string Text(Vector2 way) => way.x.ToString("0.00") + "," + way.y.ToString("0.00");

    string Last()
    {
        string last = heard.LastOrDefault();
        heard.Clear();
        return last;
    }

    /// <summary>
    /// The walk radius of 0.45 lets the thumb go 90 from the middle. A finger at 300, 100 is 316
    /// away, in the direction 0.95, 0.32, so the thumb's x is 0.949 * 90 = 85.4. At 60, 60 the
    /// distance is 85, within the limit, and the thumb stays under the finger. A way of 13 moves
    /// the thumb but is told as zero.
    /// </summary>
    [Theory]
    [InlineData(300, 0, 90, "walk 1.00,0.00")]
    [InlineData(13, 0, 13, "walk 0.00,0.00")]
    [InlineData(60, 60, 60, "walk 0.71,0.71")]
    [InlineData(0, 150, 0, "run 0.00,1.00")]
    [InlineData(300, 100, 85.4f, "walk 0.95,0.32")]
    public void The_thumb_follows_the_finger_and_tells_the_way(float x, float y, float thumb, string told)
    {
        // The press is off the middle on purpose: the thumb must follow the way from the pressed
        // point, not the finger's place on the stick.
        Press(20, 20);
        Point(20 + x, 20 + y);
        Point(20 + x, 20 + y + 1);
        Point(20 + x, 20 + y);
        Assert.Equal(thumb, stick.thumbImage.transform.localPosition.x, 0.6f);
        Assert.Equal(told, Last());
        // The finger rests during this step and Last has emptied the list, so the same text must
        // have been told anew.
        host.Step();
        Assert.Equal(told, Last());
        Release(20 + x, 20 + y);
        Assert.Equal((Vector3.zero, "end"), (stick.thumbImage.transform.localPosition, Last()));
    }

    [Fact]
    public void A_run_that_was_held_goes_on_until_the_next_tap()
    {
        Press(0, 0);
        Point(0, 150);
        Point(0, 190);
        // The lock time is 0.5 seconds; these steps must be enough to fill the progress image.
        host.Step(40);
        Assert.True(stick.progressImage.fillAmount >= 1);
        Release(0, 190);
        host.Step(5);
        Assert.Equal("run 0.00,1.00", Last());
        Click(10, 10);
        host.Step(2);
        // The list was emptied just before the tap, so this shows that a single "end" was told and
        // no other event but the run. It has to come before Last, which clears the list.
        Assert.Equal(["end"], heard.Where(h => h != "run 0.00,1.00"));
        Assert.Equal("end", Last());
    }

    [Fact]
    public void A_stick_without_room_or_lock_time_stands_still()
    {
        (stick.walkRadiusBase, stick.runRadiusBase, stick.lockTime) = (0, 0, 0);
        // The stick has already started with the old values, so Start is called again to work with
        // the zeros. The thumb must then stay at zero, with no trace of a division by the missing
        // radius or time.
        stick.Start();
        Drag(0, 0, 0, 150);
        Assert.Equal((Vector3.zero, "end", 0f), (stick.thumbImage.transform.localPosition, Last(), stick.progressImage.fillAmount));
    }

    [Fact]
    public void A_held_stick_makes_no_garbage()
    {
        // The constructor's listener builds strings, which would be counted as garbage.
        stick.onWalk.RemoveAllListeners();
        int told = 0;
        stick.onWalk.AddListener(_ => told++);
        stick.SimulateDragBegin();
        // One update runs before the measurement, so that work done on the first call isn't
        // counted. It is told too, hence 101 and not 100.
        stick.Update();
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 100; i++) stick.Update();
        Assert.Equal((101, 0), (told, GC.GetAllocatedBytesForCurrentThread() - before));
    }

    [Fact]
    public void Scripts_can_push_the_stick()
    {
        stick.SimulateDragBegin();
        stick.SimulateDrag(1, 0, 10);
        stick.SimulateDrag(1, 0, 10);
        Assert.Equal(50, stick.thumbImage.transform.localPosition.x);
        stick.SimulateDragEnd();
        // Ending the simulated drag isn't enough to stop the walk: it is still the last thing told
        // after a step, until ForceEnd.
        host.Step();
        Assert.Equal("walk 1.00,0.00", Last());
        stick.ForceEnd();
        host.Step();
        Assert.Equal("end", Last());
    }

    [Fact]
    public void Turning_the_device_is_told_while_it_is_listened_to()
    {
        var gyroscope = new GameObject("device").AddComponent<GyroscopeInput>();
        Vector3 turned = default;
        // Turns are added up, so a call that comes after the component is disabled would show in
        // the sum. The drag of 50 gives 0.5.
        gyroscope.onGetGyroscopeInput = (x, y, z) => turned += new Vector3(x, y, z);
        Input.Inject(new(InputEvent.Kind.KeyDown, default, (int)Key.LeftControl));
        Point(0, 0);
        Press(0, 0, 1);
        Point(50, 0);
        Assert.Equal(new Vector3(0, 0.5f, 0), turned);
        gyroscope.enabled = false;
        Point(90, 0);
        Assert.Equal((false, 0.5f), (Gyroscope.enabled, turned.y));
    }

    /// <summary>
    /// The first arm is turned by 90 degrees and the others follow in steps of 360 / count: with
    /// three arms 90, 210 and 330, with four 90, 180, 270 and then 360, which reads as 0.
    /// </summary>
    [Theory]
    [InlineData(4, "90 180 270 0")]
    [InlineData(3, "90 210 330")]
    public void Arms_of_a_crosshair_stand_around_it(int count, string angles)
    {
        var camera = new GameObject("Camera", typeof(Camera)) { tag = "MainCamera" }.GetComponent<Camera>();
        camera.fieldOfView = 60;
        var crosshair = Add<Crosshair>("crosshair", canvas);
        (crosshair.m_CrosshairCount, crosshair.m_CrosshairSprite) = (count, new Sprite(new Picture(4, 4), new Rect(0, 0, 4, 4), Vector2.zero));
        crosshair.middleImage = Add<Image>("middle", crosshair);
        crosshair.CreateImgs();
        Assert.Equal(angles, string.Join(" ", crosshair.images.Select(i => i.transform.localEulerAngles.z.ToString("0"))));
        // An arm turned by 90 degrees stands to the left, so its distance from the middle is read
        // from the negative x.
        Assert.Equal(new Vector3(-5, 0), crosshair.images[0].transform.localPosition);

        crosshair.Show();
        // Ten shots must not push the arms further than 6, one more than at rest. The lower bound
        // leaves room for what they fall back within one step.
        for (int i = 0; i < 10; i++) crosshair.OnWeaponFire();
        crosshair.SpreadChange(0);
        host.Step();
        Assert.InRange(-crosshair.images[0].transform.localPosition.x, 5.99f, 6);
        host.Step(600);
        Assert.Equal(1, crosshair.middleImage.color.a, 0.02f);
        crosshair.Hide();
        host.Step();
        Assert.Equal(0, crosshair.middleImage.color.a);
        crosshair.Show();
        host.Step();
        Assert.Equal(1, crosshair.images[0].color.a, 0.02f);
    }
}
