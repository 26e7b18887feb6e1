namespace Quenmoor;

/// <summary>Called once a frame by the scene.</summary>
public interface IUpdate
{
    void Update();
}
