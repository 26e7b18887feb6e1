/*
 * Holds a column count and a row count in one serializable object.
 */
namespace ThePuppyDeteclive;

[Serializable]
public class GridSegmentationRule
{
    public int ColumnNum, RowNum;
}
