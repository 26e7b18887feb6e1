/*
 * Static helpers for random choice, shuffling, pointer checks and small geometry; they keep no
 * state of their own.
 */
namespace vuskPimzoZadiEnter;

/// <summary>Chance and small geometry.</summary>
public static class CUtils
{
    /// <returns>An index; the heavier its weight, the likelier it is.</returns>
    public static int ChooseRandomWithProbs(float[] weights)
    {
        // A point on the weights laid end to end: with 100 and 150, a value of 0.6 gives 150,
        // which passes the first, leaves 50 and picks index 1.
        float rest = Chance.value * weights.Sum();
        for (int i = 0; i < weights.Length; i++)
        {
            if (rest < weights[i]) return i;
            rest -= weights[i];
        }
        // Reached when rounding leaves a rest after the last weight; an empty array gives -1.
        return weights.Length - 1;
    }

    /// <summary>Beside the middle between two points.</summary>
    public static Vector3 GetMiddlePoint(Vector3 a, Vector3 b, float offset) =>
        a + (b - a) * 0.5f + new Vector3(-(b.y - a.y), b.x - a.x, 0).normalized * offset;

    public static T GetRandom<T>(T[] array) => array[Chance.Range(0, array.Length)];

    public static void Swap<T>(ref T a, ref T b) => (a, b) = (b, a);

    public static bool IsPointerOverUIObject() => EventSystem.current != null && EventSystem.current.IsPointerOver();

    public static List<Transform> GetChildren(Transform transform) => Enumerable.Range(0, transform.childCount).Select(transform.GetChild).ToList();

    /// <summary>All orders are equally likely.</summary>
    public static void Shuffle<T>(this IList<T> list)
    {
        for (int k = list.Count; k > 1; k--)
        {
            // Picks among the first k entries, the last of them included, and settles place k - 1,
            // which later rounds leave alone.
            int j = Chance.Range(0, k);
            (list[j], list[k - 1]) = (list[k - 1], list[j]);
        }
    }
}
