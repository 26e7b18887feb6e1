/*
 * Fills myCells for an area that is a grid, called from Awake. FindChildren works out one cell
 * size and one step per axis through CellSize and Step, then takes each cell by its name or has
 * NewCell make it. The cells it makes are plain cells of the same class, with isCreateTrigger left
 * off, so the building goes one level deep.
 */
using static System.FormattableString;

namespace vuskDaroRavuve.Scripts.Framework.UnlimitedTriggerArea;

public partial class UnlimitedTriggerArea
{
    /// <summary>Takes the cells that hang below, and makes those that are missing.</summary>
    void FindChildren()
    {
        (xCellCount, yCellCount, zCellCount) = (Math.Max(1, xCellCount), Math.Max(1, yCellCount), Math.Max(1, zCellCount));
        myCells = new UnlimitedTriggerArea[xCellCount, yCellCount, zCellCount];
        var counts = new Vector3(xCellCount, yCellCount, zCellCount);
        Vector3 cellSize = Each(CellSize, size, counts), step = Each(Step, size, counts);
        for (int i = 0; i < xCellCount; i++)
            for (int j = 0; j < yCellCount; j++)
                for (int k = 0; k < zCellCount; k++)
                {
                    // The name alone ties a child to its place in the grid; under another name it
                    // is not found and a new cell is made.
                    string name = Invariant($"c{i}_{j}_{k}");
                    Transform child = transform.Find(name);
                    // A child that is found keeps its own size, place and layerMask.
                    myCells[i, j, k] = child != null ? child.GetComponent<UnlimitedTriggerArea>() : NewCell(name, cellSize, new Vector3(i * step.x, j * step.y, k * step.z));
                }
    }

    UnlimitedTriggerArea NewCell(string name, Vector3 cellSize, Vector3 fromFirst)
    {
        var go = new GameObject(name);
        // It wakes with its size.
        go.SetActive(false);
        go.transform.SetParent(transform, false);
        var cell = go.AddComponent<UnlimitedTriggerArea>();
        (cell.size, cell.layerMask) = (cellSize, layerMask);
        // The overlap lies on both sides of a cell, beyond the area's own edge too, unless the cells stand flush.
        Vector3 first = isEqualsEdge ? (cellSize - size) / 2 : (cellSize - Vector3.one * offsetLength - size) / 2;
        go.transform.localPosition = first + fromFirst;
        // Awake copies size into the collider, so this comes after size and place are set.
        go.SetActive(true);
        return cell;
    }

    static Vector3 Each(Func<float, float, float> of, Vector3 size, Vector3 counts) => new(of(size.x, counts.x), of(size.y, counts.y), of(size.z, counts.z));

    /// <summary>
    /// With length 3, count 3 and offsetLength 0.15 a cell is 1.15 long, or 1.3 when flush; the
    /// clamp keeps a flush cell within the area.
    /// </summary>
    float CellSize(float length, float count) => isEqualsEdge ? Math.Clamp(length / count + 2 * offsetLength, 0, length) : length / count + offsetLength;

    /// <summary>
    /// Flush cells share what one cell leaves over: (3 - 1.3) / 2 = 0.85, so the centres lie at
    /// -0.85, 0 and 0.85. A single cell needs no step, and the test avoids dividing by zero.
    /// </summary>
    float Step(float length, float count) => !isEqualsEdge ? length / count : count > 1 ? (length - CellSize(length, count)) / (count - 1) : 0;
}
