using System.Globalization;

namespace vuskDaroRavuve.Scripts.Framework.Tools.Message;

/// <summary>Messages by name between the parts of the game. A send returns when every listener has run, in the order in which they came.</summary>
public static class CsMessageManager
{
    /// <summary>The id of listeners without an owner.</summary>
    const int NoOwner = 100000;

    /// <summary>For messages that bring nothing.</summary>
    public static readonly object[] nothing = [];

    /// <summary>Message, then owner, to the registration key. A table gives the place of a removed entry to the next one.</summary>
    static readonly Dictionary<string, Dictionary<int, string>> _msgKeyDic = new();
    static readonly Dictionary<string, CallFun> _msgDic = new();

    /// <summary>Lists that no send is walking: one for each send, since a listener may send, too.</summary>
    static readonly Stack<List<CallFun>> eventLists = new();

    public static Action<string> onLogError { get; set; } = static text => Log.Error(text);
    public static Action<string> onLogWarning { get; set; } = static text => Log.Warning(text);

    /// <param name="target">The owner, a scene object or a component. It has one listener for each message; a second takes the first one's place.</param>
    /// <param name="id">Stands for the owner where there is none.</param>
    public static void addMessage(string msg, CallFun fun, EngineObject target = null, int id = NoOwner)
    {
        Host.ended += removeAll;
        int owner = OwnerId(target, id);
        string key = Key(msg, owner);
        if (!_msgKeyDic.TryGetValue(msg, out Dictionary<int, string> keys)) _msgKeyDic[msg] = keys = new();
        if (keys.ContainsKey(owner)) onLogWarning?.Invoke(key + "可能没有删!");
        keys[owner] = key;
        _msgDic[key] = fun;
    }

    public static void sendMessage(string msg, params object[] senders)
    {
        if (!_msgKeyDic.TryGetValue(msg, out Dictionary<int, string> keys)) return;
        List<CallFun> eventList = eventLists.Count > 0 ? eventLists.Pop() : new(8);
        foreach (string key in keys.Values)
            if (_msgDic.TryGetValue(key, out CallFun fun)) eventList.Add(fun);
        foreach (CallFun fun in eventList)
        {
            try { fun?.Invoke(senders); }
            catch (Exception e) { onLogError?.Invoke("CsMessageManager::::" + e); }
        }
        eventList.Clear();
        eventLists.Push(eventList);
    }

    public static void remove(string msg, EngineObject target = null, int id = NoOwner)
    {
        int owner = OwnerId(target, id);
        _msgDic.Remove(Key(msg, owner));
        if (_msgKeyDic.TryGetValue(msg, out Dictionary<int, string> keys)) keys.Remove(owner);
    }

    public static void removeAll()
    {
        _msgKeyDic.Clear();
        _msgDic.Clear();
    }

    /// <summary>The message of a registration key.</summary>
    public static string getMessage(string msgEx) => msgEx.Split('#')[0];

    /// <summary>Null when nothing is registered under the key.</summary>
    public static CallFun getFun(string msgEx) => _msgDic.GetValueOrDefault(msgEx);

    public static bool hasMessage(string msgEx) => _msgDic.ContainsKey(msgEx);

    // A component that is being destroyed equals null already, and still has its id.
    static int OwnerId(EngineObject target, int id) => (object)target is null ? id : target.instanceId;
    static string Key(string msg, int owner) => msg + "#" + owner.ToString(CultureInfo.InvariantCulture);
}
