namespace RiveraDazo.DadUderu;

/// <summary>
/// All tiles of a level, and which lie on which. Scripts place them, call <see cref="InitAddLua"/> for each, <see cref="InitEndLua"/> once,
/// and <see cref="SetChainsLua"/>. (The misspelt name is fixed: scripts use it.)
/// </summary>
public partial class ZM_CardStrucureMap : Component
{
    /// <summary>In the order in which they were added.</summary>
    public List<ZM_CardStructure> cardAllList { get; private set; }
    public Dictionary<Vector3Int, ZM_CardStructure> cardDict { get; private set; }

    /// <summary>Each entry tells how all tiles stood, in the order of <see cref="cardAllList"/>.</summary>
    public Stack<List<ZM_CardStructureState>> stateStack { get; private set; }

    /// <summary>The same, for the deal.</summary>
    public Stack<List<ZM_CardStructureState>> stateStackRandom { get; private set; }

    /// <summary>The tiles of all columns that stand alone, each from its top.</summary>
    public List<ZM_CardMono> chainListLua { get; } = new();

    public void InitAddLua(ZM_CardMono tile)
    {
        cardAllList ??= new();
        cardDict ??= new();
        var card = new ZM_CardStructure { coord = tile.coord, eType = tile.eType, map = this, mono = tile };
        cardDict.Add(card.coord, card);
        cardAllList.Add(card);
        tile.structure = card;
    }

    /// <summary>Finds out which tiles lie on which. A second call would link them twice.</summary>
    public void InitEndLua()
    {
        foreach (ZM_CardStructure card in cardAllList)
            foreach (Collider below in card.mono.RayCastAllReverse())
                if (below.TryGetComponent(out ZM_CardMono child)) card.AddChildren(child.structure);
    }

    public void SetChainsLua()
    {
        chainListLua.Clear();
        foreach (ZM_CardStructure top in cardAllList)
        {
            if (top.parentsV3.Count > 0 || top.layer == 0 || !StandsAlone(top)) continue;
            List<ZM_CardStructure> column = [top];
            while (column[^1].childrenV3.Count == 1) column.Add(column[^1].ChainChild);
            if (column[^1].childrenV3.Count > 1) continue;
            foreach (ZM_CardStructure card in column)
            {
                card.isChain = true;
                chainListLua.Add(card.mono);
            }
        }
    }

    bool StandsAlone(ZM_CardStructure top) => !cardAllList.Exists(card =>
    {
        Vector3Int apart = card.coord - top.coord;
        return Math.Abs(apart.x) <= 2 && Math.Abs(apart.z) <= 2 && (apart.x, apart.z) != (0, 0);
    });

    public void Clear()
    {
        cardAllList?.Clear();
        cardDict?.Clear();
        stateStack?.Clear();
        stateStackRandom?.Clear();
    }

    /// <summary>Remembers how all tiles stand.</summary>
    public void GenNewState(bool randomState)
    {
        List<ZM_CardStructureState> state = cardAllList.ConvertAll(card => card.ToState());
        if (randomState) (stateStackRandom ??= new()).Push(state);
        else (stateStack ??= new()).Push(state);
    }

    /// <summary>Puts all tiles back to how they stood when that was last remembered.</summary>
    public void RevertState(bool randomState)
    {
        if ((randomState ? stateStackRandom : stateStack) is not { Count: > 0 } states) return;
        foreach (ZM_CardStructureState state in states.Pop()) cardDict[state.coord].FromState(state);
    }
}
