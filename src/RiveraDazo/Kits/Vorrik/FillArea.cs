namespace RiveraDazo.Kits.Vorrik;

/// <summary>The area within a closed spline, for things that are strewn over it.</summary>
public sealed class FillArea
{
    /// <summary>To find a place that is free.</summary>
    const int Tries = 100;
    const float Deepest = 0.4f, Smallest = 0.6f, Largest = 1.2f;

    readonly Transform owner;

    /// <summary>In the owner's space, two points for each unit of the spline's length.</summary>
    public readonly Vector2[] outline;

    /// <summary>Around the outline.</summary>
    public readonly Rect rect;

    /// <param name="spline">The line.</param>
    /// <param name="owner">Whose space it is.</param>
    /// <param name="inset">How much nearer to the middle the outline is.</param>
    public FillArea(Spline spline, Transform owner, float inset)
    {
        this.owner = owner;
        int count = (int)(2 * spline.LengthBetween(0, 1));
        outline = new Vector2[count + 1];
        for (int i = 0; i <= count; i++) outline[i] = owner.InverseTransformPoint(spline.PositionAt(i / (float)count));
        if (inset > 0)
        {
            // Kept: the first point counts twice in this middle, which is a little off for that.
            Vector2 middle = default;
            foreach (Vector2 point in outline) middle += point / count;
            outline = Array.ConvertAll(outline, point => middle - (middle - point).normalized * ((middle - point).magnitude - inset));
        }
        float left = outline.Min(p => p.x), bottom = outline.Min(p => p.y);
        rect = new Rect(left, bottom, outline.Max(p => p.x) - left, outline.Max(p => p.y) - bottom);
    }

    bool Holds(Vector2 point)
    {
        bool inside = false;
        for (int i = 0, j = outline.Length - 1; i < outline.Length; j = i++)
        {
            (Vector2 a, Vector2 b) = (outline[i], outline[j]);
            if (a.y > point.y != b.y > point.y && point.x < (b.x - a.x) * (point.y - a.y) / (b.y - a.y) + a.x) inside = !inside;
        }
        return inside;
    }

    /// <summary>Draws a place in the world, a little deep, and a size in tenths. When no try fits, the last one counts.</summary>
    public (Vector3 place, float size) Draw(Func<Vector2, bool> isFree)
    {
        Vector2 place = default;
        for (int i = 0; i < Tries; i++)
        {
            Vector2 u = Chance.insideUnitCircle;
            place = owner.TransformPoint(new Vector3(u.x * rect.width / 2 + rect.center.x, u.y * rect.height / 2 + rect.center.y, 0));
            if (Holds(owner.InverseTransformPoint(place)) && isFree(place)) break;
        }
        return (new Vector3(place.x, place.y, Chance.Range(0, Deepest)), MathF.Round(Chance.Range(Smallest, Largest) * 10) / 10);
    }
}
