namespace RiveraDazo.DadUderu;

/// <summary>
/// Counts what covers tiles, and remembers it: in a deep pile there are thousands of ways from a tile to the top. Good for as long as
/// no tile moves.
/// </summary>
class CoverCounts
{
    readonly Dictionary<ZM_CardStructure, int> rest = new(), same = new();

    public int Rest(ZM_CardStructure card)
    {
        if (rest.TryGetValue(card, out int count)) return count;
        foreach (Vector3Int place in card.parentsV3)
        {
            ZM_CardStructure parent = card.map.cardDict[place];
            if (parent.isEnabled) count += Rest(parent) + 1;
        }
        return rest[card] = count;
    }

    public int Same(ZM_CardStructure card)
    {
        if (same.TryGetValue(card, out int count)) return count;
        int most = 0;
        foreach (Vector3Int place in card.parentsV3)
        {
            ZM_CardStructure parent = card.map.cardDict[place];
            if (parent.eType != card.eType) continue;
            if (parent.isEnabled) count = 1;
            // Kept: also above one that has left the board.
            most = Math.Max(most, Same(parent));
        }
        return same[card] = count + most;
    }

    /// <summary>The covers of other kinds that lie in the way: 0 for a free tile.</summary>
    public int Reach(ZM_CardStructure card) => Rest(card) - Same(card);
}
