using System.Collections;

namespace RuduvOdururoEnter;

/// <summary>A bar that fills while the game's scene loads; within a client the game comes as a template, and nothing shows this layer.</summary>
public class SplashLayer : BaseLayer
{
    public Slider loadSlider;
    public Label loadSliderText;
    public Image sliderFillAmount;
    public int displayProgress, toProgress;

    public override void Start() => StartTask(LoadGame());

    IEnumerator LoadGame()
    {
        toProgress = 100;
        while (displayProgress < toProgress)
        {
            displayProgress++;
            loadSliderText.text = Math.Min(displayProgress, 99) + "%";
            loadSlider.value = sliderFillAmount.fillAmount = displayProgress / 100f;
            yield return Wait.FrameEnd;
        }
    }
}
