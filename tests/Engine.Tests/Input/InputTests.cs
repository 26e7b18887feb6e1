/*
 * Checks how events turn into the state that a game reads: touches, buttons, keys, sensors and
 * played files. Tell injects events, which take effect when host.Step runs a frame; Finger and
 * Touches then write down the touches of that frame. The state in Input is static and each frame
 * starts from what the last one left, so the order of events and steps within a test matters.
 */
using System.IO;
using Engine.Testing;
using Kind = Engine.InputEvent.Kind;

namespace Engine.Tests;

public class InputTests : EngineTest
{
    static void Tell(Kind kind, float x = 0, float y = 0, int code = 0) => Input.Inject(new InputEvent(kind, new Vector2(x, y), code));
    static void Tell(Kind kind, Key key) => Tell(kind, code: (int)key);

    string Finger() => Input.touchCount == 0 ? "none" : Input.GetTouch(0).phase + " " + Input.GetTouch(0).position.x;

    [Fact]
    public void A_click_between_two_frames_becomes_a_whole_touch()
    {
        Tell(Kind.Press, 10, 10);
        Tell(Kind.Release, 10, 10);
        Tell(Kind.Move, 500, 10);
        var seen = new List<string>();
        for (int i = 0; i < 4; i++)
        {
            host.Step();
            seen.Add(Finger() + (Input.GetMouseButtonDown(0) ? " down" : "") + (Input.GetMouseButtonUp(0) ? " up" : ""));
        }
        // The first frame takes the press and the second the release, so a game misses neither.
        // The move comes after the release and leaves the touch at 10.
        Assert.Equal(["Began 10 down", "Ended 10 up", "none", "none"], seen);
        Assert.Equal(500, Input.mousePosition.x);
    }

    [Fact]
    public void Presses_begin_in_the_picture_and_may_leave_it()
    {
        Tell(Kind.Press, -5, 10);
        host.Step();
        // x = -5 lies left of the picture, so this press starts no touch.
        Assert.Equal("none", Finger());

        Tell(Kind.Press, 5, 10);
        host.Step();
        Tell(Kind.Move, -50, 10);
        host.Step();
        Assert.Equal("Moved -50", Finger());
        // From 5 to -50 are -55 pixels, and the axis gives a tenth of that.
        Assert.Equal(-5.5f, Input.GetAxis("Mouse X"), 3);

        Tell(Kind.FocusLost);
        host.Step();
        Assert.Equal("Canceled -50", Finger());
        // For the button, a lost focus is a release like any other, though the touch is canceled
        // and not ended.
        Assert.True(Input.GetMouseButtonUp(0));
    }

    [Fact]
    public void Games_see_few_keys_and_text_fields_take_all()
    {
        Tell(Kind.KeyDown, Key.Escape);
        Tell(Kind.KeyDown, Key.F1);
        host.Step();
        // Escape reaches the game only as backKeyDown, and F1 not at all.
        Assert.False(Input.GetKey(Key.F1) || Input.GetKeyDown(Key.Escape) || Input.anyKeyDown);
        Assert.True(Input.backKeyDown);

        Tell(Kind.KeyDown, Key.W);
        host.Step();
        Assert.True(Input.GetKeyDown(Key.W) && Input.anyKey);
        Assert.False(Input.backKeyDown);

        // The test object itself serves as the text field. From here W is withheld from GetKey,
        // although it was never released, and arrives in typedKeys.
        Input.textField = this;
        Tell(Kind.KeyDown, Key.W); // the key repeats
        host.Step();
        Assert.False(Input.GetKey(Key.W));
        Assert.Equal([Key.W], Input.typedKeys);
        // Tell casts keys to these numbers for the event's code. They are the ASCII codes, with
        // the small letter for W.
        Assert.Equal((27, 32, 119), ((int)Key.Escape, (int)Key.Space, (int)Key.W));
    }

    [Fact]
    public void Dragging_with_control_and_the_right_button_turns_the_gyroscope()
    {
        Gyroscope.enabled = true;
        Tell(Kind.KeyDown, Key.LeftControl);
        Tell(Kind.Press, 100, 100, 1);
        // Key and button are down before the move arrives, so all of its 50 pixels turn the
        // gyroscope.
        host.Step();
        Tell(Kind.Move, 100, 150);
        host.Step(1, 0.1);
        Assert.True(Gyroscope.rotationRate == new Vector3(5, 0, 0)); // 50 pixels = 0.5 radians in 0.1 s
        // A frame without movement must bring the rate back to zero and not keep the last one.
        host.Step();
        Assert.Equal(Vector3.zero, Gyroscope.rotationRate);
    }

    [Fact]
    public void Recorded_input_plays_again_frame_by_frame()
    {
        string path = Folders.persistent + "/play.input";
        List<string> Watch()
        {
            var seen = new List<string>();
            for (int i = 0; i < 12; i++)
            {
                host.Step();
                seen.Add(Finger() + Input.mouseScroll + Input.typedText + Input.GetKey(Key.Left));
            }
            return seen;
        }
        Input.Record(path);
        // One frame passes before the events, just as the playback steps once before it is
        // watched. Without the same lead the two lists would be shifted against each other.
        host.Step();
        // The half pixel here and the blank in the text below must survive the way through the
        // file.
        Tell(Kind.Press, 10, 10.5f);
        Tell(Kind.Move, 20, 10);
        Tell(Kind.Wheel, 0, -1);
        Tell(Kind.Release, 30, 10);
        Tell(Kind.KeyDown, Key.Left);
        Input.Inject(new InputEvent(Kind.Text, text: "a b"));
        Tell(Kind.KeyUp, Key.Left);
        List<string> first = Watch();
        Assert.Contains("Ended 30", first[1]);

        // A recording to another path ends the first one, so the playback does not write into the
        // file that it reads.
        Input.Record(path + ".other");
        Input.Play(path);
        host.Step();
        Assert.Equal(first, Watch());
        Assert.False(Input.isPlayed);
    }

    List<string> Touches(int frames)
    {
        var seen = new List<string>();
        for (int i = 0; i < frames; i++)
        {
            host.Step();
            seen.Add(string.Join(", ", Input.touches.Select(t => t.fingerId + " " + t.phase + " " + t.position.x)));
        }
        return seen;
    }

    [Fact]
    public void A_file_holds_two_fingers_that_glide_together()
    {
        // Touch and drag lines count in a picture of 540 x 960 and mean the middle of a pixel:
        // (100 + 0.5) * 2 = 201. Finger lines are taken as they stand, so 300 stays 300. The drag
        // glides over frames 2 and 3, so frame 2 shows (75 + 0.5) * 2 = 151.
        Input.Play(["1 touch 100 100 200 100", "3 drag 50 100 250 100", "4 lift", "5 finger 300 10 2", "6 fingerup 300 10 2"], wrong => Assert.Fail(wrong));
        Assert.Equal(
        [
            "0 Began 201, 1 Began 401", "0 Moved 151, 1 Moved 451", "0 Moved 101, 1 Moved 501", "0 Ended 101, 1 Ended 501", "2 Began 300", "2 Ended 300", "",
        ], Touches(7));
        Input.multiTouchEnabled = false;
        Input.Play(["1 touch 100 100 200 100"], wrong => Assert.Fail(wrong));
        // The line names two points, but only the first becomes a touch.
        Assert.Equal(["0 Began 201"], Touches(1));
    }

    [Fact]
    public void Shift_and_the_wheel_lend_a_mouse_a_second_finger()
    {
        Tell(Kind.KeyDown, Key.LeftShift);
        Tell(Kind.Press, 100, 100);
        // The second finger mirrors the first across the width of 1080: 1080 - 100 = 980, and
        // after the move 1080 - 200 = 880.
        Assert.Equal(["0 Began 100, 1 Began 980"], Touches(1));
        Tell(Kind.Move, 200, 100);
        Assert.Equal(["0 Moved 200, 1 Moved 880"], Touches(1));
        Tell(Kind.KeyUp, Key.LeftShift);
        // Releasing shift lifts only the second finger; the mouse button still holds the first.
        Assert.Equal(["0 Stationary 200, 1 Ended 880", "0 Stationary 200"], Touches(2));

        Tell(Kind.Wheel, 0, 1);
        // While the button is held, the wheel sets a second finger 260 pixels beside the first and
        // moves it 15 further in the next frame.
        Assert.Equal(["0 Stationary 200, 1 Began 460", "0 Stationary 200, 1 Moved 475"], Touches(2));
        // The wheel has been spent on the finger, so the game must not scroll as well.
        Assert.Equal(0, Input.mouseScroll.y);
        Tell(Kind.FocusLost);
        Assert.Equal(["0 Canceled 200, 1 Canceled 475", ""], Touches(2));
    }

    [Fact]
    public void Moving_to_and_fro_shakes_the_phone_and_moving_far_does_not()
    {
        // Moves the pointer to x(i) in each of 40 frames and returns the strongest shaking seen in
        // any of them.
        float Strongest(Func<int, float> x)
        {
            float strongest = 0;
            for (int i = 0; i < 40; i++)
            {
                Tell(Kind.Move, x(i), 500);
                host.Step();
                strongest = Math.Max(strongest, Input.shaking);
            }
            return strongest;
        }
        // 25 pixels a frame in one direction: speed alone is no shaking, and the acceleration
        // stays plain gravity.
        Assert.Equal(0, Strongest(i => i * 25));
        Assert.Equal(Vector3.down, Input.acceleration);
        Assert.InRange(Strongest(i => 500 + 250 * MathF.Sin(i)), 2, 10);
        // Lets the shaking die down, so that the 4 below comes from the script alone.
        host.Step(120);
        Input.Play(["1 shake 4"], wrong => Assert.Fail(wrong));
        host.Step();
        Assert.Equal(4, Math.Max(Input.acceleration.x, Input.acceleration.y));
        host.Step(60);
        Assert.Equal(0, Input.shaking);
    }

    [Fact]
    public void A_frame_waits_for_lines_that_are_still_being_written()
    {
        var log = new List<string>();
        // An iterator runs only as far as it is asked, so the log shows in which frame the player
        // wanted each line.
        IEnumerable<string> Lines()
        {
            foreach (string line in new[] { "2 touch 0 959", "4 drag 100 959", "4 shot a.png", "3 lift", "4 lift", "9 quit", "9 never asked for" })
            {
                log.Add("asked in " + Input.playedFrame);
                yield return line;
            }
        }
        // The wrong fourth line goes to log.Add and the play continues, with \"4 lift\" carried
        // out in frame 5. In frame 9 quit ends the play, so the last line is never asked for.
        Input.Play(Lines(), log.Add);
        for (int i = 1; Input.isPlayed; i++)
        {
            host.Step();
            log.Add(i + " " + Finger() + Input.shot);
        }
        // Half of the way in half of the time; the picture ends its frame, so what follows it belongs to the next one.
        Assert.Equal(new[]
        {
            "asked in 1", "1 none", "asked in 2", "2 Began 1", "3 Moved 101", "asked in 4", "4 Moved 201a.png",
            "asked in 5", "input:4: frame 3 comes after frame 4; frames only go up", "asked in 5", "asked in 5", "5 Ended 201", "6 none", "7 none", "8 none", "9 none",
        }, log);
        Assert.True(Application.quitAsked);
    }

    [Theory]
    [InlineData("5 tap 540 1", "'tap 540 1' lies outside the picture, which has 540 x 960 pixels")]
    [InlineData("5 pres 1 1", ":2: 'pres' is no input; write tap, touch")]
    [InlineData("5 drag 1 1 2 2", ":2: there is no second finger to drag")]
    [InlineData("5 finger 1 1 0", ":2: a further finger has a number from 1 to 9")]
    [InlineData("5 press 1", ":2: 'press' needs a number at place 4")]
    [InlineData("5 key Esc", ":2: '5 key Esc' names no key")]
    [InlineData("1 blur", ":2: frame 1 comes after frame 2")]
    public void A_wrong_line_is_named(string line, string message)
    {
        string path = Folders.persistent + "/wrong.input";
        File.WriteAllText(path, "2 focus\n" + line);
        // Play reads the file at once and throws before any frame runs. The good first line makes
        // the wrong one number 2 and gives \"1 blur\" a later frame to fall behind.
        Assert.Contains(message, Assert.Throws<FormatException>(() => Input.Play(path)).Message);
    }
}
