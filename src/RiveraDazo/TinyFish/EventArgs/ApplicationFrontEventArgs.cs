/*
 * Two public fields make up its data, and the base class includes fields in the JSON.
 */
namespace RiveraDazo.TinyFish.EventArgs;

/// <summary>Nobody sends it.</summary>
public class ApplicationFrontEventArgs : BaseEventArgs
{
    public float DeltaTime, FixedTime;
}
