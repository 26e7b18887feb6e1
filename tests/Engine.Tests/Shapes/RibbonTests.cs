/*
 * Tests the bands that LineRenderer and TrailRenderer build, by looking at the points their
 * triangles use. Drawn collects these points in index order, so the two edges of a band stay side
 * by side as pairs. The trail test is one long run in which each stage starts from what the
 * previous one left, moving the object and stepping the host frame by frame.
 */
namespace Engine.Tests.Shapes;

public class RibbonTests : Testing.EngineTest
{
    /// <summary>The points that the renderer's triangles use.</summary>
    Vector3[] Drawn(Renderer renderer)
    {
        var seen = new DrawCollector { parallel = true, view = Vector3.forward };
        renderer.Draw(seen);
        if (seen.count == 0) return [];
        Mesh mesh = seen.items[0].mesh;
        Vector3[] points = mesh.vertices;
        int[] triangles = mesh.triangles;
        var used = new HashSet<int>();
        // Triangles whose first two corners are the same index are collapsed, and their points
        // don't count as drawn.
        for (int i = 0; i < triangles.Length; i += 3)
            if (triangles[i] != triangles[i + 1]) used.UnionWith(triangles.Skip(i).Take(3));
        return used.Order().Select(i => points[i]).ToArray();
    }

    [Fact]
    public void A_line_goes_through_its_points_in_its_widths()
    {
        var line = new GameObject("Line").AddComponent<LineRenderer>();
        // The repeated point must add no pair of its own: three places give 6 vertices.
        line.points = [new(0, 0), new(5, 0), new(5, 0), new(10, 0)];
        (line.startWidth, line.endWidth, line.widthMultiplier) = (1, 3, 2);
        Vector3[] drawn = Drawn(line);
        Assert.Equal(6, drawn.Length);
        // Widths run from 1 to 3 times 2, and the middle point is halfway along, so 2, 4 and 6.
        Assert.Equal([2f, 4f, 6f], new[] { 0, 2, 4 }.Select(i => Vector3.Distance(drawn[i], drawn[i + 1])));
        Assert.Equal(10, drawn.Max(p => p.x), 4);

        line.inWorld = false;
        // The points now count from the object, so the line rises by 50.
        line.transform.position = new Vector3(0, 50, 0);
        Assert.Equal(50, Drawn(line).Average(p => p.y), 3);
        Assert.Equal(50, line.bounds.center.y, 3);

        line.points.Clear();
        Assert.Empty(Drawn(line));
    }

    [Fact]
    public void A_trail_follows_fades_and_forgets_where_it_was_cleared()
    {
        var trail = new GameObject("Trail").AddComponent<TrailRenderer>();
        trail.time = 0.5f;
        void Run(int frames)
        {
            for (int i = 0; i < frames; i++)
            {
                trail.transform.position += Vector3.right * 0.2f;
                host.Step();
            }
        }
        // 12 metres a second for half a second.
        Run(60);
        Vector3[] drawn = Drawn(trail);
        Assert.Equal(12, drawn.Max(p => p.x), 2);
        // The head is at 12, and half a second at that speed leaves a tail 6 long.
        Assert.Equal(6, drawn.Min(p => p.x), 1);

        // It ends at rest, also where the last step was a short one.
        trail.transform.position += Vector3.right * 0.09f;
        host.StepSeconds(3);
        Vector3[] rest = Drawn(trail);
        // Either nothing is drawn or the band has shrunk to a single place.
        Assert.True(rest.Length == 0 || rest.Max(p => p.x) - rest.Min(p => p.x) < 0.001f);

        // Taken from a pool: cleared, then moved far away.
        trail.Clear();
        trail.transform.position = new Vector3(500, 0, 0);
        Run(5);
        // A point left from before the clearing would pull the minimum down to about 12.
        Assert.InRange(Drawn(trail).Min(p => p.x), 499, 501);

        // What is there fades alone, and a new band starts elsewhere without a streak between them.
        trail.emitting = false;
        // This step lets the trail run once with emitting off before the object jumps.
        host.Step();
        trail.transform.position = new Vector3(900, 0, 0);
        trail.emitting = true;
        Run(3);
        // The old band ends at 501 and the new one starts near 900, so a point in between would
        // belong to a streak.
        Assert.DoesNotContain(Drawn(trail), p => p.x > 502 && p.x < 899);
        host.StepSeconds(1);
        Assert.Empty(Drawn(trail));
    }
}
