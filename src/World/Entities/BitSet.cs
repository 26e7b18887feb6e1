/// <summary>Marks that a parallel job leaves for its elements. A word belongs to one batch, so that no two threads write it.</summary>
static class BitSet
{
    const int WordBits = 64, MostBatches = 8;

    public static int WordsFor(int count) => (count + WordBits - 1) / WordBits;

    /// <summary>Whole words, spread over the workers.</summary>
    public static int BatchSize(int count)
    {
        int batches = Math.Clamp(Jobs.workers, 1, MostBatches);
        return WordBits * Math.Max((WordsFor(count) + batches - 1) / batches, 1);
    }

    public static unsafe void Mark(ulong* words, int index) => words[index / WordBits] |= 1UL << (index % WordBits);
}
