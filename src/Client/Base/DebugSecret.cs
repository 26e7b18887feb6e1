namespace Ostrel.Base;

/// <summary>Notices a hidden code of taps on the left, middle and right third of the screen.</summary>
[ScriptSlots]
public class DebugSecret(int[] code)
{
    const float Window = 1;

    float lastTime;
    readonly int[] keys = code;
    int rate;
    bool matched;

    /// <summary>To be called once a frame. True from the frame after the last tap until <see cref="Reset"/>.</summary>
    public bool Check()
    {
        if (rate == keys.Length) return matched = true;
        if (!Input.anyKeyDown) return matched;
        float since = Clock.realtimeSinceStartup - lastTime;
        if (rate > 0 && since >= Window)
        {
            if (since > Window) rate = 0;
            return matched;
        }
        int third = (int)(Input.mousePosition.x * 3 / Screen.width) + 1;
        if (third != keys[rate]) return matched;
        rate++;
        lastTime = Clock.realtimeSinceStartup;
        return matched;
    }

    public void Reset()
    {
        matched = false;
        rate = 0;
    }

    public bool IsChecked() => matched;
}
