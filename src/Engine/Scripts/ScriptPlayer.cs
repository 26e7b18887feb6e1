using System.Reflection;

namespace Engine;

/// <summary>
/// Stands for an interface that a script table plays: each call runs the table's function of the same name, the table first.
/// </summary>
public class ScriptPlayer : DispatchProxy
{
    internal ScriptRuntime.Bridge bridge;

    /// <summary>May have more than the interface asks for.</summary>
    public ScriptTable table => (ScriptTable)bridge.value;

    protected override object Invoke(MethodInfo method, object[] arguments)
    {
        using var function = table.Get<ScriptFunction>(method.Name)
            ?? throw new ScriptException("The table that plays " + method.DeclaringType.FullName + " has no function '" + method.Name + "'");
        ScriptCall call = table.runtime.Begin(function);
        try
        {
            call.Push(table);
            call.PushArray(arguments);
            call.Run(1);
            return call.Result(0, method.ReturnType);
        }
        finally { call.End(); }
    }

    /// <summary>The table's own "name", so that messages can say which one plays.</summary>
    public override string ToString() => table.Get<string>("name") ?? "a script table";
}
