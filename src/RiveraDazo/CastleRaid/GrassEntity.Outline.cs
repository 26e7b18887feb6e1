using Clipper2Lib;

namespace CastleRaid;

// What holds the soldiers back.
partial class GrassEntity
{
    /// <summary>A circle has more corners than <see cref="GrassGloabelSetting.DIG_SEGMENTS"/> says.</summary>
    const double Finer = 1.2;

    /// <summary>Of the points of an outline, every sixth may get a tuft, if none is nearer than that.</summary>
    const int TuftStep = 6;
    const float TuftDistance = 40;

    /// <summary>The layer when nothing is dug yet.</summary>
    Vector2[] _bounds;

    /// <summary>The grass that is left: outer outlines and holes alike.</summary>
    Paths64 _shapeData;

    /// <summary>One for each outline. The first lies on <see cref="ColliderRoot"/> itself.</summary>
    readonly List<EdgeCollider2D> _EdgeCollider2DPool = new();

    /// <summary>The tufts by the points where they grow.</summary>
    readonly Dictionary<Point64, GameObject> _grassPosDic = new();

    /// <summary>Cuts a circle out of the grass. (The name is fixed: calculate.)</summary>
    public void CaculatePolygons(Vector2 center, int holeRadius)
    {
        var clipper = new Clipper64();
        clipper.AddSubject(_shapeData);
        clipper.AddClip(ConvertToIntPointList(GetVectorsByCenter(center, holeRadius)));
        var tree = new PolyTree64();
        clipper.Execute(ClipType.Difference, FillRule.EvenOdd, tree);

        _shapeData = new Paths64();
        foreach (Path64 path in Clipper.PolyTreeToPaths64(tree))
        {
            // What is left of some paths is a line at most, which holds nobody.
            if (FilterSameValue(ConvertToVectorList(path)) is not { Count: > 0 } points) continue;
            SetEdgeColliderData(points, _shapeData.Count);
            _shapeData.Add(path);
        }
        ResetIdleCollider(_shapeData.Count);
        CreateGrass();
    }

    public static List<Vector2> GetVectorsByCenter(Vector2 center, int radius)
    {
        int corners = (int)Math.Floor(radius / GrassGloabelSetting.DIG_RADIUS * Finer * GrassGloabelSetting.DIG_SEGMENTS);
        var points = new List<Vector2>(corners);
        for (int i = 0; i < corners; i++)
        {
            (double sin, double cos) = Math.SinCos(2 * Math.PI * i / corners);
            points.Add(new Vector2((float)(center.x + radius * cos), (float)(center.y + radius * sin)));
        }
        return points;
    }

    public static Path64 ConvertToIntPointList(IEnumerable<Vector2> points) => [.. points.Select(p => new Point64((long)p.x, (long)p.y))];
    public static List<Vector2> ConvertToVectorList(Path64 points) => points.ConvertAll(p => new Vector2(p.X, p.Y));

    /// <returns>Each point once; none when there are fewer than three.</returns>
    public static List<Vector2> FilterSameValue(List<Vector2> list)
    {
        List<Vector2> distinct = [.. list.Distinct()];
        return distinct.Count < 3 ? [] : distinct;
    }

    void SetEdgeColliderData(List<Vector2> points, int polyIndex)
    {
        if (polyIndex == _EdgeCollider2DPool.Count)
        {
            var holder = new GameObject("newCollider_" + polyIndex) { layer = gameObject.layer };
            holder.transform.SetParent(ColliderRoot, false);
            _EdgeCollider2DPool.Add(holder.AddComponent<EdgeCollider2D>());
        }
        EdgeCollider2D edge = _EdgeCollider2DPool[polyIndex];
        edge.edgeRadius = EdgeRadius;
        edge.gameObject.SetActive(true);
        edge.points = [.. points, points[0]];
    }

    /// <summary>Without any grass the first one goes too, and everything below it.</summary>
    void ResetIdleCollider(int index)
    {
        for (int i = index; i < _EdgeCollider2DPool.Count; i++)
        {
            _EdgeCollider2DPool[i].points = [new(-0.5f, 0), new(0.5f, 0)];
            _EdgeCollider2DPool[i].gameObject.SetActive(false);
        }
    }

    /// <summary>Tufts along the outlines. Those that stand already stay.</summary>
    void CreateGrass()
    {
        var taken = new HashSet<Point64>();
        var last = new Vector2(999, 999);
        foreach (Path64 path in _shapeData)
            for (int i = 0; i < path.Count; i += TuftStep)
            {
                var at = new Vector2(path[i].X, path[i].Y);
                if ((at - last).sqrMagnitude <= TuftDistance * TuftDistance) continue;
                taken.Add(path[i]);
                last = at;
                if (!_grassPosDic.ContainsKey(path[i])) Plant(path[i]);
            }
        foreach (Point64 bare in _grassPosDic.Keys.Where(p => !taken.Contains(p)).ToArray())
        {
            GrassObjectPool.Me.SetObj(GrassPrefab.name, _grassPosDic[bare]);
            _grassPosDic.Remove(bare);
        }
    }

    void Plant(Point64 at)
    {
        if (GrassPrefab == null || !GrassObjectPool.Me.GetObj(GrassPrefab.name).Exists(out GameObject tuft)) return;
        _grassPosDic.Add(at, tuft);
        tuft.SetActive(true);
        tuft.transform.SetParent(ColliderRoot);
        tuft.transform.localPosition = new Vector3(at.X, at.Y, 0);
        tuft.transform.localScale = new Vector3(GrassGloabelSetting.GRASS_SCALE, GrassGloabelSetting.GRASS_SCALE, 1);
    }
}
