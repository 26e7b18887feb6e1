/*
 * Checks path search and agent movement on small levels made of scaled box colliders. A test first
 * lays out solids with Box or Room, then calls surface.Build to turn them into walkable ground,
 * and only then asks Navigation.FindPath or a NavigationAgent for a way. Tests that alter a door,
 * area or obstacle build again before they look at the result. Agents move only while host.Step or
 * host.StepSeconds runs, apart from direct calls to Move.
 */
using Engine.Testing;

namespace Engine.Tests.Navigation;

using Navigation = Engine.Navigation;

public class NavigationTests : EngineTest
{
    /// <summary>
    /// xUnit makes a new instance of the class for each test, so no surface is shared. It stays
    /// unbuilt until the test has placed its boxes.
    /// </summary>
    readonly NavigationSurface surface;

    public NavigationTests() => surface = new GameObject("surface").AddComponent<NavigationSurface>();

    /// <summary>
    /// The position is the centre of the box, so the top lies at at.y + size.y / 2: a floor at -0.5
    /// with a height of 1 has its top at 0.
    /// </summary>
    static GameObject Box(string name, Vector3 at, Vector3 size)
    {
        var box = new GameObject(name, typeof(BoxCollider));
        box.transform.position = at;
        box.transform.localScale = size;
        return box;
    }

    /// <summary>A floor of 20 × 20 with a thin wall across it, which has a gap of 3 at its end.</summary>
    static GameObject Room()
    {
        // Along x the floor runs from -10 to 10, the wall from -10 to 7 and the door from 7 to 10.
        // The door is returned so that a caller can switch it off before building and leave that
        // gap open.
        Box("floor", new(0, -0.5f, 0), new(20, 1, 20));
        Box("wall", new(-1.5f, 1, 0), new(17, 2, 0.1f));
        return Box("door", new(8.5f, 1, 0), new(3, 2, 0.1f));
    }

    [Fact]
    public void Boxes_of_whole_cells_lie_side_by_side()
    {
        // The plates cover x from -1 to 7 and touch at 1, 3 and 5. A seam left open at one of
        // these borders would keep the path from being complete.
        for (int i = 0; i < 4; i++) Box("plate", new(2 * i, -0.5f, 0), new(2, 1, 2));
        surface.Build();
        Assert.Equal(PathState.Complete, Navigation.FindPath(new(-0.4f, 0, 0), new(6.4f, 0, 0), new NavigationPath()));
    }

    [Fact]
    public void An_agent_walks_through_a_gap_until_it_is_closed()
    {
        GameObject door = Room();
        door.SetActive(false);
        surface.Build();
        var agent = new GameObject("agent").AddComponent<NavigationAgent>();
        agent.transform.position = new(-5, 0, -5);
        agent.speed = 5;
        Assert.True(agent.SetDestination(new(-5, 0, 5)));
        Assert.Equal(PathState.Complete, agent.pathState);
        // Two straight legs from (-5, -5) to the wall's end at (7, 0) and on to (-5, 5) are 13
        // each, so 26 is the least. The rest of the range leaves room for the distance kept from
        // the corner.
        Assert.InRange(agent.remainingDistance, 26, 32);

        float farthest = 0, time = 0;
        // The time limit ends the loop if the agent never arrives. At speed 5 a way of 26 to 32
        // takes 5.2 to 6.4 seconds, which the range below encloses.
        for (; agent.hasPath && time < 20; time += 1 / 60f)
        {
            // Asking again for the same target in each frame must not hold the agent up or start
            // its way over.
            agent.SetDestination(new(-5, 0, 5));
            host.Step();
            farthest = MathF.Max(farthest, agent.transform.position.x);
            Assert.Equal(0, agent.transform.position.y, 0.01f);
        }
        Assert.InRange(time, 5, 7);
        // The wall ends at x = 7, so only a way through the gap gets farther than that.
        Assert.True(farthest > 7);
        Assert.True((agent.transform.position - new Vector3(-5, 0, 5)).magnitude < 0.3f, "it stands at " + agent.transform.position);

        agent.SetDestination(new(-5, 0, -5));
        // One second at speed 5 covers less than half of the 13 to the gap, so the agent is still
        // on the far side when the door closes.
        host.StepSeconds(1);
        door.SetActive(true);
        EngineRequest request = surface.BuildInBackground();
        Assert.False(request.isDone);
        host.Step();
        Assert.True(request.isDone);
        // No new destination was set since the build: the agent has to notice the changed ground
        // itself.
        Assert.Equal(PathState.Partial, agent.pathState);
        host.StepSeconds(10);
        Assert.False(agent.hasPath);
        // It ends on its own side of the wall, opposite the target at x = -5, as near as it can
        // get.
        Assert.InRange(agent.transform.position.z, 0.3f, 1.3f);
        Assert.Equal(-5, agent.transform.position.x, 0.5f);
    }

    /// <summary>Floors of 20 cells each, and steps that end on the border between two cells.</summary>
    [Fact]
    public void Whole_cells_stop_nobody()
    {
        Box("floor", new(0, -0.5f, 3.5f), new(7, 1, 7));
        Box("next", new(0, -0.5f, 10.5f), new(7, 1, 7));
        // A floor 7 long divided by 20 cells gives 0.35, the radius set here. At speed 2 and 60
        // steps a second the agent moves 1/30 per step, so after 195 steps it is at 0.5 + 6.5 = 7,
        // right on the border of the two floors.
        surface.radius = 0.35f;
        surface.Build();
        var agent = new GameObject("agent").AddComponent<NavigationAgent>();
        agent.transform.position = new(1.875f, 0, 0.5f);
        agent.speed = 2;
        Assert.True(agent.SetDestination(new(1.875f, 0, 12.5f)));
        host.StepSeconds(7);
        Assert.Equal(12.5f, agent.transform.position.z, 0.05f);
    }

    [Fact]
    public void Who_is_pushed_behind_a_corner_finds_another_way()
    {
        Room().SetActive(false);
        surface.Build();
        var agent = new GameObject("agent").AddComponent<NavigationAgent>();
        // From here the way to the target leads straight through the open gap. The pushes below
        // add up to 10 and bring the agent to x = -1.5, where the wall stands between it and its
        // target.
        agent.transform.position = new(8.5f, 0, -2);
        agent.speed = 5;
        agent.SetDestination(new(8.5f, 0, 5));
        // Little by little, as bumps do: a leap would let it look at once.
        for (int i = 0; i < 20; i++) agent.Move(new(-0.5f, 0, 0));
        for (int i = 0; i < 300; i++)
        {
            agent.SetDestination(new(8.5f, 0, 5));
            host.Step();
        }
        Assert.Equal(5, agent.transform.position.z, 0.3f);
    }

    [Fact]
    public void Nobody_is_led_over_the_corner_of_an_area_that_he_may_not_walk()
    {
        Box("floor", new(0, -0.5f, 0), new(50, 1, 50));
        // The area covers 7.4 to 12.6 in x and z. The agent starts 0.4 outside its corner at
        // (12.6, 7.4) on both axes, and its mask of 1 admits area 0 but not area 2. The way is
        // about 33 long, so 5 seconds at speed 10 are ample unless it gets stuck.
        var post = new GameObject("post").AddComponent<NavigationArea>();
        (post.center, post.size, post.area) = (new(10, 1, 10), new(5.2f, 2, 5.2f), 2);
        surface.Build();
        var agent = new GameObject("agent").AddComponent<NavigationAgent>();
        agent.transform.position = new(13.0005f, 0, 7.0005f);
        (agent.speed, agent.areaMask) = (10, 1);
        agent.SetDestination(new(-18.6516f, 0, -3.5403f));
        host.StepSeconds(5);
        Assert.True((agent.transform.position - agent.destination).magnitude < 0.5f, "it stands at " + agent.transform.position);
    }

    [Fact]
    public void Floors_above_each_other_are_joined_by_ramps_and_low_steps()
    {
        Box("ground", new(0, -0.5f, 0), new(20, 1, 20));
        Box("gallery", new(0, 3.9f, 7), new(20, 0.2f, 6));
        // From the ground at z = -4 up to the gallery at z = 4.
        GameObject ramp = Box("ramp", new(5, 1.9f, 0), new(4, 0.2f, MathF.Sqrt(80)));
        // Over a run of 8 and a rise of 4 the slope is about 26.6 degrees and the length is the
        // root of 80. The centre at 1.9 puts the upper face close to 0 at one end and close to 4
        // at the other.
        ramp.transform.rotation = Rotation.Euler(-MathF.Atan2(4, 8) * Maths.ToDegrees, 0, 0);
        Box("kerb", new(-5, 0.15f, -5), new(4, 0.3f, 4));
        Box("table", new(-5, 0.5f, 0), new(4, 1, 3));
        surface.Build();

        var path = new NavigationPath();
        Assert.Equal(PathState.Complete, Navigation.FindPath(new(-8, 0, 8), new(-8, 4, 8), path));
        // Start and end both lie at x = -8, one above the other, so a corner beyond 2.5 shows the
        // detour to the ramp, which spans 3 to 7.
        Assert.True(path.corners.Any(c => c.x > 2.5f), string.Join(" ", path.corners));
        Assert.Equal(PathState.Complete, Navigation.FindPath(new(0, 0, -5), new(-5, 0.3f, -5), path));
        // The table's top is at 1, too high for a step, while the kerb's 0.3 is not.
        Assert.Equal(PathState.Partial, Navigation.FindPath(new(0, 0, 0), new(-5, 1, 0), path));
        Assert.True(Navigation.Nearest(new(-8, 5, 8), out Vector3 up, 2) && MathF.Abs(up.y - 4) < 0.01f);
        Assert.True(Navigation.Nearest(new(-8, 1, 8), out Vector3 down, 2) && MathF.Abs(down.y) < 0.01f);
        Assert.False(Navigation.Nearest(new(0, 20, 0), out _, 5));
        // The start is far off the floor. The path object still holds the corners of earlier
        // searches, and they must be gone afterwards.
        Assert.Equal(PathState.None, Navigation.FindPath(new(50, 0, 0), Vector3.zero, path));
        Assert.Empty(path.corners);
    }

    [Fact]
    public void Areas_open_ways_by_mask_and_obstacles_close_them()
    {
        Room().SetActive(false);
        var gate = Box("gate", new(8.5f, 1, 0), Vector3.one).AddComponent<NavigationArea>();
        // The box must not block the gap as a solid; only the area or obstacle attached to it
        // should matter.
        gate.GetComponent<Collider>().enabled = false;
        gate.size = new(3, 2, 0.5f);
        gate.area = 3;
        surface.Build();
        var path = new NavigationPath();
        Vector3 from = new(0, 0, -5), to = new(0, 0, 5);
        // Mask 1 leaves out area 3, which fills the gap from side to side; the search without a
        // mask may cross it.
        Assert.Equal(PathState.Partial, Navigation.FindPath(from, to, path, 1));
        Assert.Equal(PathState.Complete, Navigation.FindPath(from, to, path));
        gate.enabled = false;
        var obstacle = gate.gameObject.AddComponent<NavigationObstacle>();
        obstacle.size = gate.size;
        surface.Build();
        Assert.Equal(PathState.Partial, Navigation.FindPath(from, to, path));
        obstacle.enabled = false;
        surface.Build();
        // Mask 1 succeeds now, so the area's mark on the ground has gone along with the obstacle.
        Assert.Equal(PathState.Complete, Navigation.FindPath(from, to, path, 1));
    }

    [Fact]
    public void Agents_push_each_other_apart_and_never_throw_off_the_mesh()
    {
        Box("floor", new(0, -0.5f, 0), new(20, 1, 20));
        var lost = new GameObject("lost").AddComponent<NavigationAgent>();
        // Nothing has been built yet. Both calls must do no more than cause a single warning
        // between them.
        Assert.False(lost.SetDestination(Vector3.one));
        lost.Move(Vector3.one);
        Assert.Single(warnings);

        surface.Build();
        List<NavigationAgent> crowd = Enumerable.Range(0, 12).Select(i => new GameObject("agent " + i).AddComponent<NavigationAgent>()).ToList();
        // The agents start in rows of four, 1 apart: number 5 stands at (5 % 4 - 8, 5 / 4 - 8) =
        // (-7, -7).
        for (int i = 0; i < crowd.Count; i++) crowd[i].transform.position = new(i % 4 - 8, 0, i / 4 - 8);
        for (int frame = 0; frame < 400; frame++)
        {
            foreach (NavigationAgent agent in crowd) agent.SetDestination(new(5, 0, 5));
            host.Step();
        }
        // Compares each agent with the others, leaving out itself, whose distance of 0 would
        // always be the least.
        float closest = crowd.SelectMany(a => crowd.Where(b => b != a).Select(b => Vector3.Distance(a.transform.position, b.transform.position))).Min();
        Assert.True(closest > 0.7f, "two stand " + closest + " apart");
        Assert.All(crowd, a => Assert.True(Vector3.Distance(a.transform.position, new(5, 0, 5)) < 4));
        crowd[0].Move(new(100, 0, 0));
        // The floor ends at x = 10; the push is cut off a little before that, where the walkable
        // ground ends.
        Assert.InRange(crowd[0].transform.position.x, 9, 9.6f);
    }

    [Fact]
    public void A_knocked_back_body_slides_over_the_ground()
    {
        Box("floor", new(0, -0.5f, 0), new(20, 1, 20));
        surface.Build();
        GameObject soldier = Box("soldier", new(0, 0, 0), Vector3.one);
        // Raises the collider's underside to 0.05 above the pivot, so that it does not rest on the
        // floor while the agent carries the body.
        soldier.GetComponent<BoxCollider>().center = new(0, 0.55f, 0);
        var body = soldier.AddComponent<Body>();
        body.freeze = Freeze.Rotation;
        var agent = soldier.AddComponent<NavigationAgent>();
        agent.SetDestination(new(0, 0, 8));
        host.StepSeconds(1);
        body.AddForce(new(6, 0, 0), ForceMode.VelocityChange);
        host.StepSeconds(0.5);
        // It heads back to its way meanwhile.
        Assert.InRange(soldier.transform.position.x, 2, 3);
        // The agent's speed is not set here; 3.5 is its default, and 1.5 seconds have passed since
        // it set out.
        Assert.Equal(3.5f * 1.5f, soldier.transform.position.z, 1f);
        Assert.Equal(0, soldier.transform.position.y, 0.02f);
        agent.enabled = false;
        Assert.True(body.useGravity);
    }
}
