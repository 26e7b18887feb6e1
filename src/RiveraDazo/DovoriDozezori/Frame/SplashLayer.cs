using System.Collections;

namespace DovoriDozezoriEnter;

/// <summary>A bar that fills while the game's scene loads; within a client the game comes as a template, and nothing shows this layer.</summary>
public class SplashLayer : BaseLayer
{
    public Image jindu_tiao;
    public Label loadSliderText;
    public int displayProgress, toProgress;

    public override void Start() => StartTask(LoadGame());

    IEnumerator LoadGame()
    {
        toProgress = 100;
        while (displayProgress < toProgress)
        {
            displayProgress++;
            loadSliderText.text = Math.Min(displayProgress, 99) + "%";
            jindu_tiao.fillAmount = displayProgress / 100f;
            yield return Wait.FrameEnd;
        }
    }
}
