namespace RiveraDazo.Kits.Vorrik.Fsm;

/// <summary>A designed state. One named "any" stands for all of them.</summary>
[Serializable]
public class VorqFsmState
{
    public string name, guid;

    /// <summary>In the designer's picture.</summary>
    public Vector2 postion;
    public List<VorqFsmTransition> transitionList = new();

    /// <summary>Leads to another state by this trigger; a way there that exists gets the new trigger.</summary>
    public bool AddTransition(VorqFsmState next, string condition)
    {
        VorqFsmTransition way = To(next, condition);
        int place = transitionList.FindIndex(t => t.from == guid && t.to == next.guid);
        if (place < 0) transitionList.Add(way);
        else transitionList[place] = way;
        return true;
    }

    public bool RemoveTransition(VorqFsmState next, string condition) => transitionList.Remove(To(next, condition));

    VorqFsmTransition To(VorqFsmState next, string condition) => new() { condition = condition, from = guid, to = next.guid };

    public override string ToString() => name;
}
