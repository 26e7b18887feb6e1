namespace RunAndShootEnter;

/// <summary>One of three dice makes the hero stronger for this run.</summary>
public class DiceAwardDlg : Component
{
    /// <summary>To choose a die, and to see what it gave.</summary>
    public GameObject awardLoadGo, awardInfoGo;
    public List<IconMessage> iconImageList;

    /// <summary>A <see cref="PlayerController.DiceAwardType"/>.</summary>
    public int curAwardType;

    public override void OnEnable()
    {
        Open(awardLoadGo);
        awardInfoGo.SetActive(false);
        // The taps that broke the box must not choose.
        MaskDynamicMgr.Instance.SetEventMaskActive(0.6f);
    }

    static void Open(GameObject panel)
    {
        panel.SetActive(true);
        panel.GetComponent<DlgAction>().Show();
    }

    public void OnSelectAward(int type)
    {
        awardLoadGo.SetActive(false);
        Open(awardInfoGo);
        curAwardType = type;
        awardInfoGo.GetComponent<DiceAwardInfo>().OnSetAwardInfo(type, true);
    }

    public void OnHide() => gameObject.SetActive(false);

    /// <summary>Percent for each eye of a die.</summary>
    public static int PercentOf(int type)
    {
        PlayerController hero = PlayerController.Instance;
        return (PlayerController.DiceAwardType)type switch
        {
            PlayerController.DiceAwardType.AttackDamage => hero.attackUpPoint,
            PlayerController.DiceAwardType.Hp => hero.hpUpPoint,
            _ => hero.recoverUpPoint,
        };
    }
}
