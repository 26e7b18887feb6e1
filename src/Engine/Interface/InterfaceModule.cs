/*
 * Ties the interface to the engine's life: Start adds the font reader and hooks placing, pointer,
 * fade and layout steps into their frame phases, and Stop clears the static state that those
 * classes keep between runs.
 */
namespace Engine;

/// <summary>Canvases, layout, texts and pointer events on them.</summary>
sealed class InterfaceModule : EngineModule
{
    public override void Start(Host host)
    {
        AssetReader.Add(new FontReader());
        Font.Start();
        Loop.On(FramePhase.Input, Canvas.PlaceAll);
        Loop.On(FramePhase.Input, EventSystem.KeepOwnPress);
        Loop.On(FramePhase.Pointer, EventSystem.StepCurrent);
        TouchGestures.Start();
        Loop.On(FramePhase.Tweens, Graphic.StepFades);
        Loop.On(FramePhase.Layout, Label.FollowWindow);
        Loop.On(FramePhase.Layout, CanvasUpdate.Now);
        // -1 stands for no current event system; the setter skips negative values, so writing that
        // reading back changes nothing.
        PlayScope.Setting("drag threshold", static () => EventSystem.current is { } system ? system.dragThreshold : -1,
            static v => { if (v >= 0 && EventSystem.current is { } system) system.dragThreshold = v; });
        Screen.resized += Canvas.PlaceAll;
    }

    public override void Stop()
    {
        EventSystem.Reset();
        TouchGestures.Reset();
        CanvasUpdate.Reset();
        Layout.Reset();
        Graphic.Reset();
        StencilMaterials.Reset();
        Canvas.Reset();
        Label.ForgetAll();
        Font.Reset();
    }
}
