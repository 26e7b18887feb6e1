/*
 * Sets the scale once, at start, and only on an iPad.
 */
namespace WexloUrgentPursuit;

/// <summary>Makes its object smaller on tablets.</summary>
public class UIAdapter : Component
{
    public const float TabletScale = 0.8f;

    public override void Start()
    {
        // Replaces any earlier scale: 2 becomes 0.8, not 1.6.
        if (DeviceInfo.CurrentDevice == DeviceInfo.DeviceType.iPad) transform.localScale = Vector3.one * TabletScale;
    }
}
