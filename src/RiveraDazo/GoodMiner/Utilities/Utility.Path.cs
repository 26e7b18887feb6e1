namespace Quenmoor;

public static partial class Utility
{
    /// <summary>Paths as lists of units; they are put together with "/", and without one at their ends.</summary>
    public static class Path
    {
        public static List<string> GetUnits(string path) => path?.Split(['/', '\\'], StringSplitOptions.RemoveEmptyEntries).ToList();

        public static string BuildString(params List<string>[] unitsArr) =>
            unitsArr is null ? null : string.Join('/', unitsArr.Where(units => units is not null).SelectMany(units => units));

        public static string RegularPath(string path) => BuildString(GetUnits(path) is { } units ? [units] : null);

        /// <summary>Kept: an absolute path loses its first "/".</summary>
        public static string Combine(string a, string b) => BuildString(GetUnits(a), GetUnits(b));
        public static string Combine(string a, string b, string c) => BuildString(GetUnits(a), GetUnits(b), GetUnits(c));
        public static string Combine(string a, string b, string c, string d) => BuildString(GetUnits(a), GetUnits(b), GetUnits(c), GetUnits(d));

        public static string Last(string path) => path is null ? null : GetUnits(path).LastOrDefault("");

        /// <summary>The way to what lies above.</summary>
        public static string Back(string path) => Back(path, 1);

        /// <param name="num">How many units higher.</param>
        public static string Back(string path, int num) => path is null ? null : BuildString(GetUnits(path).SkipLast(num).ToList());
    }
}
