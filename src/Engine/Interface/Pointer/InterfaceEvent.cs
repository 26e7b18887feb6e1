namespace Engine;

/// <summary>An event of the interface that has no pointer: selection, submit.</summary>
public class InterfaceEvent
{
    /// <summary>Handled: nobody further up needs to look at it.</summary>
    public bool used { get; set; }
}
