namespace vuskDaroRavuve.Scripts.Framework.Tools.UI;

/// <summary>Moves the slider on its object from one value to another, in steps.</summary>
public class SliderJumpEffect : Component
{
    public float startNum, endNum;

    /// <summary>Seconds: of it all, and between two values.</summary>
    public float duration, stepTime = 0.05f;

    Slider mySlider;
    RunningTask cor;

    public override void Awake() => mySlider = GetComponent<Slider>();

    public override void OnEnable()
    {
        if (duration > JumpSteps.Least) Jump(startNum, endNum, duration, null);
    }

    public override void OnDestroy() => StopCor();

    public void Jump(float startNum, float endNum, float duration, Action onComplete)
    {
        StopCor();
        if (gameObject.activeSelf) cor = StartTask(JumpSteps.Run(startNum, endNum, duration, stepTime, value => mySlider.value = value, onComplete));
    }

    public void StopCor() => StopTask(cor);
}
