/*
 * Keeps each chain twice, in a list that fixes the order of telling and in a dictionary that finds
 * it by name. InitChainPoints has to run before objects are added, since an unknown name is only
 * logged.
 */
namespace Quenmoor;

/// <summary>Tells commands to the members of named chains, chain by chain.</summary>
public class ChainController : IChainController
{
    /// <summary>In the order in which they are told.</summary>
    readonly List<ChainContainer> mainList = new();
    readonly Dictionary<string, ChainContainer> chainDic = new();

    /// <summary>Every name must be new.</summary>
    public void InitChainPoints(List<string> names)
    {
        if (names is null) return;
        foreach (string name in names)
        {
            var chain = new ChainContainer();
            chainDic.Add(name, chain);
            mainList.Add(chain);
        }
    }

    public void Add(SceneObject obj)
    {
        if (obj.m_chainpoint is null) return;
        if (chainDic.TryGetValue(obj.m_chainpoint, out ChainContainer chain)) chain.Add(obj);
        else Log.Error("添加节点错误 : 没有找到Chain挂载点");
    }

    public void Remove(SceneObject obj)
    {
        if (obj.m_chainpoint is null) return;
        if (!chainDic.TryGetValue(obj.m_chainpoint, out ChainContainer chain))
        {
            Log.Error("删除节点错误 : 没有找到Chain挂载点");
            return;
        }
        chain.Remove(obj);
        // NotifyController reads null as being outside the chains, so a later Add there makes the
        // object an observer.
        obj.m_chainpoint = null;
        obj.m_node = null;
    }

    public void ChainNotify(ICommand command)
    {
        // The cast holds because NotifyController lets in only objects that are INotify.
        foreach (ChainContainer chain in mainList)
            foreach (SceneObject member in chain) ((INotify)member).OnNotify(command);
    }
}
