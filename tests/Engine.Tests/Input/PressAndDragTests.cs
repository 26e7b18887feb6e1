/*
 * Replays a recorded input file into a demo scene and compares the demo's journal with an exact
 * list, so a missing, doubled or reordered press or release fails the test.
 */
using System.IO;
using Engine.Testing;
using Gallery;

namespace Engine.Tests;

public class PressAndDragTests : EngineTest
{
    [Fact]
    public void A_recorded_file_gives_every_press_once_and_every_release_before_the_update()
    {
        string root = System.AppContext.BaseDirectory;
        while (!File.Exists(root + "/Ostrel.slnx")) root = Path.GetDirectoryName(root);
        // The path starts at the solution folder, found by climbing from the folder the tests run
        // in.
        Input.Play(root + "/tests/Engine.Tests/Input/press-and-drag.input");
        PressAndDrag demo = Demo.Open<PressAndDrag>();
        host.Step(30);
        Assert.Equal(
        [
            "5 box down", "5 box enter", "5 touch Began", "8 box exit", "15 box up", "15 touch Ended", "15 box update after the release",
            "20 box down", "20 box enter", "20 touch Began", "21 box up", "21 box click", "21 touch Ended", "21 box update after the release",
            "25 box exit", "25 touch Began", "27 button click", "27 touch Ended", "27 box update after the release",
        ], demo.events);
    }
}
