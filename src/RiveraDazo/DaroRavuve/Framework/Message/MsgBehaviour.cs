/*
 * Registers listeners with this component as their owner and removes them when it is destroyed. A
 * subclass that overrides OnDestroy must call the base, or its listeners stay registered.
 */
namespace vuskDaroRavuve.Scripts.Framework.Tools.Message;

/// <summary>A component that hears messages until it is destroyed.</summary>
public class MsgBehaviour : Component
{
    protected bool inited;
    readonly Dictionary<string, CallFun> msgDic = new();

    public virtual void Init() => inited = true;

    public override void OnDestroy() => RemoveAllMsg();

    /// <summary>
    /// Adding the same message again replaces the earlier listener, here and in CsMessageManager.
    /// </summary>
    public void AddMsg(string msg, CallFun fun)
    {
        CsMessageManager.addMessage(msg, fun, this);
        msgDic[msg] = fun;
    }

    public void RemoveAllMsg()
    {
        foreach (string msg in msgDic.Keys) CsMessageManager.remove(msg, this);
    }
}
