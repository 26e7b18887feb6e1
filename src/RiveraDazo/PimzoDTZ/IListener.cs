namespace vuskPimzoDTZEnter;

/// <summary>A part of the level that hears how it goes, as far as it cares.</summary>
public interface IListener
{
    void IPlay() { }
    void ISuccess() { }
    void IPause() { }
    void IUnPause() { }
    void IGameOver() { }
    void IOnRespawn() { }
    void IOnStopMovingOn() { }
    void IOnStopMovingOff() { }
}
