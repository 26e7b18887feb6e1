/*
 * Shows how many dashes are left and ends the level when they run out. Init fills the count from
 * the level, ReduceSteps takes one off, and Update draws the rest and checks for the end.
 */
namespace DovoriDozezoriEnter;

/// <summary>Counts the dashes of a level.</summary>
public class StepsCountDown : CountDown
{
    const int Hurry = 5;

    public float allSteps, steps;
    public ClipPlayer stepsOverAnim;
    public string str = "";

    protected override ClipPlayer banner => stepsOverAnim;

    /// <summary>Kept: neither argument matters.</summary>
    public void Init(bool goTimeBool, bool reviveBool)
    {
        str = AppData.instance.languageType == LanguageType.Chinese ? "步" : "steps";
        allSteps = steps = ScenesInfo.instance.steps;
        Begin(allSteps.ToString());
        countDownImg.fillAmount = 1;
    }

    public override void Update()
    {
        // Before the board stands there is nothing to count.
        if (stands || allSteps <= 0) return;
        Blink();
        CountDown();
    }

    /// <summary>
    /// Does not end the level itself: at zero it only stops the dial's animation, and the next
    /// CountDown calls RunOut if enemies are left.
    /// </summary>
    public void ReduceSteps()
    {
        if (--steps > 0) return;
        PlayAnim("Idle");
        steps = 0;
    }

    public void CountDown()
    {
        if (changeBool) Warn();
        if (steps <= 0 && isLeft)
        {
            steps = 0;
            RunOut();
        }
        if (steps <= Hurry) changeBool = true;
        if (steps == Hurry) PlayAnim("Big");
        countDownText.text = Math.Max(steps, 0).ToString();
        // Update lets nothing through while allSteps is 0, which keeps this division sound; 5 of
        // 20 dashes fill a quarter.
        countDownImg.fillAmount = steps / allSteps;
    }
}
