/*
 * Gives the script slots a sample of each shape of method to work on: static, virtual, generic,
 * overloaded, by reference, iterator, closure and throwing, in a class, a generic class and a
 * struct. The bodies return values that are easy to recognise, such as "own" or "base", so a
 * caller can tell which code ran.
 */
using System.Runtime.CompilerServices;

namespace Engine.Tests.Scripts;

public class PatchedBase
{
    public virtual string Describe(int count) => "base " + count;
}

/// <summary>Plain methods of every kind. The mark is all that its author wrote for the slots.</summary>
[ScriptSlots]
public class Patched : PatchedBase
{
    public static bool started;
    /// <summary>
    /// Static initialisers run before the body of the static constructor, so Begin has returned
    /// before started becomes true.
    /// </summary>
    static readonly List<string> log = Begin();
    public int value = 3;

    static Patched() => started = true;
    static List<string> Begin() => new();

    public Patched() { }
    public Patched(int value)
    {
        // A negative argument leaves by an early return and keeps the initial 3, while Patched(4)
        // ends with 7.
        if (value < 0) return;
        this.value += value;
    }

    public int auto { get; set; } = 5;
    public int written { get => value; set => this.value = value; }

    public int Sum(int a, int b) => a + b;
    public string Sum(string a, string b) => a + b;
    public static string Static(Vector3 place) => "own " + place.x;
    public DayOfWeek Day() => DayOfWeek.Friday;
    public void Nothing() => value++;
    /// <summary>
    /// The out text has to be set on every path, and number is only read although it is passed by
    /// reference.
    /// </summary>
    public bool Exchange(ref int number, out string text, in double still) { text = "own"; return number > still; }
    public int CallHidden() => Hidden(1);
    int Hidden(int a) => a;
    public int Guarded(int a)
    {
        // The finally block stores a on both paths: Guarded(2) returns 5 and leaves value at 2,
        // Guarded(0) returns -1 and leaves it at 0.
        try { return 10 / a; }
        catch (DivideByZeroException) { return -1; }
        finally { value = a; }
    }
    public IEnumerable<int> Steps(int count) { for (int i = 0; i < count; i++) yield return i; }
    /// <summary>
    /// The closure holds the object and not its number, so it adds whatever value is at the time of
    /// the call.
    /// </summary>
    public Func<int> Closure(int a) => () => a + value;
    public override string Describe(int count) => "own " + count;
    public string Generic<T>(T a) => "generic";
    [ScriptSlots] public T Get<T>(string name) where T : class => null;
    public object Get(Type type, string name) => null;
    public void Fail()
    {
        // The field is changed before the throw, so a caller can see that the body really ran.
        value = 0;
        throw new InvalidOperationException("Patched.cs:line " + Line());
    }

    static int Line([CallerLineNumber] int line = 0) => line;
}

[ScriptSlots]
public class PatchedOf<T> where T : new()
{
    public T Make() => new();
    public static string Name() => typeof(T).Name;
    /// <summary>
    /// Repeat hands out one single instance, so with a class as T all items are the same object.
    /// </summary>
    public T[] Many(int count) => Enumerable.Repeat(new T(), count).ToArray();
}

[ScriptSlots]
public struct PatchedValue
{
    public int x;
    /// <summary>
    /// The result is x times a: with x = 3, Twice(5) gives 15.
    /// </summary>
    public int Twice(int a) => x * a;
}
