using System.Globalization;

namespace Chores;

/// <summary>The level's number, how clean the thing is, and the way to the next step.</summary>
public class LevelView : Component
{
    /// <summary>Of the bar when nothing is clean.</summary>
    const float LeastWidth = 20;

    public Label levelText;
    public Image progressBg, progress;
    public Label progressText;
    public Button nextBtn;
    Tween _tweener;
    float totalWidth;

    static string Percent(float value) => ((int)value).ToString(CultureInfo.InvariantCulture) + "%";

    float width { get => progress.rectangle.rect.width; set => progress.rectangle.SetSize(0, value); }

    public override void Awake()
    {
        levelText.text = ChoresEnter.Instance.Level.ToString(CultureInfo.InvariantCulture);
        totalWidth = progressBg.rectangle.rect.width;
        UpdateProgress(0);
        SetNextBtnActive(false);
    }

    public void UpdateProgress(float value)
    {
        _tweener?.Stop();
        value = MathF.Min(value, 100);
        width = MathF.Min(totalWidth, value * totalWidth / 100 + LeastWidth);
        progressText.text = Percent(MathF.Ceiling(value));
    }

    /// <param name="target">The share of the bar that it grows to.</param>
    /// <param name="seconds">How long that takes.</param>
    public void PlayProgress(float target, float seconds) =>
        _tweener = Tweens.To(() => width, w =>
        {
            width = w;
            progressText.text = Percent(w / (totalWidth * target) * 100);
        }, totalWidth * target, seconds).TiedTo(this);

    public void SetNextBtnActive(bool isActive) => nextBtn.gameObject.SetActive(isActive);

    public void OnClickNextStep()
    {
        GameManager.Instance.StartNextStep();
        SetNextBtnActive(false);
    }

    /// <summary>Kept: the level is loaded anew, also in the middle. Its dirt would come back otherwise while its count went on.</summary>
    public void OnClickReset() { if (GameManager.Instance.State != GameState.End) ChoresEnter.Instance.Reset(); }

    /// <summary>Ends play and tells nobody, so templates had better leave it out.</summary>
    public void OnClickGoBack() { if (GameManager.Instance.State != GameState.End) GameManager.Instance.State = GameState.End; }
    public void OnReset() { }
}
