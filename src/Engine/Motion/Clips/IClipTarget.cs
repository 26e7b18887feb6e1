namespace Engine;

/// <summary>A component that must know when clips have written its fields.</summary>
public interface IClipTarget
{
    /// <summary>After all clips of a frame have written, once.</summary>
    void OnDidApplyAnimationProperties();
}
