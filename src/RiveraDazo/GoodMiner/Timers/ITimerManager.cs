/*
 * CreateTimer returns a timer that stands still until it is started; the other methods return one
 * that is running already.
 */
namespace GoodMiner;

public interface ITimerManager
{
    ITimer CreateTimer(Action<ITimer> callback, float duration, object custom = null);
    ITimer StartTimer(Action<ITimer> callback, float duration, object custom = null);
    ITimer StartOnceTimer(Action<ITimer> callback, float duration, object custom = null);
    ITimer StartOnceTimer(Action<ITimer> callback, Action<ITimer> callbackFrame, float duration, object custom = null);
}
