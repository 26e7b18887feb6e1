/*
 * Plays the sign's animations: the lower arrows move by chance, the top one steps through four
 * triggers, one a tap, and then starts over.
 */
namespace PimzoParkInc;

/// <summary>A post with three arrows. A tap turns the top one on.</summary>
public class ArrowSign : EnvironmentProp
{
    const float Apart = 30;

    static readonly string[] taps = ["Top Arrow First Trigger", "Top Arrow Second Trigger", "Top Arrow Third Trigger", "Top Arrow Fourth Trigger"];

    /// <summary>How long each of them takes.</summary>
    static readonly float[] seconds = [2, 1, 1, 2];

    /// <summary>
    /// Minus infinity makes the time since the last tap endless, so the first tap counts at once.
    /// </summary>
    float moved, tapped = float.NegativeInfinity;
    int state;

    public override void OnEnable() => moved = Clock.time;

    public override void Update()
    {
        if (Clock.time - moved < Apart) return;
        moved = Clock.time;
        // Half of the times nothing moves; each lower arrow has a quarter.
        if (Chance.value < 0.5f) animator.SetTrigger(Chance.value < 0.5f ? "Middle Arrow Trigger" : "Bottom Arrow Trigger");
    }

    public override void Tap()
    {
        if (Clock.time - tapped < seconds[state]) return;
        tapped = Clock.time;
        animator.SetTrigger(taps[state]);
        state = (state + 1) % taps.Length;
    }
}
