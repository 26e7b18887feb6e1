/*
 * Counts arrangements and combinations through factorials, and lists the selections themselves by
 * recursion.
 */
namespace ZivaraRurizuMiniGame;

/// <summary>Counts and lists selections.</summary>
public static class ProbabilityAndMathematicalStatistics
{
    public static double Factorial(this int n)
    {
        // Starting at 1 makes the factorial of 0 come out as 1, which the divisions below rely on
        // when n equals k.
        double all = 1;
        for (int i = 2; i <= n; i++) all *= i;
        return all;
    }

    /// <summary>
    /// Order counts: 2 of 5 gives 120 / 6 = 20.
    /// </summary>
    public static double Arrangement(int n, int k) => n < k ? 0 : n.Factorial() / (n - k).Factorial();
    /// <summary>
    /// Order does not count, so the k! orders are divided out: 2 of 5 gives 120 / (6 * 2) = 10.
    /// </summary>
    public static double Combination(int n, int k) => n < k ? 0 : n.Factorial() / ((n - k).Factorial() * k.Factorial());
    /// <summary>
    /// The empty selection is left out: 3 gives 3 + 3 + 1 = 7.
    /// </summary>
    public static double CombinationTotalSelections(this int count) => Enumerable.Range(1, Math.Max(0, count)).Sum(i => Combination(count, i));

    /// <summary>Every selection of so many items, in the list's order.</summary>
    public static List<List<T>> MatrixSelections<T>(this List<T> list, int numberSelect)
    {
        if (numberSelect <= 0 || list.Count < numberSelect) return [];
        var found = new List<List<T>>();
        Select([], 0);
        return found;

        void Select(List<T> chosen, int from)
        {
            // Each call gets its own copy of the chosen items, so branches do not disturb each
            // other. Going on at i + 1 takes no position twice: two of [1, 2, 3] gives [1, 2], [1,
            // 3], [2, 3].
            if (chosen.Count == numberSelect) found.Add(chosen);
            else
                for (int i = from; i < list.Count; i++) Select([.. chosen, list[i]], i + 1);
        }
    }
}
