namespace Engine;

/// <summary>Memory that jobs reach by pointers and that no collector moves. Its owner frees it.</summary>
public abstract unsafe class NativeMemory : IDisposable
{
    const int Alignment = 64;

    static readonly Dictionary<NativeMemory, string> owners = new();

    /// <summary>Remembers where each was made, so that what is never freed can be told.</summary>
    internal static bool areOwnersKept;

    void* start;

    private protected NativeMemory(long bytes, bool isCleared)
    {
        start = System.Runtime.InteropServices.NativeMemory.AlignedAlloc((nuint)Math.Max(bytes, 1), Alignment);
        if (isCleared) System.Runtime.InteropServices.NativeMemory.Clear(start, (nuint)bytes);
        if (!areOwnersKept) return;
        lock (owners) owners[this] = Environment.StackTrace;
    }

    private protected void* memory => start != null ? start : throw new ObjectDisposedException(GetType().Name, "The memory was freed already");

    public bool isFreed => start == null;

    /// <summary>Once more does no harm.</summary>
    public void Dispose()
    {
        if (start == null) return;
        System.Runtime.InteropServices.NativeMemory.AlignedFree(start);
        start = null;
        if (areOwnersKept) lock (owners) owners.Remove(this);
    }

    internal static void ListLeaks()
    {
        lock (owners)
        {
            foreach (string place in owners.Values) Log.Warning("Memory for jobs was never freed. It was made here:\n" + place);
            owners.Clear();
        }
    }
}
