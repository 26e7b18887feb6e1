namespace Engine;

/// <summary>Tweens, clips and animators.</summary>
sealed class MotionModule : EngineModule;
