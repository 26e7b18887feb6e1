/*
 * Carries the clock's visibility and remaining seconds, which SetData overwrites together.
 */
namespace DazidAzu;

public class EvtTimerUpdate
{
    public bool IsShow;

    /// <summary>Seconds that are left.</summary>
    public float Time;

    public void SetData(bool show, float t) => (IsShow, Time) = (show, t);
}
