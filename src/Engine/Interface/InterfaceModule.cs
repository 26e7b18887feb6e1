namespace Engine;

/// <summary>Canvases, layout, texts and pointer events on them.</summary>
sealed class InterfaceModule : EngineModule
{
    public override void Start(Host host)
    {
        Loop.On(FramePhase.Input, Canvas.PlaceAll);
        Loop.On(FramePhase.Tweens, Graphic.StepFades);
        Loop.On(FramePhase.Layout, CanvasUpdate.Now);
        Screen.resized += Canvas.PlaceAll;
    }

    public override void Stop()
    {
        CanvasUpdate.Reset();
        Layout.Reset();
        Graphic.Reset();
        StencilMaterials.Reset();
        Canvas.Reset();
    }
}
