using RiveraDazo.DadUderu;

namespace Games.Tests;

/// <summary>Plays the tile stack like a person: sees only the tiles that lie open, and now and then takes a wrong one.</summary>
class TileHand(Random random, double slips)
{
    /// <returns>The tile to take, or null when none is left.</returns>
    internal ZM_CardStructure Choose(ZM_CardStrucureMap map)
    {
        List<ZM_CardStructure> open = map.cardAllList.FindAll(card => card.isEnabled && !card.isCovered);
        if (open.Count == 0) return null;
        if (random.NextDouble() < slips) return open[random.Next(open.Count)];
        int InBar(ZM_CardStructure card) => map.cardAllList.Count(other => other.isInSlot && other.eType == card.eType);
        int free = 7 - map.cardAllList.Count(card => card.isInSlot);
        // As few as possible until three are together; among those the one that uncovers most.
        return open.MinBy(card =>
        {
            int inBar = InBar(card), inSight = open.Count(other => other.eType == card.eType), missing = 3 - inBar;
            bool canFinish = inSight >= missing && missing <= free;
            int uncovers = card.children.Count(below => below.parents.Count(parent => parent.isEnabled) == 1);
            return (canFinish ? missing * 10 : 40 + missing * 10) - uncovers * 3 + random.NextDouble();
        });
    }

    /// <summary>Takes a tile by the rules of the game, without its pictures.</summary>
    internal static void Take(ZM_CardStrucureMap map, ZM_CardStructure card)
    {
        card.mono.SetInSlot();
        List<ZM_CardStructure> alike = map.cardAllList.FindAll(other => other.isInSlot && other.eType == card.eType);
        if (alike.Count == 3) alike.ForEach(other => other.mono.SetOutSlot());
    }
}
