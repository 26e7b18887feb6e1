namespace RiveraDazo.DadUderu;

/// <summary>Which tile to take next, and how to deal the pictures so that there is a way to take them all.</summary>
public partial class ZM_CardStrucureMap
{
    const int Slots = 7, NoPlan = 999;
    const int Steps = 100, Passes = 48, Tries = 9;

    /// <summary>Rates all tiles by how soon they help to bring three together.</summary>
    public void CacPriority()
    {
        List<ZM_CardStructure> inSlot = cardAllList.FindAll(card => card.isInSlot), onBoard = cardAllList.FindAll(card => card.isEnabled);
        foreach (ZM_CardStructure card in onBoard) card.priority = NoPlan;
        foreach (ZM_CardStructure card in inSlot) card.priority = -NoPlan;
        var covers = new CoverCounts();
        int free = Slots - inSlot.Count;
        ILookup<int, ZM_CardStructure> kinds = onBoard.ToLookup(card => card.eType);
        foreach (ZM_CardStructure top in onBoard)
        {
            if (covers.Rest(top) > 0) continue;
            List<ZM_CardStructure> partners = kinds[top.eType].Where(card => card != top).ToList();
            switch (inSlot.Count(card => card.eType == top.eType))
            {
                case 0 when free >= 3: RateThree(top, partners, free, covers); break;
                case 1 when free >= 2: RateTwo(top, partners, free, covers); break;
                case 2 when free >= 1:
                    top.priority = -3;
                    Lower(top, 1);
                    foreach (ZM_CardStructure card in partners)
                        if (covers.Reach(card) == 0) Lower(card, 1);
                    break;
            }
        }
    }

    static void Lower(ZM_CardStructure card, int priority) => card.priority = Math.Min(card.priority, priority);

    /// <summary>None of its kind is in the bar: two partners are wanted.</summary>
    static void RateThree(ZM_CardStructure top, List<ZM_CardStructure> partners, int free, CoverCounts covers)
    {
        List<ZM_CardStructure> open = partners.FindAll(card => covers.Rest(card) == 0), group = [top];
        if (open.Count >= 2)
        {
            top.priority = -1;
            foreach (ZM_CardStructure card in open) card.priority = -1;
        }
        for (int depth = 0; depth <= free - 3 && group.Count < 3; depth++)
        {
            group.AddRange(partners.FindAll(card => covers.Reach(card) == depth));
            if (group.Count < 3) continue;
            foreach (ZM_CardStructure card in group) Lower(card, depth + 2);
        }
    }

    /// <summary>One of its kind is in the bar: one partner is wanted.</summary>
    static void RateTwo(ZM_CardStructure top, List<ZM_CardStructure> partners, int free, CoverCounts covers)
    {
        List<ZM_CardStructure> open = partners.FindAll(card => covers.Rest(card) == 0);
        if (open.Count >= 1)
        {
            top.priority = -2;
            foreach (ZM_CardStructure card in open) card.priority = -2;
        }
        for (int depth = 0; depth <= free - 2; depth++)
        {
            if (!partners.Exists(card => covers.Reach(card) == depth)) continue;
            Lower(top, depth + 1);
            break;
        }
    }

    /// <summary>The free tile that should be taken next, or null. Among equals chance decides.</summary>
    public ZM_CardMono PriorityRandom() => Next()?.mono;

    ZM_CardStructure Next()
    {
        CacPriority();
        List<ZM_CardStructure> open = cardAllList.FindAll(card => card.isEnabled && !card.isCovered);
        if (open.Count == 0) return null;
        int least = open.Min(card => card.priority);
        return open.Where(card => card.priority == least).MinBy(_ => Chance.value);
    }

    /// <summary>Shuffles the pictures of the tiles on the board.</summary>
    public void AllInMapRandom()
    {
        List<ZM_CardStructure> onBoard = cardAllList.FindAll(card => card.isEnabled);
        List<int> kinds = onBoard.ConvertAll(card => card.eType);
        foreach ((int i, ZM_CardStructure card) in onBoard.OrderBy(_ => Chance.value).Index()) card.eType = kinds[i];
    }

    /// <summary>
    /// Deals the pictures on the board anew: a player who always takes the best tile clears it. Where no such deal is found, all stays as it is.
    /// </summary>
    /// <param name="tryCount0">Scripts pass 0.</param>
    public void RandomMap(int tryCount0)
    {
        stateStackRandom = new();
        GenNewState(false);
        AllInMapRandom();
        int snapshots = 1, pass = 1, before = 0;
        while (true)
        {
            int steps = Play(ref snapshots);
            int remaining = cardAllList.Count(card => card.isEnabled), free = Slots - cardAllList.Count(card => card.isInSlot);
            if (remaining <= free)
            {
                Log.Info(string.Format("RandomMap:done : {0} : {1} : {2}: {3} : {4}", remaining, snapshots, tryCount0, pass, steps));
                TakeKinds();
                return;
            }
            if (before <= Passes && snapshots >= 2)
            {
                snapshots--;
                RevertState(true);
                AllInMapRandom();
                before = pass++;
                continue;
            }
            RevertState(false);
            if (tryCount0 <= Tries) RandomMap(tryCount0 + 1);
            else Log.Info(string.Format("RandomMap:failue {0} : {1} : {2}: {3} : {4}", remaining, snapshots, tryCount0, pass, steps));
            return;
        }
    }

    /// <summary>Takes tile after tile, and remembers moments to come back to.</summary>
    /// <returns>How many steps it took.</returns>
    int Play(ref int snapshots)
    {
        int steps = 0;
        for (ZM_CardStructure next = Next(); next is not null; steps++)
        {
            List<ZM_CardStructure> inSlot = cardAllList.FindAll(card => card.isInSlot), alike = inSlot.FindAll(card => card.eType == next.eType);
            if (alike.Count == 2)
            {
                next.isEnabled = false;
                foreach (ZM_CardStructure card in alike) card.isInSlot = false;
            }
            else
            {
                if (inSlot.Count == 3)
                {
                    snapshots++;
                    GenNewState(true);
                }
                (next.isEnabled, next.isInSlot) = (false, true);
            }
            next = Next();
            if (steps == Steps) break;
        }
        return steps;
    }

    /// <summary>Of the deal that was played to its end only the pictures stay.</summary>
    void TakeKinds()
    {
        GenNewState(true);
        RevertState(false);
        foreach (ZM_CardStructureState state in stateStackRandom.Pop())
        {
            ZM_CardStructure card = cardDict[state.coord];
            card.eType = card.mono.eType = state.eType;
        }
    }
}
