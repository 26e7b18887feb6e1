namespace Quenmoor;

/// <summary>What the controller and sequences do with an action.</summary>
public interface IInnerClown
{
    void Destroy();
    void InnerRun();
}
