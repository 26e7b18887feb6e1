/*
 * Imitates the part of the Lua stack interface that the export needs, with a list as the stack and
 * dictionaries as tables. The root table lies at the bottom from the start, so an untouched stack
 * has height 1. Tests hand it to ExportDataToLua and then read the result through the indexer.
 */
using basetools.DataCenterLite;

namespace Client.Tests.BaseToolsLib;

/// <summary>A script stack of plain dictionaries, so that tables can be read back without a script runtime.</summary>
sealed class TableStack : ILuaInstance
{
    readonly List<object> stack = new();

    public Dictionary<object, object> Root { get; } = new();
    public TableStack() => stack.Add(Root);

    /// <summary>
    /// Positive positions count from 1 at the bottom, negative ones from the top: with three
    /// entries, 1 gives 0 and -1 gives 2.
    /// </summary>
    int At(int i) => i < 0 ? stack.Count + i : i - 1;
    object Take()
    {
        object top = stack[^1];
        stack.RemoveAt(stack.Count - 1);
        return top;
    }

    // Scripts know one kind of number.
    static object Key(object key) => key is int i ? (double)i : key;

    public int lua_gettop() => stack.Count;
    public void lua_settop(int iTop) { while (stack.Count > iTop) Take(); }
    public void lua_newtable() => stack.Add(new Dictionary<object, object>());
    public void lua_pop(int iNum) => lua_settop(stack.Count - iNum);
    public void lua_gettable(int iTab)
    {
        // The table is looked up before the key is taken off, because a negative position counts
        // the key as well.
        var table = (Dictionary<object, object>)stack[At(iTab)];
        stack.Add(table.GetValueOrDefault(Take()));
    }
    public void lua_settable(int iTab)
    {
        var table = (Dictionary<object, object>)stack[At(iTab)];
        // The value lies on top of its key and has to come off first.
        object value = Take();
        table[Take()] = value;
    }
    public void lua_pushnumber(int iValue) => stack.Add((double)iValue);
    public void lua_pushnumber(double dValue) => stack.Add(dValue);
    public void lua_pushstring(string strValue) => stack.Add(strValue);
    public bool lua_isnil(int iPos) => stack[At(iPos)] is null;
    public bool lua_istable(int iPos) => stack[At(iPos)] is Dictionary<object, object>;

    /// <summary>The value at a path of keys, as scripts would write it.</summary>
    public object this[params object[] path]
    {
        get
        {
            object at = Root;
            // Only the last key of a path may be missing, which gives null; a gap earlier on
            // throws at the next step.
            foreach (object key in path) at = ((Dictionary<object, object>)at).GetValueOrDefault(Key(key));
            return at;
        }
    }
}
