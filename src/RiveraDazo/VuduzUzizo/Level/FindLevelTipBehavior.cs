using System.Collections;

namespace vuskVuduzUzizo.Scripts.Level;

/// <summary>A tip that blinks until its object is pressed, and stays as it was then.</summary>
public class FindLevelTipBehavior : Component
{
    public GameObject tip;

    /// <summary>It still blinks.</summary>
    [NotStored] public bool off = true;

    public override void Awake()
    {
        if (tip == null) return;
        tip.SetActive(true);
        StartTask(Blink());
    }

    IEnumerator Blink()
    {
        while (off)
        {
            tip.SetActive(!tip.activeSelf);
            yield return Wait.Seconds(0.8f);
        }
    }

    public override void OnMouseDown() => off = false;
}
