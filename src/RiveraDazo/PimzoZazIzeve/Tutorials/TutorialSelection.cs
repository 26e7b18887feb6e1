/*
 * Describes what a window highlights. selectionTypes decides which of the other fields
 * TutorialGamePopup.Take copies; the rest are ignored.
 */
using ZAZIzeves.Scripts.Items;

namespace ZAZIzeves.Scripts.GUI;

[Serializable]
public class TutorialSelection
{
    public SelectionTypes selectionTypes;

    /// <summary>The size of a group, to be compared.</summary>
    public int selectMatch;
    public Conditions condition;
    public BonusItemTypes selectBonusItemType = BonusItemTypes.None;
    public bool selectAllBlocks;
    public Vector2Int selectBlock;
    public int selectRowColumn;
}
