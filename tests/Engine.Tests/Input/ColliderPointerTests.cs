/*
 * Checks which mouse messages a component gets through the collider under the pointer, and in
 * which frame. Each test places boxes with Add, runs a short input script with Play and examines
 * the lines that the cubes wrote into log. The constructor supplies the rays that cameras would
 * give, so the tests make no camera.
 */
using System.IO;
using Engine.Testing;

namespace Engine.Tests;

public class ColliderPointerTests : EngineTest
{
    /// <summary>
    /// Static, because the cubes don't know the test object; the constructor empties it for each
    /// test.
    /// </summary>
    static readonly List<string> log = new();

    class Cube : Component
    {
        public bool vanishes;

        void Say(string what) => log.Add(Clock.frameCount + " " + name + " " + what);
        public override void OnMouseDown() { Say("down"); if (vanishes) gameObject.SetActive(false); }
        public override void OnMouseDrag() => Say("drag");
        public override void OnMouseUp() => Say("up");
        public override void OnMouseUpAsButton() => Say("click");
        public override void OnMouseEnter() => Say("enter");
        public override void OnMouseExit() => Say("exit");
        /// <summary>
        /// Marks the place of the update in the log: \"up\" and \"click\" must stand before it in
        /// the same frame.
        /// </summary>
        public override void Update()
        {
            if (Input.GetMouseButtonUp(0)) Say("sees release");
        }
    }

    public ColliderPointerTests()
    {
        log.Clear();
        // Stand in for cameras: two look along z from -10, 100 pixels a metre; the later one shows layer 9 only.
        PointerRays.ways = (point, found) =>
        {
            var ray = new Ray(new Vector3(point.x / 100, point.y / 100, -10), Vector3.forward);
            found.Add(new PointerRays.Way(0, ~0, ray, 100));
            found.Add(new PointerRays.Way(5, 1 << 9, ray, 100));
        };
    }

    /// <summary>A box one metre wide, which is 100 pixels.</summary>
    static Cube Add(string name, int left, int layer = 0, float z = 0, bool flat = false)
    {
        var o = new GameObject(name) { layer = layer };
        // With left = 1 the box covers x from 1 to 2, so a pointer at pixel 150 meets its middle.
        o.transform.position = new Vector3(left + 0.5f, 0.5f, z);
        if (flat) o.AddComponent<BoxCollider2D>().isTrigger = true;
        else o.AddComponent<BoxCollider>();
        return o.AddComponent<Cube>();
    }

    void Play(string lines)
    {
        string path = Folders.persistent + "/play.input";
        File.WriteAllText(path, lines);
        Input.Play(path);
        int start = Clock.frameCount;
        host.Step(12);
        // Makes the frame numbers count from the start of the play, as those in the script do.
        // Only the first blank divides, since names such as \"flat behind\" have blanks too.
        for (int i = 0; i < log.Count; i++)
        {
            int blank = log[i].IndexOf(' ');
            log[i] = int.Parse(log[i][..blank]) - start + log[i][blank..];
        }
    }

    [Fact]
    public void Every_press_comes_once_and_every_release_before_the_update()
    {
        Add("a", 0);
        Add("b", 1);
        Play("""
            2 press 50 10
            4 move 150 10
            5 release 150 10
            7 press 150 10
            7 release 150 10
            """);
        // In frame 4 the pointer is over b, but the drag still goes to a. Released over b, a hears
        // no click. The script presses and releases in frame 7, yet the release is heard in frame
        // 8.
        Assert.Equal(
        [
            "1 a enter",
            "2 a down", "2 a drag", "3 a drag",
            "4 a drag", "4 a exit", "4 b enter",
            "5 a up", "5 a sees release", "5 b sees release",
            "7 b down", "7 b drag",
            "8 b up", "8 b click", "8 a sees release", "8 b sees release",
        ], log);
    }

    [Fact]
    public void What_vanishes_while_pressed_hears_nothing_more()
    {
        Add("a", 0).vanishes = true;
        Play("2 press 50 10\n5 release 50 10");
        // Not even the drag of the same frame follows, nor an exit.
        Assert.Equal(["1 a enter", "2 a down"], log);
    }

    [Fact]
    public void The_first_camera_that_meets_something_decides_and_layer_2_is_never_met()
    {
        // Both boxes fill the same space. The camera for layer 9 is asked first and meets only the
        // front one.
        Add("behind", 0);
        Add("front", 0, layer: 9);
        Add("ghost", 1, layer: 2);
        Play("2 press 50 10\n2 release 50 10\n5 press 150 10\n5 release 150 10");
        Assert.All(log.FindAll(l => l.Contains("down") || l.Contains("click")), l => Assert.Contains("front", l));
        Assert.DoesNotContain(log, l => l.Contains("ghost down"));
    }

    [Fact]
    public void Flat_and_solid_colliders_meet_the_pointer_in_order_of_distance()
    {
        Add("far", 0, z: 5);
        Add("flat", 0, z: 2, flat: true);
        Add("near", 1, z: 1);
        Add("flat behind", 1, z: 2, flat: true);
        Play("2 press 50 10\n2 release 50 10\n5 press 150 10\n5 release 150 10");
        // The flat one at 2 lies before the far box, whose front is at 4.5; the near box begins at
        // 0.5, before the flat one at 2.
        Assert.Equal(["2 flat down", "5 near down"], log.FindAll(l => l.EndsWith("down")));
    }

    [Fact]
    public void A_lost_focus_releases_without_a_click()
    {
        Add("a", 0);
        Play("2 press 50 10\n4 blur");
        // The pointer is still over a, where an ordinary release would have been a click.
        Assert.Contains("4 a up", log);
        Assert.DoesNotContain("4 a click", log);
    }
}
