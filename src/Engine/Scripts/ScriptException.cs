namespace Engine;

/// <summary>A script failed. The message holds the script's own traceback.</summary>
public sealed class ScriptException : Exception
{
    /// <summary>The script's error text alone.</summary>
    public string error { get; }

    /// <summary>Which value on the stack was wrong, from 1; 0 when it was none.</summary>
    internal int argument { get; init; }

    public ScriptException(string message) : base(message)
    {
        int stack = message.IndexOf("\nstack traceback:", StringComparison.Ordinal);
        error = stack < 0 ? message : message[..stack];
    }
}
