using RiveraDazo.Kits;

namespace YebMultiMaze;

/// <summary>What happens in a level, for all who care. The names stand in <see cref="MainEventDefine"/>.</summary>
public class MainCtxEvtManager : BaseEvtManager<MainCtxEvtManager>
{
    public static bool AddEvtListener(string evtId, Action<object> callback) => AddEventCallback(evtId, callback);
    public static bool RemoveEvtListener(string evtId, Action<object> callback) => RemoveEvent(evtId, callback);

    /// <returns>False when nobody listens.</returns>
    public static bool PubEvt(string evtId, object ctx = null) => TriggerEvent(evtId, ctx);
}
