/*
 * Ties an FPSUtility to the life of a component. Start and Update pass the engine's calls on to
 * it, and the other members only hand out what it has measured or have it cleaned.
 */
namespace Utility;

/// <summary>Measures the frame rate while its object lives.</summary>
[ScriptSlots]
public class FPSCounter : Component
{
    [NotStored] public FPSUtility fpsUtility = new();

    public uint currentFps => fpsUtility.currentFps;

    public override void Start() => fpsUtility.Start();
    public override void Update() => fpsUtility.Update();

    public void Clean() => fpsUtility.Clean();
    public uint GetMinFps() => fpsUtility.GetMinFps();
    public uint GetMaxFps() => fpsUtility.GetMaxFps();
    public uint GetFpsCount() => fpsUtility.GetFpsCount();
    public uint GetTotalFps() => fpsUtility.GetTotalFps();
}
