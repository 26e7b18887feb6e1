/*
 * Collects tokens through AddUnRegister and calls them in OnDestroy in the order they were added;
 * the cleared list keeps a repeated OnDestroy from calling them again.
 */
namespace ThePuppyDeteclive;

/// <summary>Ends registrations together with its object.</summary>
public class UnRegisterOnDestroyTrigger : Component
{
    readonly List<IUnRegister> mUnRegisters = new();

    public void AddUnRegister(IUnRegister unRegister) => mUnRegisters.Add(unRegister);

    public override void OnDestroy()
    {
        foreach (IUnRegister one in mUnRegisters) one.UnRegister();
        mUnRegisters.Clear();
    }
}
