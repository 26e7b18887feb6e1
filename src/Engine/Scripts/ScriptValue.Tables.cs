/*
 * Copies script tables into native collections when the wanted type calls for one. ReadTable
 * chooses the shape, and the items go through ReadInside back to Read, so nested tables are
 * converted too. The index must count from the bottom, because ReadMap pushes a key before it uses
 * the index.
 */
using System.Collections;
using static Engine.LuaLibrary;

namespace Engine;

static partial class ScriptValue
{
    /// <summary>A script table as an array, list, map or player of an interface; null when the type is none of these.</summary>
    static object ReadTable(ScriptState state, int index, Type type)
    {
        if (type.IsArray) return ReadArray(state, index, type.GetElementType());
        if (type.IsGenericType)
        {
            Type[] inner = type.GetGenericArguments();
            // True for List<T> itself and for interfaces it implements, such as IEnumerable<T>.
            if (inner.Length == 1 && type.IsAssignableFrom(typeof(List<>).MakeGenericType(inner)))
            {
                var list = (IList)Activator.CreateInstance(typeof(List<>).MakeGenericType(inner));
                foreach (object item in ReadArray(state, index, inner[0])) list.Add(item);
                return list;
            }
            if (inner.Length == 2 && type.IsAssignableFrom(typeof(Dictionary<,>).MakeGenericType(inner))) return ReadMap(state, index, inner);
        }
        // Covers untyped targets such as IEnumerable and IList.
        if (type.IsAssignableFrom(typeof(object[]))) return ReadArray(state, index, typeof(object));
        return type.IsInterface ? state.runtime.PlayerAt(state, index, type) : null;
    }

    static Array ReadArray(ScriptState state, int index, Type item)
    {
        // An empty table has length 0 and gives an empty array.
        int length = (int)lua_objlen(state.pointer, index);
        Array array = Array.CreateInstance(item, length);
        for (int i = 0; i < length; i++)
        {
            lua_rawgeti(state.pointer, index, i + 1);
            array.SetValue(ReadInside(state, item, "item " + (i + 1)), i);
            state.Pop(1);
        }
        return array;
    }

    static IDictionary ReadMap(ScriptState state, int index, Type[] inner)
    {
        var map = (IDictionary)Activator.CreateInstance(typeof(Dictionary<,>).MakeGenericType(inner));
        state.PushNil();
        // lua_next takes the key from the top and pushes the next key and its value. The value is
        // therefore read and popped first, and the key stays for the next round.
        while (lua_next(state.pointer, index) != 0)
        {
            object value = ReadInside(state, inner[1], "a value");
            state.Pop(1);
            // Different script keys can become one native key, as 1 and 1.5 do for int; the one
            // read later then replaces the other.
            map[ReadInside(state, inner[0], "a key")] = value;
        }
        return map;
    }

    // Reads the top by its absolute place, since a position from the top moves with what the reader pushes.
    static object ReadInside(ScriptState state, Type type, string place)
    {
        try { return Read(state, state.top, type); }
        catch (ScriptException e) { throw new ScriptException(place + " of the table: " + e.error); }
    }
}
