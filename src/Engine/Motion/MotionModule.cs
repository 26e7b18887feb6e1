/*
 * Connects motion to the engine: Start registers asset readers and hooks the tweens and the
 * animated components into their own frame phases, and Stop resets the state both of them hold.
 */
namespace Engine;

/// <summary>Tweens, clips, animators and behaviour trees.</summary>
sealed class MotionModule : EngineModule
{
    public override void Start(Host host)
    {
        AssetReader.Add(new ClipReader());
        AssetReader.Add(new AnimatorReader());
        AssetReader.Add(new TreePlanReader());
        PlayScope.stopping += Tweens.DropOwnedBy;
        Loop.On(FramePhase.Tweens, Tweens.Advance);
        Loop.On(FramePhase.Animators, Animated.Advance);
    }

    public override void Stop()
    {
        Tweens.Reset();
        Animated.Reset();
    }
}
