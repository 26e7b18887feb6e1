using System.Globalization;

namespace Engine;

/// <summary>A value that a node reads or writes: a variable of its tree, written as its name, or a value of its own, written as it is.</summary>
/// <typeparam name="T">An object, a whole number or a real one.</typeparam>
[Serializable]
public sealed class TreeVariable<T> : ITreeVariable, IExposedReference
{
    public string name = "";
    public T own;

    BehaviourTree tree;

    /// <summary>The file says what it is.</summary>
    public bool isSet => name.Length > 0 || !EqualityComparer<T>.Default.Equals(own, default);

    public T value
    {
        get => name.Length > 0 ? tree.GetVariable<T>(name) : own;
        set
        {
            if (name.Length > 0) tree.SetVariable(name, value);
            else own = value;
        }
    }

    void ITreeVariable.Join(BehaviourTree tree)
    {
        this.tree = tree;
        // A misspelt name is told when the tree is switched on, not in the middle of a game.
        if (name.Length > 0) tree.GetVariable<T>(name);
    }

    object IExposedReference.Named(string text)
    {
        bool isNumber = double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out double number) && typeof(T).IsPrimitive;
        return isNumber ? new TreeVariable<T> { own = (T)Convert.ChangeType(number, typeof(T), CultureInfo.InvariantCulture) } : new TreeVariable<T> { name = text };
    }
}
