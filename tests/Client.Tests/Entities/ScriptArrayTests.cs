/*
 * Checks that native code can read and write the array part of script tables in place. The
 * constructor registers the pin function and defines the script function pin, which Pin uses to
 * bind a live table to an access object. Two tests work on such live tables, while the last builds
 * raw table headers on the stack to try the 64-bit and 32-bit access classes without any table of
 * the runtime.
 */
namespace Client.Tests.Entities;

/// <summary>Arrays of scripts, used in place by native code.</summary>
public sealed unsafe class ScriptArrayTests : IDisposable
{
    readonly ScriptRuntime scripts = new();

    public ScriptArrayTests()
    {
        LuaArrAccessAPI.RegisterPinFunc(scripts);
        scripts.Run("""
            local api = Native.LuaArrAccessAPI
            api.Init(true)
            function pin(t) local access = api.CreateLuaShareAccess() lua_safe_pin_bind(t, access) return access end
            """);
    }

    public void Dispose() => scripts.Dispose();

    /// <summary>
    /// The global keeps the table reachable while native code points into it, and lets later chunks
    /// look at the same table.
    /// </summary>
    LuaJitArrAccess Pin(string table) => (LuaJitArrAccess)scripts.Run("shared = " + table + " return pin(shared)")[0];

    [Fact]
    public void A_pinned_table_is_shared_both_ways_until_it_is_let_go()
    {
        LuaJitArrAccess access = Pin("{32167, 9527.5, -2000000}");
        // Detection depends on the values in the table: on {1, 2, 3} the same call throws, as the
        // next test shows.
        access.AutoDetectArch();
        // Three values give a capacity of 4 because the runtime's array also has a slot for index
        // 0.
        Assert.Equal((4, 8), (access.GetArrayCapacity(), access.GetStrideSize()));

        access.SetInt(1, 7);
        access.SetDouble(2, -2.9);
        Assert.Equal([7.0, -2.9], scripts.Run("return shared[1], shared[2]"));
        // Reading a fraction as an int cuts towards zero, so -2.9 gives -2 and not -3.
        Assert.Equal((7, -2, -2.9), (access.GetInt(1), access.GetInt(2), access.GetDouble(2)));
        // The pointer starts at script index 1, so raw[1] is shared[2].
        var raw = (LuaJitTValue*)LuaArrAccessUtil.GetCArray(access);
        Assert.Equal(-2.9, raw[1].n);

        // A whole number in the form that some builds of the runtime store.
        raw[1].u64 = 0xFFF9000000000007;
        Assert.Equal((7, 7.0, 7), (access.GetInt(2), access.GetDouble(2), access.GetIntFast(2)));
        // The bits of this NaN would be nil.
        access.SetDouble(2, BitConverter.UInt64BitsToDouble(ulong.MaxValue));
        // Only NaN differs from itself; had the slot become nil, the comparison would be false.
        Assert.Equal(true, scripts.Run("return shared[2] ~= shared[2]")[0]);
        raw[1].n = 1;

        // Growing moves the array, not the table.
        scripts.Run("for i = 1, 1000 do shared[i] = i end");
        // The access object follows the table to its new array, but raw still points at the old
        // one and must not be used from here on.
        Assert.Equal(1000, access.GetInt(1000));

        Assert.StartsWith("index error 5000 ", Assert.Throws<LuaAdapterException>(() => access.GetInt(5000)).Message);
        Assert.Throws<LuaAdapterException>(() => access.SetInt(-1, 0));
        access.OnGC();
        // Once let go, writes are ignored and reads give 0, whereas asking for the pointer throws.
        access.SetInt(1, 3);
        Assert.Equal((false, 0, 0), (access.IsValid(), access.GetArrayCapacity(), access.GetInt(1)));
        Assert.Throws<NullReferenceException>(() => access.GetArrayPtr());
    }

    [Fact]
    public void Only_tables_and_access_objects_are_joined()
    {
        Assert.Equal(0, Pin("{}").GetArrayCapacity());
        // A value that is not a table leaves the access object unbound without an error; a wrong
        // second argument, as below, raises one.
        Assert.False(((LuaArrAccess)scripts.Run("return pin(print)")[0]).IsValid());
        Assert.Throws<LuaAdapterException>(() => Pin("{1, 2, 3}").AutoDetectArch());
        Assert.Throws<ScriptException>(() => scripts.Run("lua_safe_pin_bind({}, Native.LuaTestPerf())"));
        Assert.Throws<ScriptException>(() => scripts.Run("lua_safe_pin_bind({}, 5)"));
    }

    [Fact]
    public void Tables_of_the_standard_runtime_count_from_one_and_check_the_type()
    {
        LuaTValue64* wide = stackalloc LuaTValue64[5];
        LuaTValue32* narrow = stackalloc LuaTValue32[5];
        var wideTable = new LuaTableRawDef { array = (nint)wide, sizearray = 5 };
        var narrowTable = new LuaTableRawDef { array = (nint)narrow, sizearray = 5 };
        LuaArrAccess64 access = new();
        access.OnPin((nint)(&wideTable));
        access.SetInt(5, 7);
        // There is no slot for index 0 in this layout, so index 5 lands in wide[4], and the write
        // also sets the type tag to 3.
        Assert.Equal((7.0, 3), (access.GetDouble(5), wide[4].tt_));
        // Index 1 is within the array, but its slot never received a number, so the type check
        // rejects it.
        Assert.Equal("index error 0 5", Assert.Throws<LuaAdapterException>(() => access.GetInt(1)).Message);
        Assert.Equal("index error 0 5", Assert.Throws<LuaAdapterException>(() => access.SetInt(0, 1)).Message);

        LuaArrAccess32 small = new();
        small.OnPin((nint)(&narrowTable));
        small.SetInt(1, 2);
        // In the 32-bit class SetInt leaves the slot's tag as it was, while SetDouble below writes
        // tag 3.
        Assert.Equal(0, narrow[0].tt_);
        small.SetDouble(1, 2.5);
        Assert.Equal((2.5, 3), (small.GetDouble(1), narrow[0].tt_));
    }
}
