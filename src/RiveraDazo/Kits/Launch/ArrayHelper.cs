namespace RiveraDazo.Kits.Launch;

public class ArrayHelper
{
    public delegate bool FindHandle<in T>(T item);
    public delegate TKey SelectHandle<in T, out TKey>(T item) where TKey : IComparable<TKey>;

    public static T Find<T>(T[] array, FindHandle<T> match) => Array.Find(array, item => match(item));
    public static T[] FindAll<T>(T[] array, FindHandle<T> match) => Array.FindAll(array, item => match(item));
    public static TKey[] Select<T, TKey>(T[] array, SelectHandle<T, TKey> key) where TKey : IComparable<TKey> => Array.ConvertAll(array, item => key(item));

    /// <summary>The first of the greatest. The array must not be empty.</summary>
    public static T Max<T, TKey>(T[] array, SelectHandle<T, TKey> key) where TKey : IComparable<TKey> => array.MaxBy(item => key(item));

    /// <summary>The first of the smallest. The array must not be empty.</summary>
    public static T Min<T, TKey>(T[] array, SelectHandle<T, TKey> key) where TKey : IComparable<TKey> => array.MinBy(item => key(item));

    /// <summary>Sorts the array itself, the smallest first.</summary>
    public static void OrderBy<T, TKey>(T[] array, SelectHandle<T, TKey> key) where TKey : IComparable<TKey> => Sort(array, key, 1);

    /// <summary>Sorts the array itself, the greatest first.</summary>
    public static void OrderByDescending<T, TKey>(T[] array, SelectHandle<T, TKey> key) where TKey : IComparable<TKey> => Sort(array, key, -1);

    // By exchange, which settles the order of equal ones: games show it.
    static void Sort<T, TKey>(T[] array, SelectHandle<T, TKey> key, int sign) where TKey : IComparable<TKey>
    {
        for (int i = 0; i < array.Length - 1; i++)
            for (int j = i + 1; j < array.Length; j++)
                if (key(array[i]).CompareTo(key(array[j])) * sign > 0) (array[i], array[j]) = (array[j], array[i]);
    }
}
