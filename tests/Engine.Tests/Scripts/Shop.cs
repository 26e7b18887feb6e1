/*
 * Gives scripts a class with many shapes of member to call: fields, properties, an event,
 * overloads, optional, ref, out and params arguments, and a generic method. Methods mostly answer
 * with a value that shows how the arguments arrived or which overload ran. CornerShop and
 * ShopExtension add a hidden method and static methods that take a Shop first.
 */
namespace Engine.Tests.Scripts;

/// <summary>What the scripts of these tests call.</summary>
public class Shop
{
    public enum Kind { Open = 1, Closed = 5 }

    public class Shelf(int size)
    {
        public int size = size;
    }

    /// <summary>
    /// Rises once per constructed shop, since the named constructor chains to the plain one. Main
    /// counts too.
    /// </summary>
    public static int made;
    public static readonly Shop Main = new("main");
    public const int Limit = 3;

    public string name = "new";
    public Kind kind = Kind.Open;
    public Vector3 place = new(1, 2, 3);
    public List<string> goods { get; set; } = new() { "bread", "milk" };
    public Dictionary<string, int> prices { get; } = new() { ["bread"] = 4 };
    public int[] numbers = [5, 6, 7];
    public object anything;
    public event Action changed;

    public Shop() => made++;
    public Shop(string name) : this() => this.name = name;

    public static double Add(double a, double b) => a + b;
    public double Scale(int a, float b) => a * b;
    /// <summary>
    /// Optional(1) gives 1 + 10 + 1 = 12, the last 1 being the length of "x".
    /// </summary>
    public int Optional(int a, int b = 10, string c = "x") => a + b + c.Length;
    public string Rest(string first, params int[] rest) => first + string.Join(",", rest);
    /// <summary>
    /// Split("abc", 4) returns true with number 5 and rest "bc"; an empty text throws at the slice.
    /// </summary>
    public bool Split(string text, ref int number, out string rest) { rest = text[1..]; number++; return true; }
    /// <summary>
    /// The map needs a key "a" with at least two entries, as the second one is appended.
    /// </summary>
    public string Join(string[] names, List<int> numbers, Dictionary<string, string[]> map) => string.Join("", names) + numbers.Count + map["a"][1];
    public Shop Self() => this;
    public object Keep(object value) => anything = value;
    public bool IsTable(object value) => value is ScriptTable;
    public Type TypeOf(Type type) => type;
    public Kind Flip(Kind from) => from == Kind.Open ? Kind.Closed : Kind.Open;
    public void Fail() => throw new InvalidOperationException("shop trouble");
    public void Change() => changed?.Invoke();

    public string Pick() => "none";
    public string Pick(int value) => "int";
    public string Pick(bool value) => "bool";
    public string Pick(double value) => "double";
    public string Pick(string value) => "text";
    public string Pick(Shop value) => "shop";
    public string Pick(Action value) => "action";
    public string Pick(Action<int> value) => "int action";
    public string Pick(int a, int b) => "two";

    /// <summary>
    /// Names the type argument and not the runtime type: a string sent through the object form
    /// gives "Object".
    /// </summary>
    [ScriptForms(typeof(int), typeof(object))] public string Send<T>(T value) => typeof(T).Name;
}

public class CornerShop : Shop
{
    /// <summary>
    /// Hides without overriding, so a call through a Shop reference still returns the shop itself.
    /// </summary>
    public new string Self() => "corner";
}

public static class ShopExtension
{
    public static string SetActive(Shop shop, bool active) => active ? "on" : "off";
    public static string SetActive(Shop shop, int number) => "on";
    public static string SetActive(Shop shop) => "off";
    /// <summary>
    /// Shares its name with the argumentless Pick of Shop, so the answer tells which was taken.
    /// </summary>
    public static string Pick(Shop shop) => "extension";
}
