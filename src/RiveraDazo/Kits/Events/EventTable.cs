namespace RiveraDazo.Kits;

/// <summary>Listeners by the number or name of their event. All of an event are of one delegate type.</summary>
/// <param name="refusesUnknown">Whether taking away a listener of an event that has none is an error.</param>
public class EventTable<TCode>(bool refusesUnknown = false) where TCode : notnull
{
    // Delegates never change, so a listener that comes or goes during a broadcast counts from the next one.
    readonly Dictionary<TCode, Delegate> _eventDic = new();

    public void Add(TCode code, Delegate callback)
    {
        Delegate held = _eventDic.GetValueOrDefault(code);
        if (held is not null && callback is not null && held.GetType() != callback.GetType())
            throw new InvalidOperationException($"尝试为事件{code}添加不同类型的委托，当前事件所对应的委托是{held.GetType()}，要添加的委托类型为{callback.GetType()}");
        _eventDic[code] = Delegate.Combine(held, callback);
    }

    public void Remove(TCode code, Delegate callback)
    {
        if (!_eventDic.TryGetValue(code, out Delegate held))
        {
            if (refusesUnknown) throw new InvalidOperationException($"移除监听错误：没有事件码{code}");
            return;
        }
        if (held is null) throw new InvalidOperationException($"移除监听错误：事件{code}没有对应的委托");
        if (held.GetType() != callback.GetType())
            throw new InvalidOperationException($"移除监听错误：尝试为事件{code}移除不同类型的委托，当前委托类型为{held.GetType()}，要移除的委托类型为{callback.GetType()}");
        if (Delegate.Remove(held, callback) is { } left) _eventDic[code] = left;
        else _eventDic.Remove(code);
    }

    /// <returns>All listeners as one, or null without any.</returns>
    public TCall Find<TCall>(TCode code) where TCall : Delegate
    {
        if (!_eventDic.TryGetValue(code, out Delegate held)) return null;
        return held as TCall ?? throw new InvalidOperationException($"广播事件错误：事件{code}对应委托具有不同的类型");
    }
}
