namespace RiveraDazo.Kits.Launch;

/// <summary>
/// A game's messages between parts that don't know each other. It outlives the closing of the game, so whoever listens stops
/// when it is cleared. A listener that fails ends the message, and its sender gets the failure.
/// </summary>
/// <typeparam name="TKey">The game's list of messages.</typeparam>
/// <typeparam name="T">The game's own class.</typeparam>
public abstract class BaseSend<TKey, T> : LazySingleton<T> where T : BaseSend<TKey, T>, new()
{
    readonly Dictionary<TKey, List<BroadcastCallBack>> broadcastTable = new();

    /// <summary>A listener hears a message once, however often it was registered.</summary>
    public void BaseRegisterMsg(TKey _type, BroadcastCallBack _callback)
    {
        if (!broadcastTable.TryGetValue(_type, out List<BroadcastCallBack> listeners)) broadcastTable[_type] = listeners = new();
        if (!listeners.Contains(_callback)) listeners.Add(_callback);
    }

    public void BaseUnregisterMsg(TKey _type, BroadcastCallBack _callback) => broadcastTable.GetValueOrDefault(_type)?.Remove(_callback);

    public void BaseSendMsg(TKey _type, object[] _objs)
    {
        if (!broadcastTable.TryGetValue(_type, out List<BroadcastCallBack> listeners)) return;
        // A copy: who comes or goes during a message counts from the next one.
        foreach (BroadcastCallBack listener in listeners.ToArray()) listener(_objs);
    }

    public static void RegisterMsg(TKey _type, BroadcastCallBack _callback) => Instance.BaseRegisterMsg(_type, _callback);
    public static void UnregisterMsg(TKey _type, BroadcastCallBack _callback) => Instance.BaseUnregisterMsg(_type, _callback);

    /// <summary>Registers all of them, or takes them back.</summary>
    public static void Listen(bool listens, params (TKey type, BroadcastCallBack callback)[] all)
    {
        foreach ((TKey type, BroadcastCallBack callback) in all)
            if (listens) RegisterMsg(type, callback);
            else UnregisterMsg(type, callback);
    }

    public static void SendMsg(TKey _type, params object[] _objs) => Instance.BaseSendMsg(_type, _objs);
}
