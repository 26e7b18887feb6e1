using System.Reflection;

namespace Engine;

/// <summary>
/// Stands for an interface that a script table plays: each call runs the table's function of the same name, the table first.
/// </summary>
public class ScriptPlayer : DispatchProxy
{
    internal ScriptRuntime.Bridge bridge;

    protected override object Invoke(MethodInfo method, object[] arguments)
    {
        var table = (ScriptTable)bridge.value;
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
    public override string ToString() => ((ScriptTable)bridge.value).Get<string>("name") ?? "a script table";
}
