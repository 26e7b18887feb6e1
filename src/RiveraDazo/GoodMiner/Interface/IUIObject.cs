/*
 * The mask, callbacks and waiting of a window that is a node, not a component.
 */
namespace GoodMiner;

public interface IUIObject
{
    void InitClosedCallback(Action<object> callback);
    void InitOpenCallback(Action<object> callback);
    void InitMask(GameObject maskObj, bool clickDisappear);
    void SetMaskColor(Color color);
    void FadeInMask(float time);
    RunningTask WaitClose();
}
