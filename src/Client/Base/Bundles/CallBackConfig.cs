namespace Ostrel.Base;

/// <summary>A callback with its answer, for the next list pass.</summary>
[ScriptSlots]
public struct CallBackConfig
{
    public Action<object> callback;
    public object obj;
}
