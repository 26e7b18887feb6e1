namespace vusk.MiniGameBase;

/// <summary>Events between the parts of a mini-game, by number. All games share it.</summary>
public partial class EventMessager : Singleton<EventMessager>
{
    readonly Dictionary<int, ListenerWrap> mAllListenerMap = new(50);

    /// <summary>A game that was open at the end of the host hears nothing of the next one.</summary>
    public override void OnSingletonInit() => Host.ended += Dispose;

    /// <returns>False when it listens already.</returns>
    public bool Register(int key, OnEvent listener)
    {
        if (!mAllListenerMap.TryGetValue(key, out ListenerWrap wrap)) mAllListenerMap[key] = wrap = ObjectPool.Acquire<ListenerWrap>();
        if (wrap.Add(listener)) return true;
        Log.Warning("Already Register Same Event:" + key);
        return false;
    }

    public void UnRegister(int key, OnEvent listener)
    {
        if (!mAllListenerMap.TryGetValue(key, out ListenerWrap wrap)) return;
        wrap.Remove(listener);
        if (wrap.IsEmpty()) UnRegister(key);
    }

    public void UnRegister(int key)
    {
        if (mAllListenerMap.Remove(key, out ListenerWrap wrap)) wrap.Recycle();
    }

    /// <returns>False when nobody listens.</returns>
    public bool Send(int key, object param)
    {
        if (!mAllListenerMap.TryGetValue(key, out ListenerWrap wrap)) return false;
        wrap.Fire(key, param);
        return true;
    }

    public void OnRecycled() => mAllListenerMap.Clear();

    public static bool SendEvent(int key, object param) => Instance.Send(key, param);
    public static bool RegisterEvent(int key, IEventSink sink) => Instance.Register(key, sink.OnExcute);
    public static void UnRegisterEvent(int key, IEventSink sink) => Instance.UnRegister(key, sink.OnExcute);
}
