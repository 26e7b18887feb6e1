namespace Engine;

/// <summary>One call that a template binds to an event: a method of a component or object, with at most one argument.</summary>
[Serializable]
public sealed class BoundCall
{
    /// <summary>What the method gets.</summary>
    public enum Argument { None, Int, Float, Text, Bool, Reference, Event }

    /// <summary>A component, or a <see cref="GameObject"/> for its own methods such as <c>SetActive</c>.</summary>
    public EngineObject target;
    public string method;
    public Argument kind;
    public int number;
    public float real;
    public string text;
    public EngineObject reference;

    internal void Run(object eventValue)
    {
        if (target == null) return;
        object argument = kind switch
        {
            Argument.Int => number,
            Argument.Float => real,
            Argument.Text => text,
            Argument.Bool => number != 0,
            Argument.Reference => reference,
            Argument.Event => eventValue,
            _ => null,
        };
        BoundMethods.Call(target, method, kind != Argument.None, argument);
    }
}
