using RiveraDazo.ZadeDud.Vorrik;

namespace RiveraDazo.ZadeDud;

/// <summary>Messages by number, between objects that do not know each other.</summary>
public class MessageCenter : VorqMonoSingleton<MessageCenter>
{
    public delegate void messageDelHandle(Message message);

    public enum BubbleMessageType
    {
        /// <summary>The player has touched a pickup: an ItemStartMsgPackage.</summary>
        DetectItem,

        /// <summary>A magnet has ended: an ItemMsgPackage.</summary>
        ItemDone,
        DrawExitFish,
    }

    // Kept: 0 and 1 are also those of the list above; the two games never run together.
    public enum PRMessageType
    {
        RopeChange,

        /// <summary>Pegs on or off: a truth value.</summary>
        SwitchNode,
        ItemDone = 7,

        /// <summary>The player has touched a number: an ItemStartMsgPackage.</summary>
        DetectItem,
    }

    readonly Dictionary<int, messageDelHandle> messageMap = new();

    public void RegisterListener(GameMessageType id, messageDelHandle handle) => RegisterListener((int)id, handle);
    public void RegisterListener(UIMessageType id, messageDelHandle handle) => RegisterListener((int)id, handle);
    public void RegisterListener(BubbleMessageType id, messageDelHandle handle) => RegisterListener((int)id, handle);
    public void RegisterListener(PRMessageType id, messageDelHandle handle) => RegisterListener((int)id, handle);
    public void RegisterListener(int id, messageDelHandle handle) { if (handle is not null) messageMap[id] = messageMap.GetValueOrDefault(id) + handle; }

    public void RemoveListener(GameMessageType id, messageDelHandle handle) => RemoveListener((int)id, handle);
    public void RemoveListener(UIMessageType id, messageDelHandle handle) => RemoveListener((int)id, handle);
    public void RemoveListener(BubbleMessageType id, messageDelHandle handle) => RemoveListener((int)id, handle);
    public void RemoveListener(PRMessageType id, messageDelHandle handle) => RemoveListener((int)id, handle);
    public void RemoveListener(int id, messageDelHandle handle) { if (handle is not null) messageMap[id] -= handle; }

    public void SendMessage(GameMessageType id, object body) => SendMessage((int)id, body);
    public void SendMessage(UIMessageType id, object body) => SendMessage((int)id, body);
    public void SendMessage(BubbleMessageType id, object body) => SendMessage((int)id, body);
    public void SendMessage(PRMessageType id, object body) => SendMessage((int)id, body);

    /// <summary>Reaches the listeners of this moment, in the order in which they came.</summary>
    public void SendMessage(int id, object body)
    {
        if (!messageMap.TryGetValue(id, out messageDelHandle chain)) return;
        // Kept: an error in a listener ends the message, without a word. If a level never ends, look here first.
        try { chain?.Invoke(new Message { Type = id, Body = body }); }
        catch { }
    }

    public void ClearListener() => messageMap.Clear();
    public void Clear() => ClearListener();
}
