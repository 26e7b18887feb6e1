using System.Threading.Tasks;

namespace Engine;

/// <summary>
/// The walkable ground of the scene, one mesh for all its <see cref="NavigationSurface"/>s, and the ways over it. Area
/// masks have one bit an area: 0 walkable, 1 not walkable, 2 jump, others as a game likes.
/// </summary>
public static class Navigation
{
    public const int AllAreas = -1;

    /// <summary>How far beside the mesh somebody may stand and still find a way.</summary>
    internal const float Reach = 2;

    internal static WalkMesh mesh = new();
    internal static readonly List<NavigationSurface> surfaces = new();
    internal static readonly List<NavigationArea> areas = new();
    internal static readonly List<NavigationObstacle> obstacles = new();
    internal static readonly List<NavigationSource> sources = new();
    internal static readonly List<NavigationAgent> agents = new();

    /// <summary>Counts the meshes, so that agents see that theirs is old.</summary>
    internal static int version;

    static Task<WalkMesh> building;
    static EngineRequest request;
    static StartedBy askedBy;

    /// <summary>The nearest point of the mesh within a distance; there may be none.</summary>
    public static bool Nearest(Vector3 point, out Vector3 found, float distance, int areas = AllAreas) =>
        mesh.Nearest(point, distance, areas, out found) >= 0;

    /// <summary>Fills the path and returns how far it leads.</summary>
    public static PathState FindPath(Vector3 from, Vector3 to, NavigationPath path, int areas = AllAreas) =>
        path.state = mesh.FindPath(from, to, areas, Reach, path.points);

    internal static void Build(NavigationSurface asking) => Use(Collect(asking).Build());

    internal static EngineRequest BuildInBackground(NavigationSurface asking)
    {
        // A build that runs already is followed by this one.
        FinishBuild(wait: true);
        request = new EngineRequest();
        askedBy = StartedBy.now;
        WalkBuilder builder = Collect(asking);
        building = Background.Run(builder.Build);
        return request;
    }

    static void FinishBuild(bool wait)
    {
        if (building is null || !(wait || building.IsCompleted)) return;
        WalkMesh built = building.Result;
        building = null;
        if (built is not null) Use(built);
        request.Finish();
    }

    /// <summary>The build of a closed game is forgotten, and its request never ends.</summary>
    internal static void DropBuildOf(PlayScope scope)
    {
        if (building is not null && askedBy.EndsWith(scope)) building = null;
    }

    static void Use(WalkMesh built)
    {
        mesh = built;
        version++;
    }

    /// <summary>Takes down all that matters, so that the build itself touches no scene object.</summary>
    static WalkBuilder Collect(NavigationSurface asking)
    {
        var builder = new WalkBuilder { settings = asking.settings, limits = asking.limits };
        int layers = 0;
        bool marked = false;
        foreach (NavigationSurface surface in surfaces)
        {
            if (surface.markedOnly) marked = true;
            else layers |= surface.layers;
        }
        Physics.world.Refresh();
        foreach (ColliderEntry entry in Physics.world.entries)
            if (!entry.isTrigger && entry.bodyRules is not { isDynamic: true } && (layers & 1 << entry.part.gameObject.layer) != 0 && !entry.part.GetComponentInParent<NavigationAgent>())
                WalkSource.Collect(entry, builder.sources);
        if (marked)
            foreach (NavigationSource source in sources)
                if (source.mesh != null) builder.sources.Add(WalkSource.Of(source.mesh, source.transform.localToWorld));
        foreach (NavigationArea area in areas) builder.volumes.Add(WalkVolume.Of(area.transform, area.center, area.size, area.area));
        foreach (NavigationObstacle obstacle in obstacles)
            builder.volumes.Add(WalkVolume.Of(obstacle.transform, obstacle.center, obstacle.size, WalkMesh.NotWalkable));
        return builder;
    }

    internal static void SurfaceLeft()
    {
        if (surfaces.Count == 0) Use(new WalkMesh());
    }

    internal static void Step()
    {
        // Where time moves by the step alone, results must not hang on how fast a thread is.
        FinishBuild(wait: Clock.realSource is null);
        for (int i = 0; i < agents.Count; i++) Guard.Run(agents[i].Step, agents[i]);
        NavigationAgent.PushApart(agents);
    }

    internal static void Reset()
    {
        building?.Wait();
        building = null;
        request = null;
        mesh = new WalkMesh();
        surfaces.Clear();
        areas.Clear();
        obstacles.Clear();
        sources.Clear();
        agents.Clear();
    }
}
