namespace RunAndShootEnter;

/// <summary>How much of the road lies behind him.</summary>
public class DailyRace : Component
{
    public Image dailyFillImage;

    public override void OnEnable() => dailyFillImage.fillAmount = 1 - SceneControl.Instance.GetCurProgressPercent();
}
