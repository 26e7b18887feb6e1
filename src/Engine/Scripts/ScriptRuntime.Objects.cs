using System.Collections;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using static Engine.LuaLibrary;

namespace Engine;

public sealed unsafe partial class ScriptRuntime
{
    struct Held
    {
        public object value;
        /// <summary>The script value that stands for it. It proves that a script's value is really ours.</summary>
        public nint pointer;
    }

    /// <summary>Where a value stands that nobody holds, beside the places of the objects.</summary>
    const int Witness = -1;

    readonly Dictionary<object, int> places = new(ReferenceEqualityComparer.Instance);
    readonly Stack<int> freePlaces = new();
    readonly Dictionary<(Type type, bool members), int> metatables = new();
    Held[] held = new Held[256];
    int heldCount, known;
    uint pushed;

    /// <summary>How many native objects the scripts hold.</summary>
    public int objectCount
    {
        get
        {
            lock (gate)
            {
                if (!disposed) ForgetCollected();
                return heldCount - freePlaces.Count;
            }
        }
    }

    void ForgetAll()
    {
        FreeNatives();
        held = [];
        places.Clear();
    }

    /// <summary>The native object at a place of the stack, or null.</summary>
    internal object ObjectAt(nint state, int index)
    {
        if (lua_type(state, index) != Userdata) return null;
        // Lua's own hold more or nothing. Where an object was before, its place may still be readable.
        if (lua_objlen(state, index) != sizeof(int)) return null;
        var handle = (int*)lua_touserdata(state, index);
        Held[] all = held;
        int place = *handle;
        return (uint)place < (uint)all.Length && all[place].pointer == (nint)handle ? all[place].value : null;
    }

    /// <summary>Pushes an object: the same one is the same script value, as long as a script holds it.</summary>
    internal void PushObject(nint state, object value)
    {
        bool hasIdentity = !value.GetType().IsValueType;
        lua_rawgeti(state, Registry, known);
        if (hasIdentity && places.TryGetValue(value, out int place))
        {
            lua_rawgeti(state, -1, place);
            if (lua_type(state, -1) == Userdata)
            {
                lua_remove(state, -2);
                return;
            }
            // Collected, but not forgotten yet: it gets a new place.
            lua_settop(state, -2);
        }
        if (value is Delegate or ScriptPlayer && scripted.TryGetValue(value, out ScriptReference original) && original.runtime == this)
        {
            lua_settop(state, -2);
            original.Push(state);
            return;
        }
        int metatable = MetatableOf(state, value);

        if (++pushed % 64 == 0 && HasCollected()) ForgetCollected();
        if (!freePlaces.TryPop(out place)) place = heldCount++;
        if (place == held.Length) Array.Resize(ref held, place * 2);
        var handle = (int*)lua_newuserdata(state, sizeof(int));
        *handle = place;
        held[place] = new Held { value = value, pointer = (nint)handle };
        if (hasIdentity) places[value] = place;
        lua_rawgeti(state, Registry, metatable);
        lua_setmetatable(state, -2);
        lua_pushvalue(state, -1);
        lua_rawseti(state, -3, place);
        lua_remove(state, -2);
    }

    /// <summary>
    /// Lets go of the objects whose script values Lua has collected. Lua's own way to tell, __gc, is none: it needs room on the
    /// script's stack, and where an endless recursion has left none, its failure ends the process.
    /// </summary>
    void ForgetCollected()
    {
        nint state = current;
        lua_rawgeti(state, Registry, known);
        for (int place = 0; place < heldCount; place++)
        {
            if (held[place].pointer == 0) continue;
            lua_rawgeti(state, -1, place);
            bool isAlive = lua_type(state, -1) == Userdata;
            lua_settop(state, -2);
            if (isAlive) continue;
            object value = held[place].value;
            held[place] = default;
            freePlaces.Push(place);
            if (places.TryGetValue(value, out int now) && now == place) places.Remove(value);
        }
        // Gone when Lua has collected again.
        lua_createtable(state, 0, 0);
        lua_rawseti(state, -2, Witness);
        lua_settop(state, -2);
    }

    bool HasCollected()
    {
        lua_rawgeti(current, Registry, known);
        lua_rawgeti(current, -1, Witness);
        bool isGone = lua_type(current, -1) == Nil;
        lua_settop(current, -3);
        return isGone;
    }

    /// <summary>The metatable of an object. A <see cref="Type"/> stands for its static members and constructors.</summary>
    int MetatableOf(nint state, object value)
    {
        (Type, bool) key = value is Type itself ? (itself, false) : (value.GetType(), true);
        if (metatables.TryGetValue(key, out int metatable)) return metatable;

        var type = new ScriptType(key.Item1, key.Item2);
        typeMaker.Push(state);
        lua_createtable(state, 0, 8);
        foreach ((string name, ScriptMember member) in type.Operators()) SetMember(name, () => PushMember(state, member));
        var items = new Dictionary<(bool isText, bool write), ScriptFunction>();
        PushFunction(state, "member lookup", s => Resolve(s, type, items), -1);
        if (lua_pcall(state, 2, 1, 0) != 0) throw TakeError(state);
        metatable = luaL_ref(state, Registry);
        metatables[key] = metatable;
        return metatable;

        void SetMember(string name, Action push)
        {
            new ScriptState(this, state).PushText(name);
            push();
            lua_rawset(state, -3);
        }
    }

    void PushMember(nint state, ScriptMember member) => PushFunction(state, member.name, member.call, member.arguments);

    int Resolve(ScriptState state, ScriptType type, Dictionary<(bool isText, bool write), ScriptFunction> items)
    {
        object key = state.Read<object>(1);
        bool write = state.Read<bool>(2);
        (string kind, object found) = type.Find(key, write);
        state.PushText(kind);
        if (kind != "item")
        {
            if (found is ScriptMember member) PushMember(state.pointer, member);
            else state.Push(found);
            return 2;
        }
        // Each key of a map comes here each time, as it may be the name of a member. The function is always the same.
        if (items.TryGetValue((key is string, write), out ScriptFunction item)) item.Push(state.pointer);
        else
        {
            PushMember(state.pointer, (ScriptMember)found);
            items[(key is string, write)] = new ScriptFunction(this, state.pointer, -1);
        }
        return 2;
    }

    void ConnectTypes()
    {
        ScriptCall call = Begin();
        try
        {
            ScriptState s = call.state;
            s.PushNewTable();
            s.PushNewTable();
            s.PushText("__mode");
            s.PushText("v");
            lua_rawset(s.pointer, -3);
            lua_setmetatable(s.pointer, -2);
            known = luaL_ref(s.pointer, Registry);
        }
        finally { call.End(); }

        call = Begin(spaceMaker);
        try
        {
            call.Push("");
            PushFunction(current, "type lookup", FindType, -1);
            call.Run(1);
            using var root = call.Result<ScriptTable>(0);
            globals.Set("Native", root);
            PushFunction(current, "Native.generic", MakeGeneric, -1);
            root.Set("generic", new ScriptFunction(this, current, -1));
        }
        finally { call.End(); }
    }

    static int MakeGeneric(ScriptState state)
    {
        Type[] inner = ScriptValue.ReadRest<Type>(state, 2);
        string name = state.Read<Type>(1).FullName;
        int mark = name.IndexOf('`');
        name = (mark < 0 ? name : name[..mark]) + "`" + inner.Length;
        Type type = ScriptTypes.Find(name) ?? throw new ScriptException("There is no generic type " + name);
        state.Push(type.MakeGenericType(inner));
        return 1;
    }

    static int FindType(ScriptState state)
    {
        string path = state.Read<string>(1) + state.Read<string>(2);
        if (ScriptTypes.Find(path) is { } type)
        {
            state.Push(type);
            return 1;
        }
        bool isNamespace = ScriptTypes.IsNamespace(path);
        if (!isNamespace && ContentTypes.LoadHostAssemblies()) return FindType(state);
        state.PushNil();
        if (isNamespace) return 1;
        state.PushText("There is no type or namespace '" + path + "'");
        return 2;
    }
}
