namespace Ostrel.Battle;

/// <summary>Which place of a stage serves which position.</summary>
[ScriptSlots]
public class BattleLayoutDescriptor : Component
{
    /// <summary>For each position a place in the managers' lists; -1 for none.</summary>
    public int[] nodeMap = new int[12];

    /// <summary>Places a row, as in the names of layouts: "F3B3F3B3".</summary>
    public string descriptor;

    /// <summary>All places, or 1 when a letter has no count.</summary>
    public int GetMaxSlot()
    {
        if (descriptor.Length % 2 != 0) return 1;
        int sum = 0;
        for (int i = 0; i < descriptor.Length; i += 2)
            if (char.ToUpperInvariant(descriptor[i]) is 'F' or 'B' or 'S') sum += (int)char.GetNumericValue(descriptor[i + 1]);
        return sum;
    }

    /// <summary>
    /// Gives each position its place. An actor whose place this stage leaves out gets another one of its row, if one is free;
    /// that holds for one actor a row.
    /// </summary>
    /// <param name="places">May have gaps.</param>
    /// <param name="taken">Which positions have an actor.</param>
    /// <param name="nodes">Filled anew.</param>
    internal void Map(List<BattleActorNode> places, bool[] taken, Dictionary<int, BattleActorNode> nodes)
    {
        nodes.Clear();
        var found = new BattleActorNode[12];
        for (int i = 0; i < found.Length; i++)
            if (i < nodeMap.Length && nodeMap[i] >= 0 && nodeMap[i] < places.Count) found[i] = places[nodeMap[i]];
        for (int row = 0; row < found.Length; row += 3)
        {
            int without = -1, free = -1;
            for (int i = row; i < row + 3; i++)
            {
                if (taken[i] && found[i] == null) without = i;
                if (!taken[i] && found[i] != null) free = i;
            }
            if (without >= 0 && free >= 0) (found[without], found[free]) = (found[free], found[without]);
        }
        for (int i = 0; i < found.Length; i++)
        {
            if (found[i] == null) continue;
            nodes[i] = found[i];
            found[i].Position = i;
        }
    }
}
