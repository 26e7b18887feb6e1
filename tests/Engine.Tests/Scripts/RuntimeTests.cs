/*
 * Checks ScriptRuntime from the outside: running chunks, loading modules, turning script values
 * into typed native ones and back, passing errors both ways and surviving exhausted stacks,
 * threads and disposal. Most tests define functions with Run, fetch them with Global as delegates
 * or handles, and call them. SetGlobal goes the other way and gives scripts a native function that
 * reads its arguments from the stack and returns the number of its results. Handles hold
 * references inside the runtime until they are disposed, or until Tick gives back those the
 * garbage collector found.
 */
using System.Text;
using System.Threading;
using System.Threading.Tasks;

namespace Engine.Tests.Scripts;

/// <summary>Chunks, modules, globals, tables, functions, errors and the raw stack.</summary>
public sealed class RuntimeTests : IDisposable
{
    readonly ScriptRuntime scripts = new();

    public void Dispose() => scripts.Dispose();

    [Fact]
    public void AChunkReturnsItsResults()
    {
        // A trailing nil counts as a result, so the array has four items. The next two lines keep
        // "no result" and "one nil" apart in the same way.
        Assert.Equal([1.0, "two", true, null], scripts.Run("return 1, 'two', true, nil"));
        Assert.Empty(scripts.Run("local nothing"));
        Assert.Equal([null], scripts.Run("return nil"));

        ScriptTable own = scripts.NewTable();
        // With an environment the chunk's globals land in that table, and the runtime's own
        // globals stay as they were.
        scripts.Run("x = 5", environment: own);
        Assert.Equal(5, own.Get<int>("x"));
        Assert.Null(scripts.globals.Get<object>("x"));
    }

    [Theory]
    [InlineData("return +", "Init:1: unexpected symbol")]
    [InlineData("\nlocal function deep() error('boom') end deep()", "Init:2: boom")]
    [InlineData("local function deep() return nil + 1 end deep()", "Init:1: in function 'deep'")]
    [InlineData("error({})", "table: ")]
    [InlineData("error(setmetatable({}, {__tostring = function() error('worse') end}))", "an error of type table")]
    [InlineData("error()", "nil")]
    [InlineData("local function f() return f() + 1 end f()", "stack overflow")]
    [InlineData("coroutine.wrap(function() error('inside') end)()", "inside")]
    [InlineData("local function f() return coroutine.wrap(f)() + 1 end f()", "stack overflow")]
    [InlineData("local function f() return (('a'):gsub('a', f)) end f()", "stack overflow")]
    [InlineData("return setmetatable({}, {__index = function() error('no index') end}).x", "no index")]
    public void AFailingChunkRaisesItsMessage(string text, string message)
    {
        // A failed run must leave the stack as high as it found it, or each error would use up
        // some of it. The chunk run at the end shows that the runtime still works.
        int top = scripts.state.top;
        Assert.Contains(message, Assert.Throws<ScriptException>(() => scripts.Run(text, "Init")).Message);
        Assert.Equal(top, scripts.state.top);
        Assert.Equal([1.0], scripts.Run("return 1"));
    }

    [Fact]
    public void AnErrorTellsTheScriptsStack() =>
        Assert.Contains("in function 'deep'", Assert.Throws<ScriptException>(() => scripts.Run("function deep() error('boom') end deep()")).Message);

    [Fact]
    public void ModulesComeFromTheLoadersInOrder()
    {
        var asked = new List<string>();
        scripts.AddLoader(name => { asked.Add("first " + name); return name == "a.b" ? "return {from = 'first'}"u8.ToArray() : null; });
        scripts.AddLoader(name => { asked.Add("second " + name); return name is "a.b" or "c" ? "return {from = 'second'}"u8.ToArray() : name == "bad" ? "return +"u8.ToArray() : null; });
        // Loaders are asked in the order they were added until one returns a text. For 'a.b' the
        // first one answers and the second is not asked; for 'c' the first returns null.
        Assert.Equal(["first", "second"], scripts.Run("return require('a.b').from, require('c').from"));
        // A module is loaded once and then remembered, so this line adds nothing to the list of
        // questions.
        scripts.Run("require 'a.b'");
        Assert.Equal(["first a.b", "first c", "second c"], asked);
        Assert.Contains("bad:1: unexpected symbol", Assert.Throws<ScriptException>(() => scripts.Run("require 'bad'")).Message);
        Assert.Contains("module 'none' not found", Assert.Throws<ScriptException>(() => scripts.Run("require 'none'")).Message);
    }

    [Fact]
    public void CompiledCodeIsRefusedAndTextsLoadAsEver()
    {
        byte[] compiled = scripts.Run("return string.dump(function() return 1 end)")[0] is string text ? Encoding.Latin1.GetBytes(text) : null;
        // Three bytes that start with 0x1b are enough to be taken for compiled code and refused.
        // The dump above is only checked for having arrived as a string.
        Assert.Contains("wrong mode", Assert.Throws<ScriptException>(() => scripts.Run(compiled is null ? null : [0x1b, .. "LJ"u8])).Message);
        // Both loaders refuse compiled code even when mode 'b' asks for it, and they still take
        // plain texts, with or without an environment. The path has no question mark in it, so
        // require opens exactly this temporary file. The failed attempt leaves no module behind,
        // which lets the second require read the new content.
        scripts.Run("""
            local code = string.dump(function() return 1 end)
            for _, way in ipairs({ load, loadstring }) do
              local made, message = way(code, 'x', 'b')
              assert(made == nil and message:find('wrong mode'))
              assert(way('return 1')() == 1 and way('return a', 'x', 't', { a = 2 })() == 2)
            end
            a = 3
            assert(load('return a', 'x')() == 3)

            package.path = os.tmpname()
            local function required(content)
              local file = io.open(package.path, 'wb')
              file:write(content)
              file:close()
              return pcall(require, 'onDisk')
            end
            local worked, message = required(code)
            assert(not worked and message:find('wrong mode'))
            assert(select(2, required('return 5')) == 5)
            os.remove(package.path)
            """);
    }

    /// <summary>
    /// The items of the params array are passed as separate arguments after the module. The call
    /// with 1 and "x" therefore arrives as three arguments, and a null array as the module alone.
    /// </summary>
    delegate void Spread(ScriptTable module, params object[] arguments);
    /// <summary>
    /// The script's first result becomes the return value and the next ones fill the ref and out
    /// parameters in order: for "abc" and 4 these are 3, 8 and true.
    /// </summary>
    delegate int Exchange(string text, ref int number, out bool found);

    [Fact]
    public void GlobalsBecomeTypedCallables()
    {
        scripts.Run("""
            seen = {}
            function Update(dt) seen.dt = dt end
            function Count(t) return #t end
            function Void() end
            function Late(...) seen.count = select('#', ...) seen.last = select(-1, ...) end
            function Exchange(text, number) return #text, number * 2, true end
            mod = { sub = { name = function() return 'here' end } }
            """);
        // A missing function gives a null delegate and no error, so a caller can test for optional
        // functions.
        Assert.Null(scripts.Global<Action<float>>("FixedUpdate"));
        scripts.Global<Action<float>>("Update")(0.5f);
        var seen = scripts.Global<ScriptTable>("seen");
        Assert.Equal(0.5, seen.Get<double>("dt"));
        Assert.Equal(3, scripts.Global<Func<object, int>>("Count")(scripts.Run("return {1, 2, 3}")[0]));
        // The function returns nothing, and the delegate turns this into the default of its result
        // type.
        Assert.Equal(0f, scripts.Global<Func<float, float>>("Void")(1));
        Assert.Equal("here", scripts.Global<Func<string>>("mod.sub.name")());
        // A dotted path that breaks off gives null too, whether a step is missing or, as in the
        // next line, is no table.
        Assert.Null(scripts.Global<Action>("mod.none.name"));
        Assert.Null(scripts.Global<Action>("mod.sub.name.deeper"));

        scripts.Global<Spread>("Late")(seen, 1, "x");
        Assert.Equal((3, "x"), (seen.Get<int>("count"), seen.Get<string>("last")));
        scripts.Global<Spread>("Late")(seen, null);
        Assert.Equal(1, seen.Get<int>("count"));

        int number = 4;
        Assert.Equal(3, scripts.Global<Exchange>("Exchange")("abc", ref number, out bool found));
        Assert.Equal((8, true), (number, found));
    }

    [Fact]
    public void ATableIsTheSameOnBothSides()
    {
        ScriptTable table = scripts.NewTable();
        scripts.globals.Set("held", table);
        // Key 10 lies beyond a gap, so the length stays at 2 and Items stops after "b", but Keys
        // still lists it, as the double 10.
        scripts.Run("table.insert(held, 'a') table.insert(held, 'b') held.name = 'n' held[10] = 1");
        Assert.Equal(2, table.length);
        Assert.Equal(["a", "b"], table.Items<string>());
        Assert.Equal("n", table.Get<string>("name"));
        Assert.Contains(10.0, table.Keys());

        using ScriptTable meta = scripts.NewTable();
        // Get follows the table's __index, so a missing key yields "other!". When that function
        // fails, its error comes out of Get as a ScriptException.
        meta.Set("__index", scripts.Run("return function(t, k) return k .. '!' end")[0]);
        table.SetMetatable(meta);
        Assert.Equal("other!", table.Get<string>("other"));
        meta.Set("__index", scripts.Run("return function(t, k) error('no ' .. k) end")[0]);
        Assert.Contains("no other", Assert.Throws<ScriptException>(() => table.Get<string>("other")).Message);
    }

    [Fact]
    public void EachHandleOwnsItsReference()
    {
        scripts.Run("function f(...) return ... end");
        var one = scripts.Global<ScriptFunction>("f");
        var two = scripts.Global<ScriptFunction>("f");
        Assert.Equal(one, two);
        Assert.Equal(one.GetHashCode(), two.GetHashCode());
        Assert.NotEqual(one, scripts.Run("return function() end")[0]);
        // Both handles stand for one function and compare equal, but each has its own reference.
        // Disposing one, even twice, must not take the function away from the other.
        one.Dispose();
        one.Dispose();
        Assert.Equal([1.0, null, "x"], two.Call(1, null, "x"));
        Assert.Empty(two.Call());
        Assert.Throws<ObjectDisposedException>(() => one.Call());
        // The array becomes the argument list itself, so forty nulls go in, and all forty must
        // come back although nothing but nil ends the list.
        Assert.Equal(40, two.Call(new object[40]).Length);
    }

    [Fact]
    public void DroppedHandlesAreGivenBackByTheTick()
    {
        // The table has weak keys, so it lists the tables made without keeping them alive. It
        // becomes empty only when no native handle refers to them any more.
        scripts.Run("alive = setmetatable({}, {__mode = 'k'}) function make() local t = {} alive[t] = true return t end");
        Drop();
        GC.Collect();
        GC.WaitForPendingFinalizers();
        // The finalisers have run by now, but the references inside the runtime are given back by
        // Tick. Only then can the script's own collector free the tables.
        scripts.Tick();
        scripts.Tick();
        Assert.Equal([null], scripts.Run("collectgarbage() collectgarbage() return (next(alive))"));

        // The handles are dropped inside a separate function so that no local of the test itself
        // keeps one reachable during the collection.
        void Drop()
        {
            for (int i = 0; i < 10; i++) scripts.Global<ScriptFunction>("make").Call();
        }
    }

    [Fact]
    public void OneFunctionGivesEqualDelegates()
    {
        scripts.Run("function f() calls = (calls or 0) + 1 end");
        Action one = scripts.Global<Action>("f"), all = null;
        all += one;
        all += () => { };
        GC.Collect();
        // Removing works by equality, so a second delegate fetched for the same function must
        // equal the first, also after a collection. Only the empty lambda is left.
        all -= scripts.Global<Action>("f");
        Assert.Single(all.GetInvocationList());
        one();
        Assert.Equal(1, scripts.globals.Get<int>("calls"));

        // A delegate that came from a script function goes back as that function and not as a
        // wrapper around it, so the script's comparison holds.
        scripts.globals.Set("back", one);
        Assert.Equal([true], scripts.Run("return back == f"));
    }

    public interface IGame
    {
        int Open(int level, Action<string> done);
        void Close();
    }

    [Fact]
    public void ATablePlaysAnInterface()
    {
        // The colon form expects the table as its first argument, so the interface call has to
        // pass Game as self; that is how level ends up in the table. The native callback arrives
        // as a function that the script can call.
        scripts.Run("Game = { level = 0 } function Game:Open(level, done) self.level = level done('open') return 7 end");
        var game = scripts.Global<IGame>("Game");
        string heard = null;
        Assert.Equal(7, game.Open(3, text => heard = text));
        Assert.Equal("open", heard);
        Assert.Equal(3, scripts.Global<int>("Game.level"));
        // The missing function is reported when it is called; making the interface from an
        // incomplete table works.
        Assert.Contains("no function 'Close'", Assert.Throws<ScriptException>(game.Close).Message);
    }

    [Fact]
    public void ValuesKeepTheirBits()
    {
        scripts.Run("function same(v) return v end");
        void Same<T>(T value) => Assert.Equal(value, scripts.Global<Func<T, T>>("same")(value));
        Same(uint.MaxValue);
        Same(-1);
        Same(long.MaxValue);
        Same(long.MinValue + 1);
        Same(ulong.MaxValue);
        // A double holds whole numbers exactly only up to 2 to the power of 53, so this value
        // would lose its last bit if it went through a script number.
        Same((1L << 53) + 1);
        Same(0.1);
        Same("héllo \0 世界");
        Same(new byte[] { 0, 255, 128, 10 });
        Same(new byte[0]);
        Same(DayOfWeek.Friday);
        Same((int?)null);
        Same((int?)4);
        Same('x');
        Same(new string('w', 5000));
        scripts.Run("function kinds(...) local all = {...} for i, v in ipairs(all) do all[i] = type(v) end return all end");
        // Small integers and floats arrive as plain numbers, and only a long too big for a double
        // becomes cdata.
        Assert.Equal(["number", "number", "cdata", "string"], scripts.Global<Func<object, object, object, object, string[]>>("kinds")(1L, 2f, long.MaxValue, ""));
    }

    [Fact]
    public void RawStack()
    {
        scripts.SetGlobal("fill", state =>
        {
            // The calling coroutine's stack, not the main one.
            if (!state.IsTable(-1)) { state.PushBoolean(false); return 1; }
            // The script calls fill(7, t), so the table is on top and the number below it. The
            // position of the table is kept as an absolute index, because the pushes that follow
            // shift the negative ones.
            int id = state.Read<int>(-2), table = state.top;
            state.PushText("id");
            state.PushNumber(id);
            state.SetField(table);
            state.PushText("other");
            // The key on top is replaced by the value found in the table just below it, so -1 is
            // the result to test.
            state.GetField(-2);
            bool wasNil = state.IsNil(-1);
            // Setting top drops the value just read, so that the boolean pushed next is the single
            // result.
            state.top = table;
            state.PushBoolean(wasNil);
            return 1;
        });
        Assert.Equal([7.0, true, false], scripts.Run("""
            local t = {}
            local ok = coroutine.wrap(function() return fill(7, t) end)()
            return t.id, ok, fill({}, 3)
            """));
        // An error in __newindex does not reach the caller, and the 1 from __index counts as a
        // value, so the answer is false. In the next line __index itself fails, which reads as nil
        // and gives true.
        Assert.Equal([false], scripts.Run("return fill(7, setmetatable({}, {__newindex = function() error('no') end, __index = function() return 1 end}))"));
        Assert.Equal([true], scripts.Run("return fill(7, setmetatable({}, {__index = function() error('no') end}))"));

        // Work on the raw state needs the gate, since other threads may use the same runtime. The
        // nested Run is possible because a thread may enter a lock that it already holds.
        lock (scripts.gate)
        {
            ScriptState state = scripts.state;
            int top = state.top;
            state.PushErrorHandler();
            state.Push(scripts.Run("return function(...) got = {...} error('late') end")[0]);
            state.Push(uint.MaxValue);
            state.PushBytes("ab\0"u8);
            // The handler was pushed first and so lies at top + 1, below the function and its two
            // arguments. Call is told this position to find it.
            Assert.Contains("late", Assert.Throws<ScriptException>(() => state.Call(2, 0, top + 1)).Message);
            state.top = top;
        }
        // The arguments arrived whole: the largest uint as a number, and the bytes with their
        // closing zero counted, which makes the length 3.
        Assert.Equal([4294967295.0, 3.0], scripts.Run("return got[1], #got[2]"));
    }

    [Fact]
    public void ErrorsCrossBothWaysAndNothingLeaks()
    {
        scripts.SetGlobal("fail", _ => throw new InvalidOperationException("native trouble"));
        scripts.SetGlobal("back", state => { using var f = state.Read<ScriptFunction>(1); f.Run(); return 0; });
        Assert.Equal([false, "chunk:1: native trouble"], scripts.Run("return pcall(function() fail() end)"));
        Assert.Equal([false, "chunk:1: native trouble"], scripts.Run("return coroutine.resume(coroutine.create(function() fail() end))"));
        Assert.Equal([false, "seen chunk:1: native trouble"], scripts.Run("return xpcall(function() fail() end, function(e) return 'seen ' .. e end)"));
        Assert.Equal([false], scripts.Run("return (pcall(back, fail))"));
        // A coroutine cannot yield while a native function stands between it and its resume, so
        // this has to end as an ordinary error.
        Assert.Contains("yield across", (string)scripts.Run("return select(2, coroutine.resume(coroutine.create(function() back(coroutine.yield) end)))")[0]);
        Assert.Contains("stack overflow", Assert.Throws<ScriptException>(() => scripts.Run("function again() back(again) end again()")).Message);

        // The first 1000 rounds bring the memory to its normal level. After 5000 more it may have
        // grown by at most 20 KB, which is under five bytes a round.
        scripts.Run("function try(n) for i = 1, n do pcall(fail) pcall(error, {}) end end try(1000) collectgarbage() collectgarbage()");
        var used = (double)scripts.Run("return collectgarbage('count')")[0];
        scripts.Run("try(5000) collectgarbage() collectgarbage()");
        Assert.InRange((double)scripts.Run("return collectgarbage('count')")[0], 0, used + 20);
    }

    /// <summary>Where the stack ends, neither native code nor what collects its objects finds room.</summary>
    [Theory]
    [InlineData("make()")]
    [InlineData("local t = {} for i = 1, n % 5 do t[i] = {n} end if n % 3 == 0 then t.x = tostring(n) end")]
    [InlineData("spread(none)")]
    public void AnEndlessRecursionIsAnErrorWhateverItDoes(string work)
    {
        scripts.SetGlobal("make", state => { state.Push(new object()); return 1; });
        scripts.SetGlobal("spread", state => { using var f = state.Read<ScriptFunction>(1); f.Run(new object[300]); return 0; });
        // The "+ 1" keeps the call from being a tail call, which would reuse its frame and recurse
        // for ever without filling the stack.
        scripts.Run("function none() end function again(n, ...) " + work + " return again(n + 1, ...) + 1 end");
        // Between none and eight extra arguments change the size of each frame, so the stack runs
        // out at different points of the work. The objects made beforehand leave garbage to be
        // collected during the recursion.
        Assert.Equal([true], scripts.Run("""
            for i = 1, 30 do
              for k = 1, 5000 do make() end
              local ok, e = pcall(again, 1, unpack({1, 2, 3, 4, 5, 6, 7, 8}, 1, i % 9))
              if not e:find 'stack overflow' then return e end
            end
            return true
            """));
    }

    /// <summary>Some systems give a thread no more than this.</summary>
    [Fact]
    public void LoadingThatLoadsWithoutEndFindsItsEndOnASmallStack()
    {
        object[] results = null;
        // The reader function loads itself, so each load nests another one, on a stack of 1.5 MB.
        // While the calls unwind, said takes up the error message and passes it outwards.
        var thread = new Thread(() => results = scripts.Run("local said function read() said = select(2, load(read)) or said end load(read) return said"), 3 << 19);
        thread.Start();
        thread.Join();
        Assert.Contains("stack overflow", (string)results[0]);
    }

    [Theory]
    [InlineData("getmetatable(newproxy(true)).__gc = fail")]
    [InlineData("require 'ffi'.gc(require 'ffi'.new 'int[2]', fail)")]
    public void AFinaliserThatFailsHarmsNobodyElse(string make)
    {
        scripts.SetGlobal("text", state => { state.PushText("text"); return 1; });
        // The native call between the objects makes strings, so a collection, and with it a
        // failing finaliser, can start there. The test passes if no 'late' error comes out of Run.
        scripts.Run("function fail() error('late') end for i = 1, 20000 do " + make + " text() end collectgarbage()");
    }

    [Fact]
    public async Task OneThreadAtATime()
    {
        // The function reads n, idles for 50 rounds and then writes, so two threads inside it at
        // once would lose counts. Three times 2000 calls must give exactly 6000.
        scripts.Run("n = 0 function add() local old = n for i = 1, 50 do end n = old + 1 end");
        var add = scripts.Global<Action>("add");
        await Task.WhenAll(Task.Run(Many), Task.Run(Many), Task.Run(Many));
        Assert.Equal(6000, scripts.globals.Get<int>("n"));

        void Many()
        {
            for (int i = 0; i < 2000; i++) add();
        }
    }

    [Fact]
    public void RuntimesAreApart()
    {
        var other = new ScriptRuntime();
        other.Run("x = 1");
        Assert.Null(scripts.globals.Get<object>("x"));
        // A table belongs to the runtime that made it, and storing it in another one is refused.
        Assert.Contains("another script runtime", Assert.Throws<ScriptException>(() => scripts.globals.Set("y", other.globals)).Message);
        other.SetGlobal("close", _ => { other.Dispose(); return 0; });
        other.Run("function late() end");
        (Action told, Func<int> asked) = (other.Global<Action>("late"), other.Global<Func<int>>("late"));
        // The script disposes its own runtime while it is still running. Run has to come back
        // normally, and the runtime counts as disposed afterwards.
        other.Run("close()");
        Assert.True(other.disposed);
        Assert.Throws<ObjectDisposedException>(() => other.Run("return 1"));
        Assert.Throws<ObjectDisposedException>(() => asked());
        // After disposal a delegate without a result does nothing, while the one that owes a
        // result throws. Disposing again and a late Tick are accepted as well.
        told();
        other.Dispose();
        other.Tick();
    }
}
