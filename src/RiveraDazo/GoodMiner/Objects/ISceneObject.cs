namespace Quenmoor;

public interface ISceneObject : IEventOperation, ICoroutineManager
{
    bool IsDestroyed { get; }
    void Destroy();
    bool IsUpdateMode { get; }
    void SetUpdate();
    void ReleaseUpdate();
    string ChainPoint { get; }
    void SetNotify();
    void SetNotify(string chainPoint);
    void ReleaseNotify();
    void ChangeChainPoint(string chainPoint);

    /// <summary>The tween ends with this object. (The name is fixed.)</summary>
    void SetTweenAutoDestory(Tween tween);
}
