namespace RiveraDazo.Kits.Vorrik.Fsm;

/// <summary>A designed state machine.</summary>
public class VorqFsmSo : DataAsset
{
    /// <summary>The designer's caption.</summary>
    public string label;

    /// <summary>Places in the list of states: the present one and the first.</summary>
    public int curIndex, defaultIndex;

    /// <summary>The triggers that a designer can choose from.</summary>
    public List<string> conditinlist = new();
    public List<VorqFsmState> stateList = new();
    public BoundEvent onIndexChange = new();

    public int minGet() => 0;
    public int maxGet() => stateList.Count;

    public void AddState(VorqFsmState state) { if (!stateList.Contains(state)) stateList.Add(state); }
    public bool RemoveState(VorqFsmState state) => stateList.Remove(state);
    public void AddCondition(string condtion) { if (!conditinlist.Contains(condtion)) conditinlist.Add(condtion); }
    public bool RemoveCondition(string condtion) => conditinlist.Remove(condtion);
    public VorqFsmState GetFsmByGuid(string guid) => stateList.Find(s => s.guid == guid);
    public void OnIndexChange() => onIndexChange?.Invoke();

    internal void MoveTo(int index)
    {
        curIndex = index;
        OnIndexChange();
    }
}
