/*
 * Routes events to subscribers by a key of name and target id. Sub and SubAcion put handlers into
 * two tables, one for typed events and one for plain actions, through HandlersOf, which also notes
 * the key in keysDict. Fire, FireAsync and FireAction build the same key and let Walk make the
 * calls. Tables and keysDict have to change together, since UnSubAll finds a subscriber's handlers
 * only through keysDict. The inner collections come from pools and go back when they are emptied
 * or in OnDestroy.
 */
using System.Threading.Tasks;
using RiveraDazo.Kits.Vorrik.Pool;

namespace RiveraDazo.Kits.Vorrik;

/// <summary>
/// The event bus. Handlers stand under an event's name and a target, which is the game itself when none is named; a fire
/// reaches those of its own target.
/// </summary>
public abstract class DelegateMgr<C> : VorqMonoSingleton<C, DelegateMgr<C>> where C : ICopy
{
    /// <summary>By key, and there by subscriber.</summary>
    readonly Dictionary<(string, int), Dictionary<int, Delegate>> eveDictActionGeneric = new(), eveDictAction = new();

    /// <summary>Under which keys a subscriber stands.</summary>
    readonly Dictionary<int, HashSet<(string, int)>> keysDict = new();

    /// <summary>
    /// Names are trimmed, so " win " and "win" meet under one key. A null name stays null and is a
    /// different key from an empty one.
    /// </summary>
    static (string, int) Key(string name, EngineObject target) => (string.IsNullOrEmpty(name) ? name : name.Trim(), (target == null ? VorqGame<C>.Instance : target).instanceId);

    static string NameOf<T>(string extraKey)
    {
        // GameEntry with the extra key " boss " gives "GameEntry_boss"; a blank extra key counts
        // as none. Only the short type name goes in, without its namespace.
        string extra = extraKey?.Trim();
        return string.IsNullOrEmpty(extra) ? typeof(T).Name : typeof(T).Name + "_" + extra;
    }

    /// <summary>
    /// Holds back fires alone: until an asynchronous start is done they are logged and dropped, not
    /// queued, while subscribing already works.
    /// </summary>
    bool IsOpen()
    {
        if (!needAysncInit || isAsyncInited) return true;
        Log.Error("尚未初始化完成");
        return false;
    }

    /// <summary>
    /// Finds or makes the handlers of a key and notes the key for the subscriber. The caller then
    /// has to store its handler, or keysDict names a key under which nothing stands.
    /// </summary>
    Dictionary<int, Delegate> HandlersOf(Dictionary<(string, int), Dictionary<int, Delegate>> all, (string, int) key, IEventSuber suber)
    {
        suber.isEventSuber = true;
        if (!all.TryGetValue(key, out Dictionary<int, Delegate> handlers)) all[key] = handlers = DictionaryPool<C, int, Delegate>.New();
        if (!keysDict.TryGetValue(suber.GetSuberId(), out HashSet<(string, int)> keys)) keysDict[suber.GetSuberId()] = keys = HashSetPool<C, (string, int)>.New();
        keys.Add(key);
        return handlers;
    }

    /// <summary>A subscriber has one handler an event; the first stays.</summary>
    public void Sub<T>(IEventSuber suber, Action<T> action, string extraKey = null, EngineObject targerId = null) => _SubCore<T>(suber, action, extraKey, targerId);

    /// <summary>
    /// Shares its table with the Action form, so a subscriber who has one of the two under a key
    /// cannot add the other.
    /// </summary>
    public void Sub<T>(IEventSuber suber, Func<T, Task> action, string extraKey = null, EngineObject targerId = null) => _SubCore<T>(suber, action, extraKey, targerId);

    void _SubCore<T>(IEventSuber suber, Delegate handler, string extraKey, EngineObject targerId) =>
        HandlersOf(eveDictActionGeneric, Key(NameOf<T>(extraKey), targerId), suber).TryAdd(suber.GetSuberId(), handler);

    public void SubAcion(IEventSuber suber, Action action, string key = null, EngineObject targerId = null)
    {
        Dictionary<int, Delegate> handlers = HandlersOf(eveDictAction, Key(key, targerId), suber);
        // Actions add up here, unlike in Sub: the same one given twice is called twice. For the
        // first, Combine gets null and returns the action itself.
        handlers[suber.GetSuberId()] = Delegate.Combine(handlers.GetValueOrDefault(suber.GetSuberId()), action);
    }

    public void UnSub<T>(IEventSuber suber, Delegate action, string extraKey = null, EngineObject targerId = null)
    {
        (string, int) key = Key(NameOf<T>(extraKey), targerId);
        if (!Remove(eveDictActionGeneric, key, suber.GetSuberId())) Log.Info("不存在delegate： " + key.Item1);
        ForgetKey(suber.GetSuberId(), key);
    }

    public void UnSubAction(IEventSuber suber, Action action, string key = null, EngineObject targerId = null)
    {
        (string, int) found = Key(key, targerId);
        int id = suber.GetSuberId();
        // A key that nobody uses is only logged, but a key used by others alone throws.
        // Delegate.Remove takes away one occurrence, so an action added twice stays once.
        if (!eveDictAction.TryGetValue(found, out Dictionary<int, Delegate> handlers)) Log.Info("不存在delegate： " + found.Item1);
        else if (!handlers.TryGetValue(id, out Delegate calls)) throw new KeyNotFoundException("This subscriber has no action under '" + found.Item1 + "'");
        else handlers[id] = Delegate.Remove(calls, action);
        ForgetKey(id, found);
    }

    protected bool HasAction(IEventSuber suber, string key, EngineObject targerId) => eveDictAction.GetValueOrDefault(Key(key, targerId))?.ContainsKey(suber.GetSuberId()) == true;

    /// <summary>All actions of a subscriber under a key.</summary>
    protected void DropAction(IEventSuber suber, string key, EngineObject targerId)
    {
        (string, int) found = Key(key, targerId);
        if (!Remove(eveDictAction, found, suber.GetSuberId())) Log.Info("不存在delegate： " + found.Item1);
        ForgetKey(suber.GetSuberId(), found);
    }

    /// <summary>False when nobody stands under the key.</summary>
    static bool Remove(Dictionary<(string, int), Dictionary<int, Delegate>> all, (string, int) key, int suber)
    {
        if (!all.TryGetValue(key, out Dictionary<int, Delegate> handlers)) return false;
        handlers.Remove(suber);
        if (handlers.Count > 0) return true;
        // Taken out of the table before it goes back to the pool, so that no lookup by this key
        // reaches a dictionary that may serve another.
        all.Remove(key);
        DictionaryPool<C, int, Delegate>.Free(handlers);
        return true;
    }

    void ForgetKey(int suber, (string, int) key)
    {
        // An entry whose last action was removed holds null and counts as not standing.
        bool Stands(Dictionary<(string, int), Dictionary<int, Delegate>> all) => all.GetValueOrDefault(key)?.GetValueOrDefault(suber) is not null;
        // While it has other actions there, or a handler of the same name, the key has to be found when the subscriber goes.
        if (Stands(eveDictActionGeneric) || Stands(eveDictAction)) return;
        if (!keysDict.TryGetValue(suber, out HashSet<(string, int)> keys)) return;
        keys.Remove(key);
        if (keys.Count > 0) return;
        keysDict.Remove(suber);
        HashSetPool<C, (string, int)>.Free(keys);
    }

    public void UnSubAll(IEventSuber suber)
    {
        int id = suber.GetSuberId();
        // The set leaves keysDict first and is then owned here alone; a second call finds nothing
        // and returns.
        if (!keysDict.Remove(id, out HashSet<(string, int)> keys)) return;
        foreach ((string, int) key in keys)
        {
            // A key does not tell which table it belongs to, so both are tried, and a miss is no
            // error.
            Remove(eveDictActionGeneric, key, id);
            Remove(eveDictAction, key, id);
        }
        HashSetPool<C, (string, int)>.Free(keys);
    }

    /// <summary>Calls each handler that still stands when its turn comes, since handlers may end subscriptions.</summary>
    static void Walk(Dictionary<(string, int), Dictionary<int, Delegate>> all, (string, int) key, Action<Delegate> call)
    {
        if (!all.TryGetValue(key, out Dictionary<int, Delegate> handlers)) return;
        // The ids are copied because a handler that subscribes would otherwise break the loop;
        // whoever joins now waits for the next fire. With ids 1, 2, 3, if 1 unsubscribes 2, the
        // lookup for 2 gives null and 3 is called next. The comparison with handlers stops calls
        // once the dictionary has gone back to the pool and the key has got another.
        foreach (int id in handlers.Keys.ToArray())
            if (all.TryGetValue(key, out Dictionary<int, Delegate> now) && now == handlers && now.GetValueOrDefault(id) is { } handler) call(handler);
    }

    /// <summary>
    /// Plain handlers have run when this returns; tasks not yet done go on without being awaited.
    /// </summary>
    public void Fire<T>(T obj, string extraKey = null, EngineObject targerId = null) => FireAsync(obj, extraKey, targerId);

    /// <summary>Ends when all handlers have; null when there are none.</summary>
    public Task FireAsync<T>(T obj, string extraKey = null, EngineObject targerId = null)
    {
        // Null also while the bus is not open, so a caller has to check the result before awaiting
        // it.
        if (!IsOpen()) return null;
        (string, int) key = Key(NameOf<T>(extraKey), targerId);
        if (!eveDictActionGeneric.ContainsKey(key)) return null;
        var tasks = new List<Task>();
        Walk(eveDictActionGeneric, key, handler =>
        {
            if (handler is Action<T> plain) plain(obj);
            else if (handler is Func<T, Task> slow) tasks.Add(slow(obj));
        });
        // Slow handlers were started one after another without waiting, so they may overlap. With
        // plain handlers only, the list is empty and the task is already complete.
        return Task.WhenAll(tasks);
    }

    /// <summary>
    /// The cast holds because only SubAcion adds to this table, and combined Actions are again an
    /// Action.
    /// </summary>
    public void FireAction(string key = null, EngineObject targerId = null) { if (IsOpen()) Walk(eveDictAction, Key(key, targerId), handler => ((Action)handler)()); }

    public override void OnDestroy()
    {
        // The pools outlive the game: what they never got back would stay in memory with all that its handlers hold.
        foreach (Dictionary<int, Delegate> handlers in eveDictActionGeneric.Values.Concat(eveDictAction.Values)) DictionaryPool<C, int, Delegate>.Free(handlers);
        foreach (HashSet<(string, int)> keys in keysDict.Values) HashSetPool<C, (string, int)>.Free(keys);
        // Cleared after the freeing, so that a subscriber who leaves later finds nothing and no
        // collection is given back twice.
        eveDictActionGeneric.Clear();
        eveDictAction.Clear();
        keysDict.Clear();
        base.OnDestroy();
    }
}
