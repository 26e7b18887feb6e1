using System;
using System.Collections.Generic;
using System.Linq;

namespace Engine;

/// <summary>The names that all content shares: layers, tags, sorting layers, and where the mini-games' files lie.</summary>
static class NamesTable
{
    public static void Use(ContentNode table)
    {
        if (table["layers"].exists) Layers.Use(table["layers"].items.ToDictionary(i => i.key, i => Layer(i.value)));
        Tags.Add(table["tags"].items.Select(i => i.value.Text()));
        if (table["sortingLayers"].exists) SortingLayers.Use(table["sortingLayers"].items.Select(i => i.value.Text()).ToArray());
        ContentTypes.gamesFolder = table["games"].Text().Trim('/');
    }

    static int Layer(ContentNode number) => number.Int() is >= 0 and < 32 and var layer ? layer : throw number.Wrong("a layer; there are 0 to 31");
}
