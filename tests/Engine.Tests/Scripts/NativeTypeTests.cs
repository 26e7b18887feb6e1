/*
 * Checks how scripts see native types: constructors, overloads, items, structs, events, error
 * texts and the lifetime of objects. The constructor registers the extension methods and sets the
 * globals T, Shop and shop, on which nearly all script texts here rely. Tests then run a text and
 * compare its results, or read the same Shop back through Global and look at it from the native
 * side. The last tests measure memory and so run their work once beforehand.
 */
namespace Engine.Tests.Scripts;

/// <summary>Native types, objects and values in scripts.</summary>
public sealed class NativeTypeTests : IDisposable
{
    /// <summary>
    /// xUnit builds the class anew for each case, so every case has its own runtime and its own
    /// shop, and changes made by one script do not reach another.
    /// </summary>
    readonly ScriptRuntime scripts = new();

    public NativeTypeTests()
    {
        ScriptTypes.AddExtensions(typeof(ShopExtension));
        scripts.Run("T = Native.Engine.Tests.Scripts Shop = T.Shop shop = Shop()");
    }

    public void Dispose() => scripts.Dispose();

    /// <summary>
    /// The text is run inside parentheses, which in Lua cut a call down to its first result.
    /// Further results of Split are therefore fetched with select. Script numbers come back as
    /// doubles, so whole results are written as 3.0 and not 3.
    /// </summary>
    [Theory]
    // Types, statics, constructors.
    [InlineData("Shop.Add(1, 2.5)", 3.5)]
    [InlineData("Shop.Limit + Shop.Kind.Closed", 8.0)]
    [InlineData("Shop('my').name .. Shop.Main.name", "mymain")]
    [InlineData("Shop.Shelf(4).size", 4.0)]
    [InlineData("Shop.Main == Shop.Main", true)]
    [InlineData("shop:Self() == shop and ({[shop] = 1})[shop:Self()] == 1", true)]
    [InlineData("shop:TypeOf(Shop) == Shop and shop:GetType() == Shop and Shop.FullName", "Engine.Tests.Scripts.Shop")]
    [InlineData("T.CornerShop():Self()", "corner")]
    [InlineData("T.CornerShop():Scale(2, 1.5)", 3.0)]
    // Arguments.
    [InlineData("shop:Optional(1)", 12.0)]
    [InlineData("shop:Optional(1, nil, 'four')", 15.0)]
    [InlineData("shop:Rest('a')", "a")]
    [InlineData("shop:Rest('a', 1, 2)", "a1,2")]
    [InlineData("shop:Join({'a', 'b'}, {1, 2, 3}, {a = {'x', 'y'}})", "ab3y")]
    [InlineData("select('#', shop:Split('text', 4))", 3.0)]
    [InlineData("select(2, shop:Split('text', 4))", 5.0)]
    [InlineData("select(3, shop:Split('text', 4))", "ext")]
    [InlineData("shop:Flip(Shop.Kind.Open)", 5.0)]
    [InlineData("shop:IsTable({}) and not shop:IsTable(shop) and not shop:IsTable(1)", true)]
    // Overloads.
    [InlineData("shop:Pick()", "none")]
    [InlineData("shop:Pick(1)", "int")]
    [InlineData("shop:Pick(1.5)", "double")]
    [InlineData("shop:Pick(true)", "bool")]
    [InlineData("shop:Pick(nil)", "bool")]
    [InlineData("shop:Pick('x')", "text")]
    [InlineData("shop:Pick(shop)", "shop")]
    [InlineData("shop:Pick(1, 2)", "two")]
    [InlineData("shop:Pick(Native.System.Action(print))", "action")]
    [InlineData("shop:Pick(Native.generic(Native.System.Action, Native.System.Int32)(print))", "int action")]
    [InlineData("shop:SetActive(0) .. shop:SetActive(false) .. shop:SetActive() .. shop:SetActive(nil) .. shop:SetActive(true)", "onoffoffoffon")]
    [InlineData("shop:Send(1) .. shop:Send(shop)", "Int32Object")]
    // Items.
    [InlineData("shop.goods[1] .. #shop.goods .. shop.goods.Count", "milk22")]
    [InlineData("shop.numbers[2] + #shop.numbers + shop.numbers.Length", 13.0)]
    [InlineData("shop.prices.bread == 4 and shop.prices.none == nil", true)]
    // Structs.
    [InlineData("(shop.place + Native.Engine.Vector3(1, 1, 1)).z", 4.0)]
    [InlineData("shop.place == Native.Engine.Vector3(1, 2, 3)", true)]
    [InlineData("(shop.place * 2).x", 2.0)]
    [InlineData("tostring(shop)", "Engine.Tests.Scripts.Shop")]
    public void Expressions(string text, object result) => Assert.Equal([result], scripts.Run("return (" + text + ")"));

    [Fact]
    public void MembersCanBeSet()
    {
        // A struct is handed to the script as a copy. Setting place.x to 9 leaves shop.place.x at
        // 1, which "before" records; only the assignment carries the 9 over, and the later 10
        // stays in the copy. A table becomes a list where the member wants one, while "anything"
        // keeps the very same table, so the inserted item also shows in data.
        scripts.Run("""
            shop.name = 'set' shop.goods[0] = 'cake' shop.prices.milk = 2 shop.numbers[0] = 50 Shop.made = 100
            local place = shop.place
            place.x = 9
            before = shop.place.x
            shop.place = place
            place.x = 10
            shop.goods = {'only'}
            data = {} shop.anything = data
            table.insert(shop.anything, 'in')
            """);
        var shop = scripts.Global<Shop>("shop");
        Assert.Equal(("set", 2, 50, 100), (shop.name, shop.prices["milk"], shop.numbers[0], Shop.made));
        Assert.Equal((1.0, 9f), (scripts.Global<double>("before"), shop.place.x));
        Assert.Equal(["only"], shop.goods);
        Assert.Equal([true, 1.0], scripts.Run("return shop.anything == data, #data"));
    }

    [Fact]
    public void EventsTakeAndLoseAFunction()
    {
        // Removing works only if the function, passed a second time, is recognised as the one
        // added. The second Change then finds no listener and the count stays at 1.
        scripts.Run("count = 0 function heard() count = count + 1 end shop:add_changed(heard) shop:Change() shop:remove_changed(heard) shop:Change()");
        Assert.Equal(1, scripts.Global<int>("count"));
        // An error in a listener travels through the native Change call back into the script,
        // where pcall catches it.
        scripts.Run("shop:add_changed(function() error('in the event') end)");
        Assert.Contains("in the event", (string)scripts.Run("return select(2, pcall(shop.Change, shop))")[0]);
    }

    [Theory]
    [InlineData("shop:Fail()", "line:1: shop trouble")]
    [InlineData("shop:Scale('x', 1)", "line:1: Engine.Tests.Scripts.Shop.Scale(a number, a number): argument 1: wanted a number, got a text")]
    [InlineData("shop.Scale(1, 2)", "call it with ':'")]
    [InlineData("shop:Nothing()", "Engine.Tests.Scripts.Shop has no member 'Nothing'")]
    [InlineData("return Shop.nothing", "Engine.Tests.Scripts.Shop has no static member 'nothing'")]
    [InlineData("shop.nothing = 1", "line:1: Engine.Tests.Scripts.Shop has no member 'nothing'")]
    [InlineData("shop.prices = 1", "Shop.prices cannot be set")]
    [InlineData("shop.name = {}", "Engine.Tests.Scripts.Shop.name: wanted a text, got a table")]
    [InlineData("shop:Pick({}, {})", "No form of Engine.Tests.Scripts.Shop.Pick takes (a table, a table); there are: ")]
    [InlineData("return T.Shopp", "line:1: There is no type or namespace 'Engine.Tests.Scripts.Shopp'")]
    [InlineData("return shop.numbers[7]", "line:1: Index was outside the bounds")]
    [InlineData("shop:Join({'a', {}}, {}, {})", "item 2 of the table: wanted a text, got a table")]
    [InlineData("shop:TypeOf(shop)", "wanted System.Type, got Engine.Tests.Scripts.Shop")]
    [InlineData("shop:Scale(newproxy(true), io.stdout)", "wanted a number, got an object")]
    public void MisuseIsAScriptErrorThatNamesTheMember(string text, string message)
    {
        // The same misuse is tried directly, inside a coroutine and through pcall. The last form
        // raises the caught message again with level 0, which adds no position, so the text must
        // already be complete. The chunk name "line" is what puts "line:1:" into the messages.
        foreach (string form in new[] { text, "coroutine.wrap(function() " + text + " end)()", "local ok, e = pcall(function() " + text + " end) error(e, 0)" })
            Assert.Contains(message, Assert.Throws<ScriptException>(() => scripts.Run(form, "line")).Message);
    }

    [Fact]
    public void ObjectsAreReleasedWithTheirScriptValues()
    {
        // Collecting before counting removes leftovers that would distort the starting number. The
        // second pass frees what the finalisers of the first have released.
        scripts.Run("collectgarbage() collectgarbage()");
        int before = scripts.objectCount;
        scripts.Run("for i = 1, 1000 do local s = Shop() s.name = 'x' end collectgarbage() collectgarbage()");
        // A thousand shops were made and dropped, and at most five more objects than before may
        // remain. The global shop is still referenced, so it must survive with its own name.
        Assert.InRange(scripts.objectCount, 0, before + 5);
        Assert.Equal(["new"], scripts.Run("return shop.name"));
    }

    [Fact]
    public void ADestroyedObjectIsNotNil()
    {
        using var host = new HeadlessHost();
        scripts.globals.Set("o", new GameObject("Box"));
        // The name has to be read before the object is destroyed. Native code sees a destroyed
        // object as equal to null, but the script still holds a value, so its comparison with nil
        // stays false.
        Assert.Equal(["Box", true], scripts.Run("local name = o.name Native.Engine.Objects.DestroyNow(o) return name, o ~= nil"));
    }

    [Fact]
    public void ItemsOfAMapLeaveNothingBehind()
    {
        scripts.Run("function many() for i = 1, 2000 do shop.prices.milk = i end end");
        var many = scripts.Global<Action>("many");
        // The first round pays for whatever is set up once, so that the second shows only what
        // each write leaves behind.
        many();
        long before = GC.GetTotalMemory(true);
        many();
        // Over 2000 writes the limit comes to 250 bytes each. The figure covers the whole process,
        // hence the generous margin, and it may also fall, hence the open lower end.
        Assert.InRange(GC.GetTotalMemory(true) - before, long.MinValue, 500_000);
    }

    [Fact]
    public void PlainCallsAllocateNothing()
    {
        scripts.Run("function many(n) local s, add = shop, Shop.Add for i = 1, n do s:Scale(i, 2) add(i, i) s:Self() s:Flip(1) local x = s.numbers end end");
        var many = scripts.Global<Action<int>>("many");
        // The warm-up takes the one-time cost of binding the members and compiling the calls;
        // without it the count below could not be zero.
        many(5000);
        long before = GC.GetAllocatedBytesForCurrentThread();
        many(5000);
        // This counter covers the current thread alone, so tests running beside this one cannot
        // disturb an exact comparison with zero.
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}
