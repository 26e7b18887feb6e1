/*
 * Compares the text given to a field called sortingLayer with SortingLayers.all and reports a
 * missing name together with the nearest known one.
 */
namespace Packer;

/// <summary>Sorting layers stand in the names table.</summary>
sealed class SortingLayerNames : Rule
{
    public override void Field(StoredField field, ContentNode node, object value, Action<string> fault)
    {
        if (field.name == "sortingLayer" && value is string name && !SortingLayers.all.Contains(name))
            fault(node.where + ": there is no sorting layer '" + name + "'" + Nearest.Hint(name, SortingLayers.all));
    }
}
