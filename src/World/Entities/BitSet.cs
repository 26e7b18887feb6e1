/// <summary>Marks that a parallel job leaves for its elements. A word belongs to one batch, so that no two threads write it.</summary>
static class BitSet
{
    const int WordBits = 64, MostBatches = 8;

    public static int WordsFor(int count) => (count + WordBits - 1) / WordBits;

    /// <summary>Whole words, spread over the workers.</summary>
    /// <param name="count">Of elements.</param>
    /// <param name="share">Batches for each worker: with several, one that wakes late leaves its work to the others.</param>
    public static int BatchSize(int count, int share = 1)
    {
        int batches = Math.Clamp(Jobs.workers, 1, MostBatches) * share;
        return WordBits * Math.Max((WordsFor(count) + batches - 1) / batches, 1);
    }

    public static unsafe void Mark(ulong* words, int index) => words[index / WordBits] |= 1UL << (index % WordBits);
}
