using System.Runtime.CompilerServices;

namespace vusk.MiniGameBase;

/// <summary>A map that compares enumeration values as whole numbers.</summary>
public class EnumDictionary<TKey, TValue> : Dictionary<TKey, TValue>
{
    sealed class ByNumber : IEqualityComparer<TKey>
    {
        public bool Equals(TKey a, TKey b) => Number(a) == Number(b);
        public int GetHashCode(TKey key) => Number(key);

        // Almost all enumerations have 32 bits, and those are read without making an object.
        static int Number(TKey key) => typeof(TKey).IsEnum && Unsafe.SizeOf<TKey>() == sizeof(int) ? Unsafe.As<TKey, int>(ref key) : Convert.ToInt32(key);
    }

    public EnumDictionary() : base(new ByNumber()) { }

    public static implicit operator bool(EnumDictionary<TKey, TValue> map) => map is not null;
}
