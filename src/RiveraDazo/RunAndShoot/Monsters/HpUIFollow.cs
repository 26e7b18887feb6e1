namespace RunAndShootEnter;

/// <summary>The hero's hit points, below his feet.</summary>
public class HpUIFollow : Component
{
    /// <summary>The bar. (The name is fixed.)</summary>
    public Image fllImage;
    public Label hpText;
    CanvasGroup group;

    public override void Awake()
    {
        group = GetComponent<CanvasGroup>();
        group.alpha = 0;
    }

    public override void OnEnable()
    {
        hpText.text = Common.ConvertIntToString(PlayerController.Instance.curHp);
        fllImage.fillAmount = 1;
    }

    // After the camera, or it would shiver.
    public override void LateUpdate()
    {
        // At the finish another camera looks at him.
        if (Camera.main == null) return;
        PlayerController hero = PlayerController.Instance;
        group.alpha = hero.bControllable ? 1 : 0;
        hpText.text = Common.ConvertIntToString(hero.curHp);
        fllImage.fillAmount = hero.GetHpPercent();
        ((Rectangle)transform).anchoredPosition = ShowDynamicTextMgr.Instance.WorldToScreen(hero.mTrans) + Vector3.down * 50;
    }
}
