namespace ThePuppyDeteclive;

/// <summary>Draws of whole numbers. The upper end is never drawn.</summary>
public static class Extension01
{
    static int frame = -1, seed;

    /// <summary>A generator for one task.</summary>
    /// <remarks>Kept: all that are made in one moment draw the same numbers.</remarks>
    public static Random NewRandom()
    {
        if (frame != Clock.frameCount) (frame, seed) = (Clock.frameCount, Chance.Range(0, int.MaxValue));
        return new Random(seed);
    }

    public static int RandomNumber(this ExtensionToolRandom self, int min, int max) => NewRandom().Next(min, max);

    /// <summary>The range must hold another number than that one.</summary>
    public static int RandomNumberNotEqual(this ExtensionToolRandom self, int min, int max, int equalOne)
    {
        Random random = NewRandom();
        while (true)
            if (random.Next(min, max) is var drawn && drawn != equalOne) return drawn;
    }

    /// <summary>Each number at most once, in the order in which they were drawn. Null when there are not so many.</summary>
    public static List<int> RandomUnrepeatNumbers(this ExtensionToolRandom self, int min, int max, int count)
    {
        if (count > max - min) return null;
        Random random = NewRandom();
        var drawn = new List<int>();
        while (drawn.Count < count)
            if (random.Next(min, max) is var next && !drawn.Contains(next)) drawn.Add(next);
        return drawn;
    }

    /// <summary>Draws and mixes them.</summary>
    /// <remarks>Kept: against its name, numbers may come more than once.</remarks>
    public static int[] GetRandomNumbersWithNoRepeat(this ExtensionToolRandom self, int n, int min, int max)
    {
        Random random = NewRandom();
        var drawn = new int[n];
        for (int i = 0; i < n; i++) drawn[i] = random.Next(min, max);
        for (int last = n - 1; last >= 0; last--)
        {
            int other = random.Next(last + 1);
            (drawn[last], drawn[other]) = (drawn[other], drawn[last]);
        }
        return drawn;
    }

    public static List<int> GenerateRandomNumbers(this ExtensionToolRandom self, int min, int max, int count)
    {
        if (max - min + 1 < count) throw new ArgumentException("count must be less than or equal to the range between min and max.");
        Random random = NewRandom();
        var drawn = new List<int>();
        for (int i = 0; i < count; i++) drawn.Add(GetNumberAtIndex(random.Next(max - min - i) + i, drawn, min));
        return drawn;
    }

    /// <summary>Counts from the least number up and steps over those that are excluded.</summary>
    public static int GetNumberAtIndex(int index, List<int> excludeList, int min)
    {
        int value = index + min;
        foreach (int excluded in excludeList)
            if (value >= excluded) value++;
        return value;
    }
}
