/*
 * Carries two numbers as public fields, which the inherited ToString writes out as JSON.
 */
namespace RiveraDazo.TinyFish.EventArgs;

/// <summary>Nobody sends it.</summary>
public class ApplicationBackgroundEventArgs : BaseEventArgs
{
    public float DeltaTime, FixedTime;
}
