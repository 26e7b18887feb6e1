namespace BrickTower;

public static class ListTool
{
    /// <summary>The same elements in random order.</summary>
    /// <remarks>Kept: each is put before one that is there already, so the first element stays last.</remarks>
    public static List<T> DisorderList<T>(List<T> list)
    {
        var mixed = new List<T>();
        foreach (T one in list) mixed.Insert(mixed.Count == 0 ? 0 : Chance.Range(0, mixed.Count), one);
        return mixed;
    }
}
