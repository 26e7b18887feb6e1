namespace RunAndShootEnter;

/// <summary>The screen before the game when it runs by itself; in the client the wall of games loads it.</summary>
public class Loading : Component
{
    bool isLoading;

    /// <summary>The bar, by its fill.</summary>
    public Image loadingSlider;
    public Label loadingText;
    public float loadingSpeed = 1;
    float targetValue;

    public override void Start()
    {
        isLoading = true;
        SDKControl.Instance.DoStatistics("001_进入加载界面", "进入加载界面");
    }

    public override void Update()
    {
        if (!isLoading) return;
        // The scene comes in one piece once the bar is full.
        targetValue = 1;
        float fill = loadingSlider.fillAmount;
        if (fill != targetValue) fill = Maths.Lerp(fill, targetValue, Clock.deltaTime * loadingSpeed);
        loadingSlider.fillAmount = fill = Math.Abs(fill - targetValue) <= 0.01f ? targetValue : fill;
        int percent = (int)(fill * 100);
        loadingText.text = percent + "%";
        if (percent < 100) return;
        isLoading = false;
        Scenes.Load("Game");
    }
}
