/*
 * Ties input to the engine loop: Start registers two settings, the solid and flat collider worlds
 * that PointerRays.Find asks, and two frame callbacks, while Stop resets the static input state
 * and empties that list of worlds again.
 */
namespace Engine;

/// <summary>Keys, touches, mouse and the pointer on colliders.</summary>
sealed class InputModule : EngineModule
{
    public override void Start(Host host)
    {
        PlayScope.Setting("multi-touch", () => Input.multiTouchEnabled, v => Input.multiTouchEnabled = v);
        PlayScope.Setting("gyroscope", () => Gyroscope.enabled, v => Gyroscope.enabled = v);
        PointerRays.worlds.Add(ColliderRays.Solid);
        PointerRays.worlds.Add(ColliderRays.Flat);
        Loop.On(FramePhase.Input, Input.BeginFrame);
        Loop.On(FramePhase.Pointer, ColliderPointer.Step);
    }

    public override void Stop()
    {
        Input.Reset();
        Gyroscope.Reset();
        ColliderPointer.Reset();
        PointerRays.Reset();
    }
}
