/// <summary>
/// A heap of at most sixteen points, the nearest first. Kept: once full, a nearer point replaces the one in the last place,
/// which need not be the farthest.
/// </summary>
unsafe ref struct NearestPoints(FilterWord* points, ref int count)
{
    public const int Most = 16;

    readonly ref int count = ref count;

    public readonly void Push(FilterWord point)
    {
        int at = Most - 1;
        if (count < Most) at = count++;
        else if (point.dist >= points[at].dist) return;
        points[at] = point;
        for (int parent = (at - 1) / 2; at > 0 && points[at].dist < points[parent].dist; at = parent, parent = (at - 1) / 2)
            (points[at], points[parent]) = (points[parent], points[at]);
    }

    public readonly FilterWord Pop()
    {
        FilterWord nearest = points[0];
        points[0] = points[--count];
        for (int at = 0, child = 1; child < count; child = 2 * at + 1)
        {
            if (child + 1 < count && points[child + 1].dist < points[child].dist) child++;
            if (points[child].dist >= points[at].dist) break;
            (points[at], points[child]) = (points[child], points[at]);
            at = child;
        }
        return nearest;
    }
}
