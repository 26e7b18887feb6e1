using System.Collections.Concurrent;
using System.Text;
using System.Threading;
using static Engine.LuaLibrary;

namespace Engine;

/// <summary>
/// A Lua runtime. Scripts run in it under one lock; every member here takes that lock itself.
/// </summary>
public sealed partial class ScriptRuntime : IDisposable
{
    static readonly List<Action<ScriptRuntime>> initialisers = new();

    readonly ConcurrentQueue<int> dropped = new();
    readonly List<Func<string, byte[]>> loaders = new();
    readonly nint main;
    nint current;
    int depth;
    bool disposeWanted;

    /// <summary>The lock of this runtime. Take it around calls that drive <see cref="state"/> from outside a script call.</summary>
    public object gate { get; } = new();

    /// <summary>The stack that runs now: a coroutine's inside its calls, else the main one.</summary>
    public ScriptState state => new(this, current);

    public ScriptTable globals { get; }
    public bool disposed { get; private set; }

    /// <summary>Adds work that every runtime made from now on gets: own modules, globals.</summary>
    public static void OnCreate(Action<ScriptRuntime> initialise)
    {
        lock (initialisers)
            if (!initialisers.Contains(initialise)) initialisers.Add(initialise);
    }

    public ScriptRuntime()
    {
        main = current = luaL_newstate();
        if (main == 0) throw new OutOfMemoryException("LuaJIT could not make a runtime");
        try
        {
            luaL_openlibs(main);
            LoadHelpers();
            lua_pushvalue(main, LuaLibrary.Globals);
            globals = new ScriptTable(this, main, -1);
            state.Pop(1);
            ConnectLoaders();
            ConnectTypes();
            Action<ScriptRuntime>[] all;
            lock (initialisers) all = [.. initialisers];
            foreach (Action<ScriptRuntime> initialise in all) initialise(this);
        }
        catch { Dispose(); throw; }
    }

    /// <summary>
    /// Adds a source of modules: from a name, exactly as <c>require</c> got it, to the module's text, or null. Sources are
    /// asked in the order of adding, before Lua's own search.
    /// </summary>
    public void AddLoader(Func<string, byte[]> loader)
    {
        lock (gate) loaders.Add(loader);
    }

    /// <summary>Gives back what native code has dropped. Call it once a frame; more often does no harm.</summary>
    public void Tick()
    {
        // Nothing urgent waits for a script that runs long on another thread.
        if (!dropped.IsEmpty || disposeWanted) Monitor.Enter(gate);
        else if (!Monitor.TryEnter(gate)) return;
        try
        {
            while (!disposed && dropped.TryDequeue(out int key)) luaL_unref(current, Registry, key);
            if (!disposed && disposeWanted && depth == 0) Close();
            if (!disposed && HasCollected()) ForgetCollected();
        }
        finally { Monitor.Exit(gate); }
    }

    internal void Drop(int key)
    {
        if (key != 0 && !disposed) dropped.Enqueue(key);
    }

    internal void Release(int key)
    {
        lock (gate)
            if (key != 0 && !disposed) luaL_unref(current, Registry, key);
    }

    /// <summary>Runs a text and returns its results; an empty array when it returns nothing.</summary>
    /// <param name="chunkName">Stands in errors and tracebacks.</param>
    /// <param name="environment">What the text sees as its globals; null: the real ones.</param>
    public object[] Run(string text, string chunkName = "chunk", ScriptTable environment = null) =>
        Run(Encoding.UTF8.GetBytes(text), chunkName, environment);

    public object[] Run(byte[] text, string chunkName = "chunk", ScriptTable environment = null)
    {
        ScriptCall call = Begin();
        try
        {
            Load(text, chunkName);
            if (environment is not null)
            {
                environment.Push(current);
                lua_setfenv(current, -2);
            }
            call.Run(-1);
            return call.Results();
        }
        finally { call.End(); }
    }

    /// <summary>Reads a global by name or path; for a delegate type it becomes a typed callable, null when it is nil.</summary>
    public T Global<T>(string path) => globals.Find<T>(path);

    public ScriptTable NewTable()
    {
        ScriptCall call = Begin();
        try
        {
            call.state.PushNewTable();
            return new ScriptTable(this, current, -1);
        }
        finally { call.End(); }
    }

    /// <summary>Sets a native function as a global.</summary>
    public void SetGlobal(string name, ScriptCallback function)
    {
        ScriptCall call = Begin();
        try
        {
            PushFunction(current, name, function, -1);
            using var made = new ScriptFunction(this, current, -1);
            globals.Set(name, made);
        }
        finally { call.End(); }
    }

    /// <summary>Ends the runtime and forgets its objects. Asked from inside a script call, it waits until that call is over.</summary>
    public void Dispose()
    {
        lock (gate)
        {
            if (disposed) return;
            disposeWanted = true;
            if (depth == 0) Close();
        }
    }

    void Close()
    {
        // Finalisers of scripts may still call native code and back; that must not end the runtime a second time.
        depth++;
        EmptySlots();
        lua_close(main);
        disposed = true;
        ForgetAll();
    }

    /// <summary>Enters the scripts and pushes the error handler; <see cref="ScriptCall.End"/> leaves them.</summary>
    internal ScriptCall Begin()
    {
        Monitor.Enter(gate);
        if (disposed)
        {
            Monitor.Exit(gate);
            throw new ObjectDisposedException(nameof(ScriptRuntime));
        }
        depth++;
        var call = new ScriptCall(state, lua_gettop(current));
        PushErrorHandler(current);
        return call;
    }

    /// <summary>Enters the scripts to call this function, or to look at this table.</summary>
    internal ScriptCall Begin(ScriptReference value)
    {
        ScriptCall call = Begin();
        try
        {
            value.Push(current);
            return call;
        }
        catch
        {
            call.End();
            throw;
        }
    }

    internal void Leave()
    {
        depth--;
        if (depth == 0 && disposeWanted) Close();
        Monitor.Exit(gate);
    }

    internal void Reserve(nint state, int values)
    {
        // The library itself keeps room for 20 values.
        if (values <= 12) return;
        // Near its end a stack does not say that it has no room, it raises an error. So a script function tries it first.
        spreader.Push(state);
        lua_pushnumber(state, values + 8);
        bool fits = lua_pcall(state, 1, 0, 0) == 0;
        if (!fits) lua_settop(state, -2);
        if (!fits || lua_checkstack(state, values + 8) == 0) throw new ScriptException("stack overflow: " + values + " values at once");
    }

    internal void PushReference(nint state, ScriptReference reference)
    {
        if (reference.runtime != this) throw new ScriptException("This " + reference.GetType().Name + " belongs to another script runtime");
        reference.Push(state);
    }

    /// <summary>Takes the error from the top of a stack.</summary>
    internal ScriptException TakeError(nint state)
    {
        string message = lua_type(state, -1) == Text ? Encoding.UTF8.GetString(Bytes(state, -1)) : "a script failed without a message";
        lua_settop(state, -2);
        return new ScriptException(message);
    }

    unsafe void Load(ReadOnlySpan<byte> text, string chunkName)
    {
        if (text.StartsWith("\uFEFF"u8)) text = text[3..];
        // With "=" the name is shown as it is, not as a piece of source text.
        byte[] name = Encoding.UTF8.GetBytes("=" + chunkName + "\0");
        int failed;
        // Text only: damaged compiled code would end the process.
        fixed (byte* start = text, nameStart = name, kinds = "t\0"u8) failed = luaL_loadbufferx(current, start, (nuint)text.Length, nameStart, kinds);
        if (failed != 0) throw TakeError(current);
    }

    void ConnectLoaders()
    {
        using var list = globals.Find<ScriptTable>("package.loaders");
        for (int i = list.length; i >= 1; i--) list.Set(i + 1, list.Get<ScriptFunction>(i));
        ScriptCall call = Begin();
        try
        {
            PushFunction(current, "require", LoadModule, -1);
            using var loader = new ScriptFunction(this, current, -1);
            list.Set(1, loader);
        }
        finally { call.End(); }
    }

    int LoadModule(ScriptState state)
    {
        string name = state.Read<string>(1);
        for (int i = 0; i < loaders.Count; i++)
            if (loaders[i](name) is { } text)
            {
                Load(text, name);
                return 1;
            }
        return 0;
    }
}
