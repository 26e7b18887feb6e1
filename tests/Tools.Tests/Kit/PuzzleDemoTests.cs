/*
 * Plays two puzzle demos, one by touching cells on the screen and one by waiting until its block
 * has come out without input.
 */
using Engine.Testing;
using Gallery;
using Packer;

namespace Tools.Tests.Kit;

public class PuzzleDemoTests() : EngineTest(new HostOptions { installFolder = ProjectContent.InstallFolder })
{
    // Aims at the cell's place on the screen. Press and release fall into different frames, and
    // the five seconds let the star finish its walk.
    void Touch(string cell)
    {
        Vector3 at = Camera.main.WorldToScreenPoint(GameObject.Find(cell).transform.position);
        Input.Inject(new(InputEvent.Kind.Press, at));
        host.Step();
        Input.Inject(new(InputEvent.Kind.Release, at));
        host.StepSeconds(5);
    }

    [Fact]
    public void The_star_walks_where_it_may()
    {
        Demo.Open<GridMaze>();
        host.StepSeconds(4);
        Transform star = GameObject.Find("star").transform;
        void StandsOn(string cell) => Assert.Equal(0, Vector3.Distance(GameObject.Find(cell).transform.position, star.position), 2);
        StandsOn("7_7");
        // A lock stands in the way.
        Touch("7_0");
        StandsOn("6_4");
        // The star stays at 6_4, where the walk towards 7_0 ended.
        Touch("3_7");
        StandsOn("6_4");
    }

    [Fact]
    public void The_big_block_comes_out()
    {
        Demo.Open<SlidingBlocks>();
        // Nothing is touched here; the demo moves its blocks by itself.
        host.StepSeconds(30);
        Assert.Contains(FindObjects<MeshRenderer>(), r => r.name == "piece" && r.transform.position.z < -4);
    }
}
