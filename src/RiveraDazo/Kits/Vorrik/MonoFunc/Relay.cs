namespace RiveraDazo.Kits.Vorrik.MonoFunc;

/// <summary>Hands an event of its object to callbacks set by code elsewhere.</summary>
public abstract class Relay<T> : Component
{
    /// <summary>First those that take the argument; the others read it where it is kept for them.</summary>
    protected static void Pass(T argument, Action<T> typed, Action plain, ref T kept)
    {
        typed?.Invoke(argument);
        if (plain is null) return;
        kept = argument;
        plain();
    }
}
