namespace DovoriDozezoriEnter;

static class Draw
{
    /// <summary>By shares. Kept: a draw that lies on a border belongs to the one before it.</summary>
    public static int One(IReadOnlyList<int> shares)
    {
        int drawn = Chance.Range(0, shares.Sum()), sum = 0;
        for (int i = 0; i < shares.Count - 1; i++)
        {
            sum += shares[i];
            if (drawn <= sum) return i;
        }
        return shares.Count - 1;
    }
}
