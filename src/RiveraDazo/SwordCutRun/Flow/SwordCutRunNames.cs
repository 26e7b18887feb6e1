// What this game does in its own way.
using RiveraDazo.Kits;

namespace SwordCutRun;

/// <summary>
/// Brings the kit's base into this namespace under the same name, so the game's classes derive from
/// it without a prefix.
/// </summary>
public abstract class SingletonMonoBehavior<T> : RiveraDazo.Kits.SingletonMonoBehavior<T> where T : SingletonMonoBehavior<T>;

public abstract class SingletonMonoBehaviorNoDestroy<T> : RiveraDazo.Kits.SingletonMonoBehaviorNoDestroy<T> where T : SingletonMonoBehaviorNoDestroy<T>;

public abstract class BaseEvtManager<T> : RiveraDazo.Kits.BaseEvtManager<T>;

/// <summary>What happens in a run, for all who care.</summary>
public class MainCtxEvtManager : BaseEvtManager<MainCtxEvtManager>
{
    public static bool AddEvtListener(string evtId, System.Action callback) => AddEventCallback(evtId, callback);
    public static bool RemoveEvtListener(string evtId, System.Action callback) => RemoveEvent(evtId, callback);
    public static bool PubEvt(string evtId) => TriggerEvent(evtId);
    /// <summary>
    /// A method that takes an object, such as a dragon's CheckPerfectCutCallback, lands in this
    /// overload by its parameter; its removal does likewise.
    /// </summary>
    public static bool AddEvtListener(string evtId, System.Action<object> callback) => AddEventCallback(evtId, callback);
    public static bool RemoveEvtListener(string evtId, System.Action<object> callback) => RemoveEvent(evtId, callback);
    /// <summary>
    /// What ctx holds depends on the event: GUIDE_STATE_EVENT carries a bool, SHOW_PERFECT_CUT a
    /// null.
    /// </summary>
    public static bool PubEvt(string evtId, object ctx) => TriggerEvent(evtId, ctx);
}
