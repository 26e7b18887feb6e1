namespace Ostrel.Script;

/// <summary>A notice that was asked for.</summary>
public struct UrlItem
{
    public string url;
    public Action<string> reqGetJsonAction;
    public ScriptFunction luaGetJsonCallback;
}
