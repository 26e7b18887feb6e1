namespace RiveraDazo.Kits.Teleport;

/// <summary>At the top: an icon for each enemy, or a row of marks for the boss's life.</summary>
public class GamePanel : CanvasPart
{
    /// <summary>From this level on a boss stands five hits in place of three.</summary>
    const int ToughLevel = 25;

    public Label lvText;

    /// <summary>Rows whose first child is the template of the others.</summary>
    Transform normalLevelBg, bossLevelBg;
    protected GuidePanel guidePanel;

    /// <summary>The next icon to cross out, or the last mark that is full.</summary>
    [NotStored] public int currentNum;
    [NotStored] public int maxNum;
    bool isBoss;

    /// <summary>How many enemies fell, or hits the boss has taken.</summary>
    internal int struck => isBoss ? maxNum - 1 - currentNum : currentNum;

    public override void Awake()
    {
        normalLevelBg = transform.Find("NormalLevel").GetChild(0);
        bossLevelBg = transform.Find("BossLevel").GetChild(0);
        guidePanel = GetComponentInChildren<GuidePanel>(true);
    }

    public override void Start()
    {
        Hear(MyEventType.OneEnenmyDead, UpdateEnemyNum);
        Hear(MyEventType.BossHurt, UpdateBossHealth);
    }

    public virtual void Init(int level, bool isBosslevel, int maxEnemyNum)
    {
        lvText.text = level.ToString();
        isBoss = isBosslevel;
        maxNum = isBoss ? level < ToughLevel ? 3 : 5 : maxEnemyNum;
        currentNum = isBoss ? maxNum - 1 : 0;
        (Transform shown, Transform hidden) = isBoss ? (bossLevelBg, normalLevelBg) : (normalLevelBg, bossLevelBg);
        hidden.parent.gameObject.SetActive(false);
        for (int i = 1; i < maxNum; i++) Copy(shown.GetChild(0).gameObject, shown);
        this.NewDelay(0.2f, OpenGuide);
    }

    /// <summary>What falls after that does not count: the card at the end says the same as this row.</summary>
    static bool isLost => manager.isEnd && !GameManager.game.isWon;

    public void UpdateEnemyNum()
    {
        // One ordinary enemy alone is shown like a boss, and has no icon.
        if (isBoss || currentNum >= maxNum || isLost) return;
        Transform icon = normalLevelBg.GetChild(currentNum++);
        icon.GetComponent<Image>().color = new Color(1, 1, 1, 0.5f);
        icon.GetChild(0).gameObject.SetActive(true);
    }

    public void UpdateBossHealth()
    {
        if (currentNum >= 0) bossLevelBg.GetChild(currentNum--).GetChild(0).GetComponent<Image>().TweenFill(0, 1);
    }

    public void OpenGuide()
    {
        guidePanel.gameObject.SetActive(true);
        guidePanel.StartGuide();
    }
}
