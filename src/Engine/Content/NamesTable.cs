namespace Engine;

/// <summary>The names that all content shares: layers, tags, sorting layers, and where the mini-games' files lie.</summary>
static class NamesTable
{
    /// <param name="table">As written in names.yaml.</param>
    /// <param name="paths">Of all content.</param>
    public static void Use(ContentNode table, IEnumerable<string> paths)
    {
        if (table["layers"].exists) Layers.Use(table["layers"].items.ToDictionary(i => i.key, i => Layer(i.value)));
        Tags.Add(table["tags"].items.Select(i => i.value.Text()));
        if (table["sortingLayers"].exists) SortingLayers.Use(table["sortingLayers"].items.Select(i => i.value.Text()).ToArray());
        ContentTypes.UseGames(table["games"].Text().Trim('/'), paths);
    }

    public static void Reset()
    {
        Layers.Reset();
        Tags.Reset();
        SortingLayers.Reset();
    }

    static int Layer(ContentNode number) => number.Int() is >= 0 and < 32 and var layer ? layer : throw number.Wrong("a layer; there are 0 to 31");
}
