/*
 * Runs a designer's state machine asset as a Stateless machine and keeps the asset's present index
 * in step with it. Init builds the machine and can activate it. After that, each completed
 * transition comes back through OnTran, which moves the index and then tells the listeners.
 */
using Stateless;

namespace RiveraDazo.Kits.Vorrik.Fsm;

/// <summary>Runs a designed state machine for the component that holds it.</summary>
[Serializable]
public class VorqFsmWrapper
{
    /// <summary>Work on a copy, so that the stored asset stays as it is.</summary>
    public bool disk;

    /// <summary>Log the machine's graph and each transition.</summary>
    public bool debug;
    public VorqFsmSo so;
    [NotStored] public VorqFsm vorqFsm;

    public event Action<Stateless.StateMachine<VorqFsmState, string>.Transition> onTran;
    public event Action onEnter, onExit;

    /// <summary>Builds the machine anew from its asset.</summary>
    public void Init(bool activate)
    {
        if (so == null) return;
        if (disk)
        {
            // Cleared so that a second Init builds from this copy instead of copying again.
            disk = false;
            so = Copy(so);
        }
        if (so.stateList.Count > 0) Build();
        if (activate) vorqFsm?.Activate();
    }

    void Build()
    {
        vorqFsm = new VorqFsm(so.stateList.Find(s => s.name == "any"), so.stateList[so.defaultIndex], FiringMode.Immediate);
        foreach (VorqFsmState state in so.stateList)
        {
            Stateless.StateMachine<VorqFsmState, string>.StateConfiguration config = vorqFsm.Configure(state).OnEntry(OnEnter).OnExit(OnExit);
            foreach (VorqFsmTransition way in state.transitionList)
                config.Permit(way.condition, so.GetFsmByGuid(way.to) ?? throw new ArgumentException($"{so.name}: state '{state}' leads to '{way.to}', which does not exist"));
        }
        if (debug) Log.Info(vorqFsm.GetGraphString());
        vorqFsm.OnTransitionCompleted(OnTran);
        // Starting in the first state is no transition, so OnTran does not run for it and the
        // index is set here.
        so.MoveTo(so.defaultIndex);
    }

    public void OnEnter() => onEnter?.Invoke();
    public void OnExit() => onExit?.Invoke();

    public void OnTran(Stateless.StateMachine<VorqFsmState, string>.Transition obj)
    {
        if (debug) Log.Info(string.Format("{0}- {1} -> {2}", obj.Source.name, obj.Trigger, obj.Destination.name));
        // States are compared by reference. The index moves before onTran is raised, so its
        // listeners already see the new one.
        for (int i = 0; i < so.stateList.Count; i++)
            if (so.stateList[i] == vorqFsm.State) so.MoveTo(i);
        onTran?.Invoke(obj);
    }
}
