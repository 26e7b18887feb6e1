/*
 * Writes the momentary frame rate to a label once a frame, or a pause notice while the time scale
 * is not 1.
 */
using System.Collections;

namespace ZivaraRurizuMiniGame;

/// <summary>Says how fast the pictures come, for developers.</summary>
public class FPSCounter : Component
{
    string label = "";
    float count;
    public Label shown;

    public override void Start() => StartTask(Measure());

    IEnumerator Measure()
    {
        while (true)
        {
            // A time scale of 0 ends here and does not reach the division below.
            if (Clock.timeScale != 1) label = "Pause || Time.timeScale != 1";
            else
            {
                // Taken from one frame alone, without averaging: 0.02 seconds gives 50.
                count = 1 / Clock.deltaTime;
                label = "FPS :" + MathF.Round(count);
            }
            if (shown != null) shown.text = label;
            yield return Wait.FrameEnd;
        }
    }
}
