/*
 * Runs two independent timers in Update, one for blinking a lamp and one for a slight turn, each
 * with an even chance when due. A tap plays its own spin and holds off both further taps and the
 * slight turn for 2 seconds.
 */
using System.Collections;

namespace PimzoParkInc;

/// <summary>Blinks and turns a little by itself, and spins when it is tapped.</summary>
public class TrafficLight : EnvironmentProp
{
    const float BlinkApart = 5, GreySeconds = 1, TurnApart = 10, TapApart = 2;

    /// <summary>From the top; a grey lamp stands for each while it is off.</summary>
    public GameObject[] colored = [], grey = [];

    /// <summary>
    /// Negative infinity lets the first tap through, however early it comes.
    /// </summary>
    float blinked, turned, tapped = float.NegativeInfinity;

    public override void OnEnable()
    {
        blinked = turned = Clock.time;
        // Lights every lamp again, in case the object was switched off in the middle of a blink.
        for (int i = 0; i < colored.Length; i++) Light(i, true);
    }

    public override void Update()
    {
        float now = Clock.time;
        if (now - blinked >= BlinkApart)
        {
            blinked = now;
            if (Chance.value < 0.5f) StartTask(Blink(Chance.value > 0.66f ? 0 : Chance.value > 0.33f ? 1 : 2));
        }
        if (now - turned < TurnApart || now - tapped < TapApart) return;
        // Set before the draw, so a lost draw also waits the full 10 seconds.
        turned = now;
        if (Chance.value < 0.5f) animator.SetTrigger("Slight Rotation Trigger");
    }

    IEnumerator Blink(int lamp)
    {
        Light(lamp, false);
        yield return Wait.Seconds(GreySeconds);
        Light(lamp, true);
    }

    void Light(int lamp, bool on)
    {
        colored[lamp].SetActive(on);
        grey[lamp].SetActive(!on);
    }

    public override void Tap()
    {
        if (Clock.time - tapped < TapApart) return;
        tapped = Clock.time;
        animator.SetTrigger("Tap Rotation Trigger");
    }
}
