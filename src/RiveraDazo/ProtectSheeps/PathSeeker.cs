namespace ProtectSheeps;

/// <summary>A wolf's nose: finds the way to the nearest sheep, and sends the wolf along it.</summary>
[Requires(typeof(PathWalker))]
public class PathSeeker : Component
{
    readonly PathSearch search = new();

    /// <summary>
    /// Answers at once when there is a way. Otherwise the wolf first runs up to the stakes: it believes in them when its nose has
    /// met them.
    /// </summary>
    public void StartMultiTargetPath(Vector3 start, Vector3[] ends, Action<WolfPath> answered)
    {
        var meadow = GetComponentInParent<Meadow>();
        (WolfPath best, float least) = (null, float.MaxValue);
        var places = new List<int>();
        foreach (Vector3 end in ends)
        {
            int from = meadow.Nearest(start).index, goal = meadow.Nearest(end).index;
            bool isFound = search.Find(meadow, from, goal, places);
            // Any way is better than none.
            float length = isFound ? places.Count : 1000 + meadow.LeastCost(places[^1], goal);
            if (length >= least) continue;
            least = length;
            best = new WolfPath { error = !isFound, hasManyTargets = true, points = places.ConvertAll(place => meadow[place].position) };
        }
        var walker = GetComponent<PathWalker>();
        if (best.error)
        {
            best.errorLog = "no way leads from " + start + " to a sheep";
            walker.RunAgainst(best.points, ends, () => answered(best));
            return;
        }
        walker.Follow(best.points);
        answered(best);
    }
}
