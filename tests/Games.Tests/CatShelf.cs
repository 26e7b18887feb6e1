/*
 * Simulates the shelves of the cat puzzle and searches for the push that is worth most. `Push`
 * moves one cat and plays out what follows: falls, full rows that break, and new lines from below.
 * `Best` tries what `Pushes` yields on copies, so looking ahead leaves the real shelves alone.
 * Cats are records that are replaced and not changed, so copies can share them.
 */
using FallingUnblock;

namespace Games.Tests;

/// <summary>Knows what a push will do on the shelves, and finds a good one. Counts as the game does.</summary>
sealed class CatShelf(int width, int height)
{
    public record Cat(int x, int y, int width, bool isSpecial = false, bool isRainbow = false);

    /// <summary>Row -1 holds those that wait below.</summary>
    public List<Cat> cats = new();
    public int score;

    /// <summary>Draws the lines to come; without it none come after those that wait.</summary>
    public Func<List<Cat>> next;

    /// <summary>The last push left somebody in the top row.</summary>
    public bool isLost;

    /// <summary>
    /// `next` is left out: a search knows the waiting line but not those after it.
    /// </summary>
    public CatShelf Copy() => new(width, height) { cats = [.. cats], score = score };

    IEnumerable<Cat> Row(int y) => cats.Where(cat => cat.y == y);
    /// <summary>
    /// A cat at x 2 with width 2 fills cells 2 and 3, so a piece that starts at 4 or ends before 2
    /// fits beside it.
    /// </summary>
    bool IsFree(int y, int x, int cells) => !Row(y).Any(cat => cat.x < x + cells && x < cat.x + cat.width);

    public IEnumerable<(Cat cat, int x)> Pushes()
    {
        foreach (Cat cat in cats.Where(cat => cat.y >= 0).ToList())
        {
            // Goes cell by cell and stops at the first one taken, since a cat cannot pass another.
            // Testing the cell at its leading edge is enough.
            for (int x = cat.x - 1; x >= 0 && IsFree(cat.y, x, 1); x--) yield return (cat, x);
            for (int x = cat.x + 1; x + cat.width <= width && IsFree(cat.y, x + cat.width - 1, 1); x++) yield return (cat, x);
        }
    }

    /// <summary>
    /// The cat is found by value, so one taken from the original is found in a copy too. One that
    /// is not on the shelves makes the indexer throw.
    /// </summary>
    public void Push(Cat cat, int x)
    {
        cats[cats.IndexOf(cat)] = cat with { x = x };
        int rows = 0, gained = 0;
        bool hasRisen = false;
        while (true)
        {
            if (Fall()) gained += Break(ref rows);
            else if (!hasRisen || IsNearlyEmpty)
            {
                // Without lines to come, nearly empty shelves would rise for ever.
                if (hasRisen && next is null) break;
                Rise();
                hasRisen = true;
            }
            else break;
        }
        // Points of a push that loses are dropped.
        isLost = Row(height - 1).Any();
        if (!isLost) score += gained;
    }

    bool IsNearlyEmpty => !cats.Exists(cat => cat.y >= 1);

    public void Rise()
    {
        cats = cats.ConvertAll(cat => cat with { y = cat.y + 1 });
        if (next is not null) cats.AddRange(next());
    }

    bool Fall()
    {
        bool any = false;
        // From the bottom up, so that cats land on those that have already settled. It includes
        // row `height`, into which a rise can lift the top row.
        for (int y = 1; y < height + 1; y++)
            foreach (Cat cat in Row(y).ToList())
            {
                int to = y;
                while (to > 0 && IsFree(to - 1, cat.x, cat.width)) to--;
                if (to == y) continue;
                cats[cats.IndexOf(cat)] = cat with { y = to };
                any = true;
            }
        return any;
    }

    int Break(ref int rows)
    {
        var broken = new HashSet<Cat>();
        for (int y = 0; y < height; y++)
        {
            if (Row(y).Sum(cat => cat.width) < width) continue;
            rows++;
            foreach (Cat cat in Row(y))
            {
                broken.Add(cat);
                // A special cat takes along those that touch it from above and below, but not the
                // waiting line. The set keeps a cat from counting twice.
                if (cat.isSpecial) broken.UnionWith(cats.Where(o => o.y >= 0 && Math.Abs(o.y - y) == 1 && o.x < cat.x + cat.width && cat.x < o.x + o.width));
            }
        }
        cats.RemoveAll(broken.Contains);
        // `rows` grows over the whole push: with width 8, a plain row gives 16, and a second one
        // that breaks later gives 16 * 2 = 32.
        return broken.Sum(cat => 2 * cat.width * (cat.isRainbow ? 2 : 1)) * Math.Max(1, rows);
    }

    /// <summary>How good the shelves look: points, and few cats with holes below them.</summary>
    public float worth => (isLost ? -1000 : 0) + score - cats.Sum(cat => cat.y < 0 ? 0 : cat.width * cat.y * 0.5f) - (cats.Count == 0 ? 0 : cats.Max(cat => cat.y) * 2);

    /// <param name="ahead">How many pushes it thinks of.</param>
    public (Cat cat, int x) Best(int ahead)
    {
        (Cat cat, int x) best = default;
        float most = float.MinValue;
        foreach ((Cat cat, int x) in Pushes())
        {
            CatShelf then = Copy();
            then.Push(cat, x);
            float worth = ahead > 1 && !then.isLost ? then.BestWorth(ahead - 1) : then.worth;
            if (worth > most) (most, best) = (worth, (cat, x));
        }
        return best;
    }

    float BestWorth(int ahead)
    {
        // Starts from the shelves as they stand, so pushes that only make things worse do not
        // lower the value.
        float most = worth;
        foreach ((Cat cat, int x) in Pushes())
        {
            CatShelf then = Copy();
            then.Push(cat, x);
            most = MathF.Max(most, ahead > 1 ? then.BestWorth(ahead - 1) : then.worth);
        }
        return most;
    }
}
