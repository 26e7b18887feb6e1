namespace RunAndShootEnter;

/// <summary>A row with a number of its own.</summary>
public interface IRow<out T>
{
    int key { get; }

    /// <summary>From texts in the order of its columns.</summary>
    static abstract T Parse(List<string> cells);
}
