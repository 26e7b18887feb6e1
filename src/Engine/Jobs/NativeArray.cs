namespace Engine;

/// <summary>A fixed number of plain values that jobs reach by a pointer.</summary>
public sealed unsafe class NativeArray<T> : NativeMemory where T : unmanaged
{
    /// <param name="length">How many values.</param>
    /// <param name="isCleared">Without it the values are whatever stood there.</param>
    public NativeArray(int length, bool isCleared = true) : base(Size(length), isCleared) => this.length = length;

    static long Size(int length)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(length);
        return (long)length * sizeof(T);
    }

    public int length { get; }

    /// <summary>For jobs: nobody checks what is read or written there.</summary>
    public T* pointer => (T*)memory;

    public Span<T> span => new(memory, length);

    public ref T this[int index]
    {
        get
        {
            if ((uint)index >= (uint)length) throw new ArgumentOutOfRangeException(nameof(index), index, "The array has " + length + " values");
            return ref ((T*)memory)[index];
        }
    }
}
