/*
 * Turns a native object into rows of name, text and type name. getUserDataInfo goes one of three
 * ways: the elements of an array, the items of a generic type, or else public properties and
 * fields by reflection. Info and Missing build the rows, and Read keeps one failing member from
 * ending the list.
 */
using System.Reflection;

/// <summary>Lists the members of native objects for a script debugger.</summary>
[ScriptSlots]
public static class LuaDebugTool
{
    /// <summary>
    /// FlattenHierarchy adds the public static members of base classes.
    /// </summary>
    const BindingFlags Public = BindingFlags.Public | BindingFlags.Instance | BindingFlags.Static | BindingFlags.FlattenHierarchy;

    /// <summary>Whether a value of this type has something inside to look at.</summary>
    public static bool checkIsValue(Type valueType) => !valueType.IsPrimitive && !valueType.IsEnum && valueType != typeof(string) && valueType != typeof(decimal);

    /// <summary>The elements of an array or list, or the properties and fields of any other object.</summary>
    public static List<LuaValueInfo> getUserDataInfo(object obj)
    {
        Type type = obj.GetType();
        if (obj is Array array)
            return array.Cast<object>().Select((value, i) => new LuaValueInfo { name = "[" + i + "]", valueStr = value.ToString(), valueType = nameof(String) }).ToList();
        if (type.IsGenericType)
        {
            // Count and Item are looked up by name, as the element type is known only at run time;
            // a List<int> of 3 gives rows [0] to [2].
            int count = Convert.ToInt32(type.GetProperty("Count").GetValue(obj));
            PropertyInfo item = type.GetProperty("Item");
            return Enumerable.Range(0, count).Select(i => Info("[" + i + "]", item.GetValue(obj, [i]))).ToList();
        }
        var members = new List<LuaValueInfo>();
        foreach (PropertyInfo property in type.GetProperties(Public))
        {
            object value = Read(() => property.GetValue(obj), out string error);
            // A getter that threw still gets a row, with its message after "Null".
            members.Add(value is null ? Missing(property.Name, "Null " + error) : Info(property.Name, value));
        }
        foreach (FieldInfo field in type.GetFields(Public))
        {
            object value = Read(() => field.GetValue(obj), out string error);
            // Unlike a property, a field that fails to be read gets no row.
            if (error is null) members.Add(value is null ? Missing(field.Name, "Null") : Info(field.Name, value));
        }
        return members;
    }

    static object Read(Func<object> member, out string error)
    {
        error = null;
        try { return member(); }
        catch (Exception e)
        {
            // Reflection wraps what a getter throws, so the inner exception tells the real cause.
            error = (e.InnerException ?? e).Message;
            return null;
        }
    }

    static LuaValueInfo Info(string name, object value) =>
        new() { name = name, valueStr = value.ToString(), valueType = value.GetType().FullName, isValue = checkIsValue(value.GetType()) };

    static LuaValueInfo Missing(string name, string text) => new() { name = name, valueStr = text, valueType = " " };
}
