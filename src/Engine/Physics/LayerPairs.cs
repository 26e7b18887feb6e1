namespace Engine;

/// <summary>Which of the 32 layers touch which; all at first.</summary>
sealed class LayerPairs
{
    int[] masks = new int[32];

    public LayerPairs() => Array.Fill(masks, -1);

    /// <summary>Counts the changes.</summary>
    public int version { get; private set; }

    public bool this[int a, int b]
    {
        get => (masks[a & 31] & 1 << b) != 0;
        set
        {
            if (this[a, b] == value) return;
            masks[a & 31] ^= 1 << b;
            if (a != b) masks[b & 31] ^= 1 << a;
            version++;
        }
    }

    /// <summary>All pairs at once, to keep them and put them back.</summary>
    public int[] all
    {
        get => (int[])masks.Clone();
        set { masks = (int[])value.Clone(); version++; }
    }
}
