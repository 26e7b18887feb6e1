namespace RiveraDazo.Kits.Teleport;

/// <summary>What somebody does for a while.</summary>
public abstract class State
{
    public virtual void OnEnter() { }
    public virtual void OnLogic() { }
    public virtual void OnExit() { }
}
