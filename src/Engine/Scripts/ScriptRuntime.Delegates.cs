using System.Collections.Concurrent;
using System.Linq.Expressions;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine;

public sealed partial class ScriptRuntime
{
    /// <summary>What all delegates and interfaces made from one script value share, so that they are equal.</summary>
    internal sealed class Bridge(ScriptReference value)
    {
        public readonly ScriptReference value = value;
        public readonly Dictionary<Type, object> made = new();
    }

    static readonly ConcurrentDictionary<Type, Func<Bridge, Delegate>> delegateMakers = new();
    static readonly ConditionalWeakTable<object, ScriptReference> scripted = new();

    // By the address of the script value. An entry lives as long as native code holds something made from it.
    readonly Dictionary<nint, WeakReference<Bridge>> bridges = new();
    int bridgeLimit = 256;

    internal Delegate DelegateAt(ScriptState state, int index, Type type) =>
        (Delegate)Made(state, index, type, bridge => delegateMakers.GetOrAdd(type, MakeDelegateMaker)(bridge));

    /// <summary>Lets scripts see a delegate as such, not as the function it was made from: so they name a delegate type.</summary>
    internal static Delegate AsObject(Delegate made)
    {
        if (made is not null) scripted.Remove(made);
        return made;
    }

    /// <summary>A script table that plays an interface.</summary>
    internal object PlayerAt(ScriptState state, int index, Type type) =>
        Made(state, index, type, bridge =>
        {
            object player = DispatchProxy.Create(type, typeof(ScriptPlayer));
            ((ScriptPlayer)player).bridge = bridge;
            return player;
        });

    object Made(ScriptState state, int index, Type type, Func<Bridge, object> make)
    {
        nint address = state.Address(index);
        if (!bridges.TryGetValue(address, out WeakReference<Bridge> known) || !known.TryGetTarget(out Bridge bridge))
        {
            bridge = new Bridge(state.IsFunction(index) ? new ScriptFunction(this, state.pointer, index) : new ScriptTable(this, state.pointer, index));
            bridges[address] = new WeakReference<Bridge>(bridge);
            if (bridges.Count > bridgeLimit) ForgetBridges();
        }
        if (bridge.made.TryGetValue(type, out object made)) return made;
        bridge.made[type] = made = make(bridge);
        scripted.Add(made, bridge.value);
        return made;
    }

    void ForgetBridges()
    {
        foreach ((nint address, WeakReference<Bridge> bridge) in bridges)
            if (!bridge.TryGetTarget(out _)) bridges.Remove(address);
        bridgeLimit = Math.Max(256, bridges.Count * 2);
    }

    /// <summary>Compiles the way from native arguments to a script call, once for each delegate type.</summary>
    static Func<Bridge, Delegate> MakeDelegateMaker(Type type)
    {
        MethodInfo invoke = type.GetMethod("Invoke");
        ParameterInfo[] inputs = invoke.GetParameters();
        if (!ScriptBinder.CanBind(invoke)) throw new ScriptException("A script function cannot be a " + ScriptNames.Of(type));

        ParameterExpression bridge = Expression.Parameter(typeof(Bridge)), call = Expression.Variable(typeof(ScriptCall));
        ParameterExpression[] arguments = inputs.Select(p => Expression.Parameter(p.ParameterType, p.Name)).ToArray();
        var work = new List<Expression>();
        for (int i = 0; i < inputs.Length; i++)
            work.Add(ScriptBinder.IsRest(inputs[i])
                ? Expression.Call(call, nameof(ScriptCall.PushArray), null, arguments[i])
                : Expression.Call(call, nameof(ScriptCall.Push), [arguments[i].Type], arguments[i]));

        bool returns = invoke.ReturnType != typeof(void);
        ParameterExpression[] changed = arguments.Where((_, i) => inputs[i].ParameterType.IsByRef && !inputs[i].IsIn).ToArray();
        int results = changed.Length + (returns ? 1 : 0);
        work.Add(Expression.Call(call, nameof(ScriptCall.Run), null, Expression.Constant(results)));
        for (int i = 0; i < changed.Length; i++) work.Add(Expression.Assign(changed[i], Result(changed[i].Type, i + results - changed.Length)));
        if (returns) work.Add(Result(invoke.ReturnType, 0));

        MethodInfo begin = typeof(ScriptRuntime).GetMethod(nameof(BeginBridge), BindingFlags.Static | BindingFlags.NonPublic);
        Expression body = Expression.Block([call],
            Expression.Assign(call, Expression.Call(begin, bridge)),
            Expression.TryFinally(Expression.Block(invoke.ReturnType, work), Expression.Call(call, nameof(ScriptCall.End), null)));
        // Events come late, when their scripts have ended: then nobody hears them. Who wants an answer is told that there is none.
        if (results == 0) body = Expression.IfThen(Expression.Call(typeof(ScriptRuntime), nameof(IsOpen), null, bridge), body);
        return Expression.Lambda<Func<Bridge, Delegate>>(Expression.Lambda(type, body, arguments), bridge).Compile();

        Expression Result(Type wanted, int place) => Expression.Call(call, nameof(ScriptCall.Result), [wanted], Expression.Constant(place));
    }

    static bool IsOpen(Bridge bridge) => !bridge.value.runtime.disposed;

    static ScriptCall BeginBridge(Bridge bridge) => bridge.value.runtime.Begin(bridge.value);
}
