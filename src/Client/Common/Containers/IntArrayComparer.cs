namespace Ostrel.Common;

/// <summary>Lets arrays of whole numbers be keys of maps.</summary>
public class IntArrayComparer : IEqualityComparer<int[]>
{
    public bool Equals(int[] x, int[] y) => x.Length == y.Length && x.AsSpan().SequenceEqual(y);

    public int GetHashCode(int[] obj)
    {
        int hash = 17;
        foreach (int e in obj) hash = unchecked(hash * 23 + e);
        return hash;
    }
}
