using System.Collections;
using Ostrel.Script;

namespace Gallery;

/// <summary>Starts the client and opens a page of its menu of samples.</summary>
public abstract class MenuPage : Demo
{
    /// <summary>The page's script.</summary>
    protected abstract string module { get; }

    public override void Start()
    {
        Persist(gameObject);
        Scenes.Load("main");
        StartTask(Open());
    }

    IEnumerator Open()
    {
        while (LuaManager.Instance == null || LuaManager.Instance.UpdateFunc is null) yield return null;
        LuaManager.Instance.luaEnv.Run("require('menu').show(require('" + module + "'))");
    }
}
