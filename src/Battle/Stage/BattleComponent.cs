namespace Ostrel.Battle;

/// <summary>A part of the stage. It registers with the hub above it when it is created.</summary>
[ScriptSlots]
public class BattleComponent : Component
{
    /// <summary>None for a part that was created outside any stage; nobody tells it anything.</summary>
    [NotStored] public BattleComponentHub hub;

    public override void Awake()
    {
        hub = GetComponentInParent<BattleComponentHub>(true);
        if (hub != null) hub.components.Add(this);
    }

    /// <summary>All that the battle needs is there.</summary>
    public virtual void InitializeAfterLoad() { }

    /// <summary>The battle is put away: drop everything of it.</summary>
    public virtual void Clear() { }

    /// <summary>For scripts; the hub fits the canvases by itself.</summary>
    public virtual void UpdateScaler(int mode) { }

    /// <summary>The battle is about to be shown again from its start.</summary>
    public virtual void Reset() { }

    /// <summary>The stage stands; the rest is still loading.</summary>
    public virtual void LayoutLoaded() { }
    public virtual void NotifyDead(Role role) { }
    public virtual void NotifyRevive(Role role) { }
    public virtual void NotifyBattleBegin() { }

    /// <summary>May come twice for one battle.</summary>
    public virtual void NotifyBattleEnd() { }
}
