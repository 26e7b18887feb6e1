/*
 * Reads counts and values of enumerations and turns names or numbers into them; counts are cached
 * by type, so the values are listed once.
 */
namespace RiveraDazo.ZadeDud;

public static class EnumUtils
{
    static readonly Dictionary<Type, int> EnumCount = new();

    /// <summary>0 for what is no enumeration.</summary>
    public static int GetCount<T>()
    {
        if (!typeof(T).IsEnum) return 0;
        if (!EnumCount.TryGetValue(typeof(T), out int count)) EnumCount[typeof(T)] = count = Enum.GetValues(typeof(T)).Length;
        return count;
    }

    public static T[] GetValues<T>() => (T[])Enum.GetValues(typeof(T));

    /// <summary>By name or number.</summary>
    public static T Parse<T>(object value) => (T)Enum.Parse(typeof(T), value.ToString());

    public static bool TryParse<T>(object value, out T result)
    {
        // Enum.TryParse accepts any number that fits, so IsDefined must refuse the unknown: "7"
        // fails for ItemType. Null also gives false.
        bool isKnown = Enum.TryParse(typeof(T), value?.ToString(), out object found) && Enum.IsDefined(typeof(T), found);
        result = isKnown ? (T)found : default;
        return isKnown;
    }
}
