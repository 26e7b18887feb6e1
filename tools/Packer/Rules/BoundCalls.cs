/*
 * Checks by reflection the methods that content binds to events. Field picks out the values that
 * hold a list of calls and finds the type the event passes; Check then looks up the candidates for
 * one call and reports unless there is exactly one.
 */
using System.Reflection;

namespace Packer;

/// <summary>A bound call finds exactly one method, and it takes the argument.</summary>
sealed class BoundCalls : Rule
{
    public override void Field(StoredField field, ContentNode node, object value, Action<string> fault)
    {
        if (value?.GetType().GetField(nameof(BoundEvent.calls))?.GetValue(value) is not List<BoundCall> calls) return;
        Type passed = null;
        // Goes up to the last base and keeps the generic type found nearest to it; without one,
        // passed stays null.
        for (Type t = value.GetType(); t is not null; t = t.BaseType)
            if (t.IsGenericType) passed = t.GetGenericArguments()[0];
        // The same index must mean the same call in the list and in the written items, as faults
        // take their place from there.
        for (int i = 0; i < calls.Count; i++)
            if (calls[i].target != null) Check(calls[i], node.items[i].value, passed, fault);
    }

    static void Check(BoundCall call, ContentNode node, Type passed, Action<string> fault)
    {
        Type type = call.target.GetType(), given = call.kind switch
        {
            BoundCall.Argument.Int => typeof(int),
            BoundCall.Argument.Float => typeof(float),
            BoundCall.Argument.Text => typeof(string),
            BoundCall.Argument.Bool => typeof(bool),
            BoundCall.Argument.Reference => call.reference == null ? null : call.reference.GetType(),
            BoundCall.Argument.Event => passed,
            _ => null,
        };
        bool any = call.kind != BoundCall.Argument.None;
        // This and the next line must come before the lookup: the wording further down reads
        // given.Name.
        if (call.kind == BoundCall.Argument.Event && passed is null) { fault(node["pass"].where + ": this event has no value to pass"); return; }
        if (call.kind == BoundCall.Argument.Reference && given is null) return; // The missing reference was told already.
        MethodInfo[] found = BoundMethods.Candidates(type, call.method, any, given);
        if (found.Length == 1) return;
        string wanted = any ? " that takes a " + given.Name : " that takes nothing";
        MethodInfo[] public_ = type.GetMethods(BindingFlags.Public | BindingFlags.Instance);
        // Three cases: several methods fit, the name exists with other arguments, or the name is
        // unknown and a similar one is suggested.
        if (found.Length > 1) fault(node["call"].where + ": " + type.FullName + " has " + found.Length + " methods '" + call.method + "'" + wanted);
        else if (public_.Any(m => m.Name == call.method)) fault((node["with"].exists ? node["with"] : node["call"]).where + ": " + type.FullName + "." + call.method + " is there, but none" + wanted);
        else fault(node["call"].where + ": " + type.FullName + " has no public method '" + call.method + "'" + Nearest.Hint(call.method, public_.Select(m => m.Name)));
    }
}
