/*
 * Checks the bridge that calls classes of a phone by name, using Shop, a C# class registered under
 * such a name, in place of a real one. The tests reach it through PhoneClass for static members
 * and PhoneObject for instances, and Shop answers callbacks through Phone.Answer. Bought records
 * those answers and the thread they came on. A JSON file can replace Shop's answers, and
 * Phone.calls keeps a record to inspect.
 */
using System.IO;
using System.Threading;
using Engine.Testing;

namespace Engine.Tests;

public class PhoneTests : EngineTest
{
    /// <summary>
    /// Lookups use this name with its exact case; "com.sample.shop" is not found.
    /// </summary>
    [PhoneClass("com.sample.Shop")]
    class Shop
    {
        /// <summary>
        /// Being static, it keeps a value set by one test for the rest of the run.
        /// </summary>
        public static string currency = "gold";
        public int price = 3;
        readonly string name;

        public Shop(string name) => this.name = name;

        public static Shop open(string name) => new(name);
        /// <summary>
        /// Each overload returns a name for itself, so a test can see which one was chosen.
        /// </summary>
        public static string kind(int value) => "int";
        public static string kind(long value) => "long";
        public static string kind(double value) => "double";
        public static string kind(string value) => "text";
        public static string kind(string value, int more) => "text and int";
        public static string[] goods() => ["a", "b"];
        public string getName() => name;
        public bool isSame(Shop other) => other == this;
        /// <summary>
        /// The values must fit the parameters of onBought in order. Without onMain the answer
        /// arrives on another thread, one second later.
        /// </summary>
        public void buy(string what, PhoneCallback callback) => Phone.Answer(callback, "onBought", [what, price], seconds: 1);
        public static void ask(PhoneCallback callback) => Phone.Answer(callback, "onBought", ["consent", 0], onMain: true);
        public static string fail() => throw new InvalidOperationException("closed");
    }

    class Bought() : PhoneCallback("com.sample.BuyCallback")
    {
        public readonly List<string> heard = new();
        /// <summary>
        /// Written on the phone's thread and polled by the test, hence volatile; 0 means that
        /// nothing has been heard yet.
        /// </summary>
        public volatile int thread;
        public void onBought(string what, int price) => Hear(what + " " + price);
        public void onFailed(string why) => Hear("failed " + why);
        public void onShop(PhoneObject shop) => Hear(shop.Call<string>("getName"));
        /// <summary>
        /// The order matters: the text goes in first and the volatile write comes after it, so
        /// whoever sees a thread number also finds the text in the list.
        /// </summary>
        void Hear(string text) { heard.Add(text); thread = Environment.CurrentManagedThreadId; }
    }

    /// <summary>
    /// Runs before each test, as xUnit makes a new instance for each.
    /// </summary>
    public PhoneTests() => Phone.Register(typeof(Shop));

    [Fact]
    public void Methods_and_fields_answer_by_name()
    {
        using var shop = new PhoneClass("com.sample.Shop");
        shop.SetStatic("currency", "gems");
        Assert.Equal("gems", shop.GetStatic<string>("currency"));
        // The array that goods returns is converted to the list asked for.
        Assert.Equal(["a", "b"], shop.CallStatic<List<string>>("goods"));

        PhoneObject one = shop.CallStatic<PhoneObject>("open", "corner");
        Assert.Equal("corner", one.Call<string>("getName"));
        Assert.True(one.Call<bool>("isSame", one));
        // isSame compares references: a wrapped object passed back must arrive as the very same
        // Shop, while a new one is different.
        Assert.False(one.Call<bool>("isSame", new PhoneObject("com.sample.Shop", "other")));
        one.Set("price", 5);
        Assert.Equal(5L, one.Get<long>("price"));
        one.Dispose();
        // Disposing twice must do no harm.
        one.Dispose();
        // The exception of the called method comes through with its own type, not as a
        // PhoneException.
        Assert.Equal("closed", Assert.Throws<InvalidOperationException>(() => shop.CallStatic("fail")).Message);
    }

    /// <summary>
    /// Without an exact match the value widens: a byte goes to int, a float to double. A single
    /// null fits only the string version.
    /// </summary>
    public static readonly TheoryData<object[], string> Overloads = new()
    {
        { [1], "int" }, { [1L], "long" }, { [(byte)1], "int" }, { [1f], "double" }, { ["x"], "text" }, { [null], "text" }, { ["x", 1], "text and int" },
    };

    [Theory]
    [MemberData(nameof(Overloads))]
    public void Overloads_go_by_count_and_type(object[] arguments, string chosen) =>
        Assert.Equal(chosen, new PhoneClass("com.sample.Shop").CallStatic<string>("kind", arguments));

    [Fact]
    public void What_the_phone_does_not_have_throws_with_its_name()
    {
        var shop = new PhoneClass("com.sample.Shop");
        // The message has to contain the given text, so that a failed call can be traced to its
        // member.
        void Throws(string name, Action call) => Assert.Contains(name, Assert.Throws<PhoneException>(call).Message);
        Throws("com.sample.shop", () => new PhoneClass("com.sample.shop"));
        Throws("com.sample.Shop.Goods", () => shop.CallStatic("Goods"));
        // An instance method or field is not to be found through the static calls.
        Throws("com.sample.Shop.getName", () => shop.CallStatic("getName"));
        Throws("com.sample.Shop.price", () => shop.GetStatic<int>("price"));
        Throws("does not take (Boolean); it takes (Int32)", () => shop.CallStatic("kind", true));
        // The method is found and runs; its text result cannot become an int.
        Throws("which is no Int32", () => shop.CallStatic<int>("kind", 1));
    }

    [Fact]
    public void Callbacks_come_later_on_the_phones_thread_or_on_the_main_one()
    {
        var callback = new Bought();
        var shop = new PhoneObject("com.sample.Shop", "corner");
        shop.Call("buy", "hat", callback);
        host.StepSeconds(0.9);
        Assert.Empty(callback.heard);
        host.StepSeconds(0.2);
        // The answer comes on another thread, so the test waits for it in real time, at most 5
        // seconds.
        Assert.True(SpinWait.SpinUntil(() => callback.thread != 0, 5000));
        Assert.Equal("hat 3", callback.heard[0]);
        Assert.NotEqual(Environment.CurrentManagedThreadId, callback.thread);

        shop.CallStatic("ask", callback);
        // Even an answer for the main thread does not come within the call itself, but with the
        // next step.
        Assert.Single(callback.heard);
        host.Step();
        Assert.Equal("consent 0", callback.heard[1]);
        Assert.Equal(Environment.CurrentManagedThreadId, callback.thread);
        callback.Invoke("onShop", shop);
        Assert.Equal("corner", callback.heard[2]);
    }

    [Fact]
    public void A_file_changes_answers_and_calls_are_recorded()
    {
        string path = Folders.persistent + "/phone.json";
        File.WriteAllText(path, """
            {
              "com.sample.Shop.kind": { "returns": "strange" },
              "com.sample.Shop.goods": { "throws": "sold out" },
              "com.sample.Shop.buy": { "answer": "onFailed", "with": ["no money"], "delay": 2 }
            }
            """);
        // From here on the entries, keyed by class and method, answer in place of Shop's own code.
        Phone.UseAnswers(path);
        var callback = new Bought();
        var shop = new PhoneObject("com.sample.Shop", "corner");
        Assert.Equal("strange", shop.CallStatic<string>("kind", 1));
        Assert.Equal("sold out", Assert.Throws<PhoneException>(() => shop.CallStatic("goods")).Message);
        shop.Call("buy", "hat", callback);
        // The delay of 2 seconds replaces the one second in buy, so after 1.5 nothing may have
        // come.
        host.StepSeconds(1.5);
        Assert.Empty(callback.heard);
        host.StepSeconds(1);
        Assert.True(SpinWait.SpinUntil(() => callback.thread != 0, 5000));
        Assert.Equal(["failed no money"], callback.heard);

        PhoneCall buy = Array.Find(Phone.calls, c => c.name == "com.sample.Shop.buy");
        // The callback itself is recorded among the arguments.
        Assert.Equal(["hat", callback], buy.arguments);
        Assert.True(buy.onMainThread);
        // The test made its calls on the main thread, so this last entry is the answer that ran on
        // the phone's thread.
        Assert.False(Phone.calls[^1].onMainThread);
    }
}
