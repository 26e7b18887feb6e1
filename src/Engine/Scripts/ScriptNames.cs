using System.Reflection;

namespace Engine;

/// <summary>Names of types and members as error messages show them.</summary>
static class ScriptNames
{
    public static string Of(Type type)
    {
        if (type.IsByRef) return Of(type.GetElementType());
        if (type == typeof(bool)) return "a truth value";
        if (type == typeof(string)) return "a text";
        if (type.IsEnum) return "a number of " + type.FullName;
        if (type.IsPrimitive && type != typeof(char) && type != typeof(nint) && type != typeof(nuint)) return "a number";
        if (type == typeof(ScriptTable)) return "a table";
        if (type == typeof(ScriptFunction)) return "a function";
        if (type.IsArray) return Of(type.GetElementType()) + "[]";
        if (!type.IsGenericType) return type.FullName ?? type.Name;
        string name = type.GetGenericTypeDefinition().FullName;
        return name[..name.IndexOf('`')] + "<" + string.Join(", ", type.GetGenericArguments().Select(Of)) + ">";
    }

    /// <summary>Where a wrong value was given.</summary>
    /// <param name="member">A method, or a text for anything else.</param>
    /// <param name="argument">Its place on the stack, where the object itself comes first.</param>
    public static string Place(object member, int argument)
    {
        if (member is not MethodBase method) return member.ToString();
        if (method.IsSpecialName && !method.IsConstructor && method.Name.StartsWith("set_", StringComparison.Ordinal)) return method.DeclaringType.FullName + "." + method.Name[4..];
        if (!method.IsStatic) argument--;
        return Of(method) + (argument == 0 ? ": its object is missing, call it with ':'" : ": argument " + argument);
    }

    /// <summary>Like "Some.Type.Method(a number, a text)".</summary>
    public static string Of(MethodBase method) =>
        method.DeclaringType.FullName + (method.IsConstructor ? "" : "." + method.Name) +
        "(" + string.Join(", ", method.GetParameters().Where(p => !p.IsOut).Select(p => Of(p.ParameterType))) + ")";
}
