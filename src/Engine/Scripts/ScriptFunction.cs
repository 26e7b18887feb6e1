namespace Engine;

/// <summary>A script function held by native code.</summary>
public sealed class ScriptFunction : ScriptReference
{
    internal ScriptFunction(ScriptRuntime runtime, nint state, int index) : base(runtime, state, index) { }

    /// <summary>Calls it and returns all results; an empty array when there are none.</summary>
    public object[] Call(params ReadOnlySpan<object> arguments)
    {
        ScriptCall call = runtime.Begin(this);
        try
        {
            call.PushAll(arguments);
            call.Run(-1);
            return call.Results();
        }
        finally { call.End(); }
    }

    /// <summary>Calls it and drops its results.</summary>
    public void Run(params ReadOnlySpan<object> arguments)
    {
        ScriptCall call = runtime.Begin(this);
        try
        {
            call.PushAll(arguments);
            call.Run(0);
        }
        finally { call.End(); }
    }

    /// <summary>The function as a delegate. The same function gives an equal delegate as long as one is held.</summary>
    public T As<T>() where T : Delegate
    {
        ScriptCall call = runtime.Begin(this);
        try { return call.Result<T>(0); }
        finally { call.End(); }
    }
}
