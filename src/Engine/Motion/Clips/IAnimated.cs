namespace Engine;

/// <summary>A component that moves with the clips, after tweens and timelines and before the late callbacks.</summary>
interface IAnimated
{
    void Advance(float scaledStep, float realStep);
}
