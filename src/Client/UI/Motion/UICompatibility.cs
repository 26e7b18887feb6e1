using System;

/// <summary>Lets interface events switch touch gestures to a mode that gets along with the interface.</summary>
[ScriptSlots]
public class UICompatibility : Component
{
    /// <summary>Set by whoever recognises touch gestures.</summary>
    public static Action<bool> switched;

    public void SetCompatibility(bool value) => switched?.Invoke(value);
}
