/*
 * Passes events from those who broadcast to those who listen, without either knowing the other.
 * One table holds the callbacks by event number, and the callback's delegate type says which
 * values the event carries. Each count of values has its own AddListener, RemoveListener and
 * Broadcast, which differ only in that type. Listeners run at once, within the call of Broadcast.
 */
using RiveraDazo.Kits;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Utils;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Manager;

/// <summary>
/// Events by number, with up to five typed values. All listeners of an event take the same ones. The framework itself tells only
/// <see cref="Const.EventConst.APPLICATION_PAUSE"/>.
/// </summary>
public class EventManager : SingletonBase<EventManager>
{
    /// <summary>
    /// The delegate type is the event's signature, so the broadcaster's value types must match the
    /// listeners' exactly: Broadcast(id, 1) looks for CallBack&lt;int&gt;, and listeners of
    /// CallBack&lt;float&gt; need 1f.
    /// </summary>
    public delegate void CallBack();
    public delegate void CallBack<T>(T arg);
    public delegate void CallBack<T1, T2>(T1 arg1, T2 arg2);
    public delegate void CallBack<T1, T2, T3>(T1 arg1, T2 arg2, T3 arg3);
    public delegate void CallBack<T1, T2, T3, T4>(T1 arg1, T2 arg2, T3 arg3, T4 arg4);
    public delegate void CallBack<T1, T2, T3, T4, T5>(T1 arg1, T2 arg2, T3 arg3, T4 arg4, T5 arg5);

    readonly EventTable<int> _eventDic = new(refusesUnknown: true);

    public void AddListener(int eventId, CallBack callBack) => _eventDic.Add(eventId, callBack);
    public void AddListener<T>(int eventId, CallBack<T> callBack) => _eventDic.Add(eventId, callBack);
    public void AddListener<T1, T2>(int eventId, CallBack<T1, T2> callBack) => _eventDic.Add(eventId, callBack);
    public void AddListener<T1, T2, T3>(int eventId, CallBack<T1, T2, T3> callBack) => _eventDic.Add(eventId, callBack);
    public void AddListener<T1, T2, T3, T4>(int eventId, CallBack<T1, T2, T3, T4> callBack) => _eventDic.Add(eventId, callBack);
    public void AddListener<T1, T2, T3, T4, T5>(int eventId, CallBack<T1, T2, T3, T4, T5> callBack) => _eventDic.Add(eventId, callBack);

    /// <summary>
    /// Delegates are equal by method and target. Hand in the same method of the same object, or
    /// keep the delegate that was added: a lambda written out a second time is another one.
    /// </summary>
    public void RemoveListener(int eventId, CallBack callBack) => _eventDic.Remove(eventId, callBack);
    public void RemoveListener<T>(int eventId, CallBack<T> callBack) => _eventDic.Remove(eventId, callBack);
    public void RemoveListener<T1, T2>(int eventId, CallBack<T1, T2> callBack) => _eventDic.Remove(eventId, callBack);
    public void RemoveListener<T1, T2, T3>(int eventId, CallBack<T1, T2, T3> callBack) => _eventDic.Remove(eventId, callBack);
    public void RemoveListener<T1, T2, T3, T4>(int eventId, CallBack<T1, T2, T3, T4> callBack) => _eventDic.Remove(eventId, callBack);
    public void RemoveListener<T1, T2, T3, T4, T5>(int eventId, CallBack<T1, T2, T3, T4, T5> callBack) => _eventDic.Remove(eventId, callBack);

    /// <summary>
    /// An event for which the table gives null passes silently. A delegate does not change once
    /// made, so a listener that adds or removes others during the call affects only later
    /// broadcasts. An exception in a listener keeps those after it from hearing and reaches the
    /// broadcaster.
    /// </summary>
    public void Broadcast(int eventId) => _eventDic.Find<CallBack>(eventId)?.Invoke();
    public void Broadcast<T>(int eventId, T arg) => _eventDic.Find<CallBack<T>>(eventId)?.Invoke(arg);
    public void Broadcast<T1, T2>(int eventId, T1 arg1, T2 arg2) => _eventDic.Find<CallBack<T1, T2>>(eventId)?.Invoke(arg1, arg2);
    public void Broadcast<T1, T2, T3>(int eventId, T1 arg1, T2 arg2, T3 arg3) => _eventDic.Find<CallBack<T1, T2, T3>>(eventId)?.Invoke(arg1, arg2, arg3);
    public void Broadcast<T1, T2, T3, T4>(int eventId, T1 arg1, T2 arg2, T3 arg3, T4 arg4) => _eventDic.Find<CallBack<T1, T2, T3, T4>>(eventId)?.Invoke(arg1, arg2, arg3, arg4);
    public void Broadcast<T1, T2, T3, T4, T5>(int eventId, T1 arg1, T2 arg2, T3 arg3, T4 arg4, T5 arg5) => _eventDic.Find<CallBack<T1, T2, T3, T4, T5>>(eventId)?.Invoke(arg1, arg2, arg3, arg4, arg5);
}
