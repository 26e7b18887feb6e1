namespace GoodMiner;

public interface IUIMonoBehaviour
{
    /// <summary>What the window's callbacks are told.</summary>
    object Result { get; set; }
    void Init(object param);
    void InitOpenCallback(Action<object> callback);
    void InitClosedCallback(Action<object> callback);
    void InitMask(GameObject maskObj, bool clickDisappear);
    void SetMaskColor(Color color);
    void FadeInMask(float time);

    /// <summary>A task may yield it, and goes on once the window closes.</summary>
    RunningTask WaitClose();
    void Close();
}
