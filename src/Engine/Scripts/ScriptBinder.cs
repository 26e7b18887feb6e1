/*
 * Turns methods, constructors, fields, array items and map lookups into compiled delegates that
 * work on the script stack. The public methods wrap a delegate from one of the two shared caches
 * in a ScriptMember; on a miss, an expression tree is put together from Self, Argument, Read and
 * Push, and Function compiles it. An object stands in slot 1, and each tree ends with the number
 * of results it pushed. Several overloads go to ScriptOverloads, which comes back to Compile for
 * the one it picks. Bind does not check what it is given, so methods must have passed CanBind
 * before.
 */
using System.Collections.Concurrent;
using System.Linq.Expressions;
using System.Reflection;

namespace Engine;

/// <summary>Compiles members into functions that read their arguments from the script stack and push their results.</summary>
static class ScriptBinder
{
    static readonly ParameterExpression state = Expression.Parameter(typeof(ScriptState), "state");

    // Each new runtime asks for much the same members, and compiling one takes longer than a thousand calls.
    static readonly ConcurrentDictionary<(MethodBase, int), ScriptCallback> methods = new();

    // The rest: fields, items of arrays and maps, blank structs.
    static readonly ConcurrentDictionary<(MemberInfo, bool), ScriptCallback> others = new();

    /// <summary>
    /// Open generic methods have no code to call until their types are filled in. A result by
    /// reference is refused, while parameters by reference are fine: CompileMethod gives them a
    /// variable.
    /// </summary>
    public static bool CanBind(MethodBase method) =>
        !method.ContainsGenericParameters && method.GetParameters().Select(p => p.ParameterType).All(CanBe) && (method is not MethodInfo m || (CanBe(m.ReturnType) && !m.ReturnType.IsByRef));

    /// <summary>
    /// Pointers and types like Span cannot be type arguments of the generic Read and Push. A by-ref
    /// type is judged by what it refers to, so "ref int" passes and "ref Span&lt;int&gt;" does not.
    /// </summary>
    static bool CanBe(Type type) => !type.IsPointer && !type.IsByRefLike && (!type.IsByRef || CanBe(type.GetElementType()));

    /// <summary>One function for all overloads of a name.</summary>
    /// <param name="first">Where the first argument stands on the stack: after the object, if there is one.</param>
    public static ScriptMember Bind(MethodBase[] overloads, int first)
    {
        if (overloads.Length > 1)
        {
            var all = new ScriptOverloads(overloads, first);
            return new ScriptMember(all.name, all.Call);
        }
        MethodBase method = overloads[0];
        ParameterInfo[] parameters = method.GetParameters();
        // The count includes the slots before the first argument: an instance method with two
        // parameters and first = 2 gives 2 - 1 + 2 = 3. By-ref parameters may add results and a
        // rest takes any number, so both give -1.
        bool isFixed = parameters.All(p => !p.ParameterType.IsByRef && !IsRest(p));
        return new ScriptMember(method, Compile(method, first), isFixed ? first - 1 + parameters.Length : -1);
    }

    public static ScriptMember Constructors(Type type)
    {
        // Null means that scripts cannot create the type. Interfaces and static classes are
        // abstract too, so they end here.
        if (type.IsAbstract || type.IsEnum || type.IsPrimitive || type.ContainsGenericParameters) return null;
        MethodBase[] all = type.GetConstructors().Where(CanBind).ToArray<MethodBase>();
        if (type.IsValueType)
        {
            // The key cannot meet one from ArrayItem in the same cache, since an array type is
            // never a value type.
            ScriptCallback blank = others.GetOrAdd((type, false), static key => Function([Push(Expression.New((Type)key.Item1))], [], 1));
            if (all.Length == 0) return new ScriptMember(type.FullName, blank);
            ScriptCallback filled = Bind(all, 2).call;
            // Arguments start at slot 2, so a top below 2 means that none were given and the blank
            // struct is the answer.
            return new ScriptMember(type.FullName, s => s.top < 2 ? blank(s) : filled(s));
        }
        return all.Length == 0 ? null : Bind(all, 2);
    }

    public static ScriptMember Field(FieldInfo field, bool write)
    {
        // Reading and writing are separate delegates, hence the flag in the key. The value to
        // write is read from slot 2 for static fields as well, so the count is 2 or 1 either way.
        ScriptCallback call = others.GetOrAdd((field, write), static key => CompileField((FieldInfo)key.Item1, key.Item2));
        return new ScriptMember(field.DeclaringType.FullName + "." + field.Name, call, write ? 2 : 1);
    }

    static ScriptCallback CompileField(FieldInfo field, bool write)
    {
        Expression place = Expression.Field(field.IsStatic ? null : Self(field.DeclaringType), field);
        Expression work = write ? Expression.Assign(place, Read(field.FieldType, 2)) : Push(place);
        return Function([work], [], write ? 0 : 1);
    }

    public static ScriptMember ArrayItem(Type array, bool write) =>
        new(ScriptNames.Of(array), others.GetOrAdd((array, write), static key => CompileArrayItem((Type)key.Item1, key.Item2)), write ? 3 : 2);

    static ScriptCallback CompileArrayItem(Type array, bool write)
    {
        // The index is used without a shift, so 0 is the first item, unlike in Lua's own lists.
        // One index only fits arrays of one dimension; for others building the tree throws.
        Expression place = Expression.ArrayAccess(Self(array), Read(typeof(int), 2));
        Expression work = write ? Expression.Assign(place, Read(array.GetElementType(), 3)) : Push(place);
        return Function([work], [], write ? 0 : 1);
    }

    /// <summary>Reads a map as scripts expect it: nil for a key that it does not have.</summary>
    public static ScriptMember MapItem(MethodInfo lookup) => new(lookup, others.GetOrAdd((lookup, false), static key => CompileMapItem((MethodInfo)key.Item1)), 2);

    /// <summary>
    /// The lookup must have the shape of TryGetValue: a key, a by-ref value, and a truth value as
    /// result. The variable takes the value and is pushed only when the key was found; either
    /// branch pushes exactly one result.
    /// </summary>
    static ScriptCallback CompileMapItem(MethodInfo lookup)
    {
        ParameterInfo[] parameters = lookup.GetParameters();
        ParameterExpression value = Expression.Variable(parameters[1].ParameterType.GetElementType());
        Expression found = Expression.Call(Self(lookup.DeclaringType), lookup, Read(parameters[0].ParameterType, 2), value);
        Expression work = Expression.IfThenElse(found, Push(value), Expression.Call(state, nameof(ScriptState.PushNil), null));
        return Function([work], [value], 1);
    }

    /// <summary>
    /// The same method with another first reads other slots, so both make the key. Threads that
    /// race may compile twice, but all get the one delegate that was stored.
    /// </summary>
    public static ScriptCallback Compile(MethodBase method, int first) => methods.GetOrAdd((method, first), static key => CompileMethod(key.Item1, key.Item2));

    /// <summary>
    /// For bool TryGet(string key, out int value) on an object, with first = 2, the key is read
    /// from slot 2 and the out parameter takes no slot. The returned truth value is pushed, then
    /// the value, and the delegate returns 2.
    /// </summary>
    static ScriptCallback CompileMethod(MethodBase method, int first)
    {
        var variables = new List<ParameterExpression>();
        var steps = new List<Expression>();
        var arguments = new List<Expression>();
        int next = first;
        foreach (ParameterInfo parameter in method.GetParameters())
        {
            Type type = parameter.ParameterType;
            if (!type.IsByRef)
            {
                arguments.Add(Argument(parameter, type, next++));
                continue;
            }
            ParameterExpression variable = Expression.Variable(type.GetElementType());
            variables.Add(variable);
            arguments.Add(variable);
            // Moves on to the next slot only when one is read; an out parameter leaves next alone,
            // so the parameter after it takes the slot that follows the last one read.
            if (!parameter.IsOut) steps.Add(Expression.Assign(variable, Argument(parameter, variable.Type, next++)));
        }

        Expression call = method switch
        {
            ConstructorInfo constructor => Expression.New(constructor, arguments),
            MethodInfo { IsStatic: true } m => Expression.Call(m, arguments),
            _ => Expression.Call(Self(method.DeclaringType), (MethodInfo)method, arguments),
        };
        steps.Add(call.Type == typeof(void) ? call : Push(call));
        // Zip pairs by order: each by-ref parameter must have added one variable, in the
        // parameters' order. The "in" ones are dropped only after pairing, as dropping them
        // earlier would shift the pairs.
        steps.AddRange(method.GetParameters().Where(p => p.ParameterType.IsByRef).Zip(variables).Where(p => !p.First.IsIn).Select(p => Push(p.Second)));
        // Must count the same values that were pushed above, because the caller takes this many
        // from the top of the stack.
        return Function(steps, variables, (call.Type == typeof(void) ? 0 : 1) + method.GetParameters().Count(p => p.ParameterType.IsByRef && !p.IsIn));
    }

    public static bool IsRest(ParameterInfo parameter) => parameter.IsDefined(typeof(ParamArrayAttribute), false);

    /// <summary>
    /// A block's value is that of its last expression, so the appended constant becomes the
    /// delegate's return value.
    /// </summary>
    static ScriptCallback Function(IEnumerable<Expression> steps, IEnumerable<ParameterExpression> variables, int results) =>
        Expression.Lambda<ScriptCallback>(Expression.Block(variables, steps.Append(Expression.Constant(results))), state).Compile();

    static Expression Argument(ParameterInfo parameter, Type type, int index)
    {
        if (IsRest(parameter)) return Call(nameof(ScriptValue.ReadRest), type.GetElementType(), Expression.Constant(index));
        if (!parameter.HasDefaultValue) return Read(type, index);
        object value = parameter.DefaultValue;
        if (value is not null && type.IsEnum) value = Enum.ToObject(type, value);
        // A null default of a struct parameter stands for the blank struct, which Default yields.
        // Convert is needed for cases like "int? x = 5": the constant is an int, but both branches
        // of the condition must have the parameter's type.
        Expression usual = value is null ? Expression.Default(type) : Expression.Convert(Expression.Constant(value), type);
        return Expression.Condition(Expression.Call(state, nameof(ScriptState.IsNothing), null, Expression.Constant(index)), usual, Read(type, index));
    }

    // A struct is worked on where it lies, so that a script can set the fields of its own copy.
    static Expression Self(Type type) => type.IsValueType
        ? Expression.Unbox(Expression.Call(typeof(ScriptValue), nameof(ScriptValue.ReadStruct), null, state, Expression.Constant(type)), type)
        : Read(type, 1);

    static Expression Read(Type type, int index)
    {
        // The general way, which also stands in when the quick one finds no fitting object: TypeAs
        // then gives null, and only then does Coalesce run this read.
        Expression read = Call(nameof(ScriptValue.Read), type, Expression.Constant(index));
        // Most arguments that are objects fit as they are; asking for the known type here is quicker than in generic code.
        return type.IsValueType || type == typeof(string) ? read
            : Expression.Coalesce(Expression.TypeAs(Expression.Call(state, nameof(ScriptState.ObjectAt), null, Expression.Constant(index)), type), read);
    }

    /// <summary>
    /// The type argument is the expression's static type, so a method declared to return object is
    /// pushed as object, whatever it returns.
    /// </summary>
    static Expression Push(Expression value) => Call(nameof(ScriptValue.Push), value.Type, value);
    static Expression Call(string method, Type type, Expression value) => Expression.Call(typeof(ScriptValue), method, [type], state, value);
}
