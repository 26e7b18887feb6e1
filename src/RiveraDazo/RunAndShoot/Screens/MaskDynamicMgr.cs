namespace RunAndShootEnter;

/// <summary>Covers the screen, or keeps touches from it.</summary>
public class MaskDynamicMgr : Component
{
    public static MaskDynamicMgr Instance;

    public override void Awake() => Instance = this;

    /// <returns>Seconds until all is covered.</returns>
    public float ShowMaskEffect() => 0;
    public float WaitTimer() => 0;
    public void SetEventMaskActive(bool isOn) { }
    public void SetEventMaskActive(float seconds) { }
}
