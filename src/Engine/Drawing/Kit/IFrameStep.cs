namespace Engine;

/// <summary>An effect that moves on in each frame while it is switched on.</summary>
interface IFrameStep
{
    void Step();
}
