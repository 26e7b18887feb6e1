/*
 * Ties drawing to the engine's life: Start prepares settings, shaders and asset readers and hooks
 * Drawing.Frame to the draw phase, and Stop empties static state that would outlive the game.
 */
namespace Engine;

/// <summary>Cameras and everything they show.</summary>
sealed class DrawingModule : EngineModule
{
    public override void Start(Host host)
    {
        Surroundings.Start();
        SceneSettings.Offer(typeof(Surroundings));
        // Without a device this counts as not software.
        Quality.Start(Drawing.device?.isSoftware == true);
        Shader.Start();
        PointerRays.ways = Camera.PointerWays;
        AssetReader.Add(new ShaderReader());
        AssetReader.Add(new NumberPictureReader());
        Loop.On(FramePhase.Draw, Drawing.Frame);
    }

    public override void Stop()
    {
        Drawing.Reset();
        Camera.Reset();
        RenderTarget.Reset();
        Light.working.Clear();
        Sky.Reset();
        Sketch.Reset();
    }
}
