using System.Collections;

namespace BrickRunnerEnter;

/// <summary>A bar that fills within a hundred frames. The game comes as a template and needs no loading, so nothing shows it.</summary>
public class SplashLayer : BaseLayer
{
    public Image jindu_tiao;
    public Label loadSliderText;
    public int displayProgress, toProgress;

    public override void Start() => StartTask(Fill());

    IEnumerator Fill()
    {
        for (toProgress = 100; displayProgress < toProgress;)
        {
            displayProgress++;
            // It never says 100.
            loadSliderText.text = Math.Min(displayProgress, 99) + "%";
            jindu_tiao.fillAmount = displayProgress / 100f;
            yield return Wait.FrameEnd;
        }
    }
}
