namespace LaserBeam3D;

/// <summary>Takes the pieces that the beam laid in a physics step out of all stones there. What comes loose goes its own way.</summary>
// After the beam.
[ClassOrder(10)]
public class StoneCutter : Component
{
    /// <summary>Metres, of the cut.</summary>
    public float width = 0.09f;

    /// <summary>Kilograms a square metre.</summary>
    public float density = 4;

    public override void FixedUpdate()
    {
        List<GameObject> laid = LaserBeam3DPoolManager.Ins.laid;
        if (laid.Count == 0) return;
        // They lie on a straight line.
        Vector2 from = laid[0].transform.position, to = laid[^1].transform.position;
        laid.Clear();
        var around = new Vector2(MathF.Abs(from.x - to.x) + width, MathF.Abs(from.y - to.y) + width);
        foreach (Collider2D found in Physics2D.Overlap(Probe2D.Box((from + to) / 2, around)))
            if (found is PolygonCollider2D outline && found.GetComponent<LaserBeam3DCreat3D>().Exists(out LaserBeam3DCreat3D stone)) Cut(stone, outline, from, to);
    }

    void Cut(LaserBeam3DCreat3D stone, PolygonCollider2D outline, Vector2 from, Vector2 to)
    {
        var paths = new Vector2[outline.pathCount][];
        for (int i = 0; i < paths.Length; i++) paths[i] = outline.GetPath(i);
        List<Vector2[][]> parts = StoneCut.Subtract(paths, outline.transform.InverseTransformPoint(from), outline.transform.InverseTransformPoint(to), width);
        if (parts is null) return;
        if (parts.Count == 0)
        {
            stone.CountOut();
            Destroy(stone.parent.gameObject);
            return;
        }
        // The loose parts are copies, so they come before the stone itself gets smaller.
        for (int i = 1; i < parts.Count; i++)
        {
            GameObject loose = Copy(stone.parent.gameObject, stone.parent.parent);
            Shape(loose.GetComponentInChildren<PolygonCollider2D>(), parts[i]);
            (Body2D own, Body2D old) = (loose.GetComponent<Body2D>(), outline.body);
            (own.velocity, own.angularVelocity) = (old.velocity, old.angularVelocity);
        }
        Shape(outline, parts[0]);
    }

    void Shape(PolygonCollider2D outline, Vector2[][] paths)
    {
        outline.pathCount = paths.Length;
        for (int i = 0; i < paths.Length; i++) outline.SetPath(i, paths[i]);
        outline.body.mass = StoneCut.Area(paths) * density;
    }
}
