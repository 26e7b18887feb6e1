using System.IO;

namespace Quenmoor;

public static partial class Utility
{
    /// <summary>Random numbers of the framework's own, whose state can be kept in a file.</summary>
    public static class Random
    {
        static KeptRandom s_Random = new(unchecked((int)Clock.localNow.Ticks));

        static string savePath => Folders.persistent + "/randomState.bin";

        public static void SetSeed(int seed) => s_Random = new KeptRandom(seed);

        public static int GetRandom() => s_Random.Next();
        public static int GetRandom(int maxValue) => s_Random.Next(maxValue);
        public static int GetRandom(int minValue, int maxValue) => s_Random.Next(minValue, maxValue);
        public static double GetRandomDouble() => s_Random.NextDouble();
        public static void GetRandomBytes(byte[] buffer) => s_Random.NextBytes(buffer);

        /// <summary>A place of the array, the more often the greater its weight; -1 when all are 0.</summary>
        public static int GetWeight(int[] weights)
        {
            int drawn = GetRandom(0, weights.Sum()), before = 0;
            for (int i = 0; i < weights.Length; before += weights[i++])
                if (drawn >= before && drawn < before + weights[i]) return i;
            Log.Error("There was an error calculating the weight");
            return -1;
        }

        /// <param name="probability">Percent.</param>
        public static bool PassedProbability(int probability) => GetRandom(0, 100) < probability;

        /// <summary>Different places of the array. Kept: all of them are too many. (The name is fixed.)</summary>
        public static List<int> GetRadoms<T>(T[] array, int count)
        {
            if (count < array.Length) return Places(array.Length, count);
            Log.Warning("get error count > list.Length");
            return new();
        }

        /// <summary>Different elements; null when there are too few.</summary>
        public static List<T> SelectRandomList<T>(List<T> list, int count) => list.Count < count ? null : Places(list.Count, count).ConvertAll(place => list[place]);

        public static List<T> SelectRandomList<T>(T[] array, int count) => SelectRandomList(array.ToList(), count);

        static List<int> Places(int length, int count) => Draw(Enumerable.Range(0, length).ToList(), count, GetRandom);

        /// <summary>Kept: some orders come more often than others.</summary>
        public static void DisorderList<T>(List<T> list)
        {
            for (int i = 0; i < list.Count; i++)
            {
                int a = GetRandom(list.Count), b = GetRandom(list.Count);
                (list[a], list[b]) = (list[b], list[a]);
            }
        }

        public static void Save() => SafeFile.Write(savePath, s_Random.Keep());

        /// <summary>Goes on with the numbers where <see cref="Save"/> was called. A damaged file is deleted.</summary>
        public static void Load()
        {
            try
            {
                if (System.IO.File.Exists(savePath) && System.IO.File.ReadAllBytes(savePath) is { Length: > 0 } kept) s_Random = new KeptRandom(kept);
            }
            catch (System.Exception e) when (e is IOException or ArgumentException or UnauthorizedAccessException) { DeleteSaveFile(); }
        }

        public static void DeleteSaveFile() => System.IO.File.Delete(savePath);
    }

    /// <param name="probability">Percent; from 99 on it is certain.</param>
    public static bool IsPassProbability(int probability) => probability >= Chance.Range(1, 100);

    /// <summary>Different numbers from the first to below the second; fewer where there are not so many.</summary>
    public static List<int> GetRandomNum(int min, int max, int count)
    {
        List<int> numbers = Numbers(min, max).ToList();
        return Draw(numbers, Math.Min(count, numbers.Count), below => Chance.Range(0, below));
    }

    /// <param name="exclusiveList">These never come. Kept: numbers below 0 cannot be left out.</param>
    public static List<int> GetRandomNum(int min, int max, int count, List<int> exclusiveList)
    {
        List<int> numbers = Numbers(min, max).Where(number => number < 0 || !exclusiveList.Contains(number)).ToList();
        return count >= numbers.Count ? numbers : GetRandomNum(0, numbers.Count, count).ConvertAll(place => numbers[place]);
    }

    static IEnumerable<int> Numbers(int min, int max) => min < max ? Enumerable.Range(min, max - min) : [];

    /// <summary>Takes so many of them out, in the order of the draw.</summary>
    static List<int> Draw(List<int> from, int count, Func<int, int> randomBelow)
    {
        var drawn = new List<int>();
        while (drawn.Count < count)
        {
            int place = randomBelow(from.Count);
            drawn.Add(from[place]);
            from.RemoveAt(place);
        }
        return drawn;
    }
}
