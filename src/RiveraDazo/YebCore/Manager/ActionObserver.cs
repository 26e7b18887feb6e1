/*
 * Runs the given action at each Operate; null does nothing.
 */
namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Manager;

public class ActionObserver(Action action) : RunloopObserver
{
    readonly Action _actionCall = action;

    public override void Operate() => _actionCall?.Invoke();
}
