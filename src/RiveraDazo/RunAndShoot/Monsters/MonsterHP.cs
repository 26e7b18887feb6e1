namespace RunAndShootEnter;

/// <summary>The bar above a monster.</summary>
public class MonsterHP : Component
{
    public Image hpImage;

    /// <summary>The last one that the bar is not fuller than gives it its colour.</summary>
    public HPMessage[] hPMessages;
    public Curve aniCurve;

    public override void OnEnable()
    {
        hpImage.fillAmount = 1;
        if (hPMessages.Length > 0) hpImage.color = hPMessages[0].fillColor;
    }

    public void UpdateMonsterHP(float percent)
    {
        hpImage.fillAmount = percent;
        foreach (HPMessage one in hPMessages)
            if (one.percent >= hpImage.fillAmount) hpImage.color = one.fillColor;
    }
}
