namespace Engine;

/// <summary>Where an engine module takes part in a frame, in this order. Component callbacks run in between.</summary>
public enum FramePhase
{
    /// <summary>The input of this frame is read.</summary>
    Input,
    /// <summary>In each physics step, after <c>FixedUpdate</c>: solvers, and body poses into transforms.</summary>
    Solve,
    /// <summary>In each physics step: contact and trigger callbacks.</summary>
    Contacts,
    /// <summary>At the very end of each physics step.</summary>
    Stepped,
    /// <summary>Before the game's own <c>Update</c>: pointer events on colliders, then on the interface.</summary>
    Pointer,
    Navigation,
    Tweens,
    Timelines,
    Animators,
    Particles,
    /// <summary>After <c>LateUpdate</c> and deferred destroys.</summary>
    CameraRigs,
    TransformJobs,
    Layout,
    Draw,
    Sound,
}
