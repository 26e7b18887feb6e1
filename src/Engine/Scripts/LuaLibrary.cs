using System.Reflection;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Threading;

namespace Engine;

/// <summary>LuaJIT's C API.</summary>
/// <remarks>
/// An error raised by a C function unwinds over .NET frames and ends the process. So only calls that cannot raise stand
/// here bare; everything that may run a metamethod goes through <see cref="lua_pcall"/>. Calls marked
/// <c>SuppressGCTransition</c> are short, allocate nothing in Lua and so never run a finaliser that calls back.
/// </remarks>
static unsafe partial class LuaLibrary
{
    const string Name = "luajit";

    public const int Registry = -10000, Globals = -10002;
    public const int Nil = 0, Truth = 1, LightUserdata = 2, Number = 3, Text = 4, Table = 5, Function = 6, Userdata = 7, Thread = 8, Cdata = 10;

    /// <summary>Where a closure finds its first kept value.</summary>
    public const int Upvalue = Globals - 1;

    /// <summary>The library's file names: the first that loads is taken.</summary>
    static string[] FileNames =>
        OperatingSystem.IsWindows() ? ["lua51.dll", "luajit.dll"] :
        OperatingSystem.IsMacOS() ? ["libluajit-5.1.2.dylib", "libluajit-5.1.dylib", "/opt/homebrew/lib/libluajit-5.1.2.dylib", "/usr/local/lib/libluajit-5.1.2.dylib"] :
        ["libluajit-5.1.so.2", "libluajit-5.1.so"];

    static LuaLibrary() => NativeLibrary.SetDllImportResolver(typeof(LuaLibrary).Assembly, Find);

    static readonly Lock finding = new();
    static nint found;

    /// <summary>Asked once for each function; looking for the right place once is enough.</summary>
    internal static nint Find(string name, Assembly assembly, DllImportSearchPath? path)
    {
        if (name != Name) return 0;
        lock (finding)
        {
            if (found != 0) return found;
            foreach (string file in FileNames)
                if (LuaLibraryPlace.TryLoad(file, assembly, path, out found)) return found;
        }
        throw new DllNotFoundException("LuaJIT is missing (" + string.Join(", ", FileNames) + "). On Debian install libluajit-5.1-2");
    }

    [DllImport(Name)] public static extern nint luaL_newstate();
    [DllImport(Name)] public static extern void luaL_openlibs(nint state);
    [DllImport(Name)] public static extern void lua_close(nint state);
    [DllImport(Name)] public static extern int luaL_loadbufferx(nint state, byte* text, nuint length, byte* chunkName, byte* kinds);
    [DllImport(Name)] public static extern int lua_pcall(nint state, int arguments, int results, int handler);
    [DllImport(Name)] public static extern int lua_gc(nint state, int what, int data);
    [DllImport(Name)] public static extern int lua_checkstack(nint state, int extra);
    [DllImport(Name)] public static extern int luaL_ref(nint state, int table);
    [DllImport(Name)] public static extern void luaL_unref(nint state, int table, int reference);
    [DllImport(Name)] public static extern void lua_createtable(nint state, int items, int fields);
    [DllImport(Name)] public static extern nint lua_newuserdata(nint state, nuint size);
    [DllImport(Name)] public static extern void lua_pushcclosure(nint state, delegate* unmanaged[Cdecl]<nint, int> function, int kept);
    [DllImport(Name)] public static extern void lua_pushlstring(nint state, byte* text, nuint length);
    [DllImport(Name)] public static extern void lua_rawset(nint state, int index);
    [DllImport(Name)] public static extern void lua_rawseti(nint state, int index, int key);
    [DllImport(Name)] public static extern int lua_setmetatable(nint state, int index);
    [DllImport(Name)] public static extern int lua_setfenv(nint state, int index);

    /// <summary>Raises only for a key that the table does not have: never change the table during the walk.</summary>
    [DllImport(Name)] public static extern int lua_next(nint state, int table);

    [DllImport(Name), SuppressGCTransition] public static extern int lua_gettop(nint state);
    [DllImport(Name), SuppressGCTransition] public static extern void lua_settop(nint state, int top);
    [DllImport(Name), SuppressGCTransition] public static extern int lua_type(nint state, int index);
    [DllImport(Name), SuppressGCTransition] public static extern double lua_tonumber(nint state, int index);
    [DllImport(Name), SuppressGCTransition] public static extern int lua_toboolean(nint state, int index);
    [DllImport(Name), SuppressGCTransition] public static extern nint lua_touserdata(nint state, int index);
    [DllImport(Name), SuppressGCTransition] public static extern nint lua_topointer(nint state, int index);
    [DllImport(Name), SuppressGCTransition] public static extern nuint lua_objlen(nint state, int index);
    [DllImport(Name), SuppressGCTransition] public static extern void lua_pushnumber(nint state, double value);
    [DllImport(Name), SuppressGCTransition] public static extern void lua_pushboolean(nint state, int value);
    [DllImport(Name), SuppressGCTransition] public static extern void lua_pushnil(nint state);
    [DllImport(Name), SuppressGCTransition] public static extern void lua_pushvalue(nint state, int index);
    [DllImport(Name), SuppressGCTransition] public static extern void lua_insert(nint state, int index);
    [DllImport(Name), SuppressGCTransition] public static extern void lua_remove(nint state, int index);
    [DllImport(Name), SuppressGCTransition] public static extern void lua_replace(nint state, int index);
    [DllImport(Name), SuppressGCTransition] public static extern void lua_rawget(nint state, int index);
    [DllImport(Name), SuppressGCTransition] public static extern void lua_rawgeti(nint state, int index, int key);
    [DllImport(Name), SuppressGCTransition] public static extern int lua_getmetatable(nint state, int index);

    /// <summary>Only for values that are texts: a number would be changed in place, which allocates.</summary>
    [DllImport(Name), SuppressGCTransition] public static extern byte* lua_tolstring(nint state, int index, out nuint length);

    public static ReadOnlySpan<byte> Bytes(nint state, int index)
    {
        byte* start = lua_tolstring(state, index, out nuint length);
        return new ReadOnlySpan<byte>(start, checked((int)length));
    }

    public static string TypeName(int type) => type switch
    {
        -1 or Nil => "nothing", Truth => "a truth value", Number => "a number", Text => "a text", Table => "a table",
        Function => "a function", Userdata => "an object", Thread => "a coroutine", _ => "raw data",
    };
}
