namespace ZoraVurEzororu;

/// <summary>Lies over the field: coins fly on it, and a beaten wave is celebrated.</summary>
public class VictoryPanel : VictoryPanelProperty
{
    const int CoinSound = 1, WaveSound = 3, LevelSound = 10;

    /// <summary>One coin.</summary>
    public Transform coinPrefab;

    /// <summary>Since this screen was last hidden.</summary>
    [NotStored] public List<Transform> coins = new();

    /// <summary>What the wave pays, and among how many it is shared.</summary>
    [NotStored] public int addMoneyNumber, currentWaveEnemyNumber;

    static GameManager game => GameManager.Instance;
    static UIManager screens => UIManager.Instance;

    public void SetAwardNumberOnWaveVictory(int number, int currentWaveEnemyNumber) => (addMoneyNumber, this.currentWaveEnemyNumber) = (number, currentWaveEnemyNumber);
    public void SetAddMoneyNumber(int number) => addMoneyNumber = number;

    /// <summary>During a wave nothing but coins is to be seen.</summary>
    public override void Show()
    {
        base.Show();
        ShowFeast(false);
    }

    void ShowFeast(bool shown)
    {
        ConfettiBlastRainbow_Rec.gameObject.SetActive(shown);
        PanelBG_Ima.gameObject.SetActive(shown);
    }

    /// <summary>For one who fell there in the world.</summary>
    public void AddOneCoin(float x, float y)
    {
        Vector2 from = GandryToolKit.Instance.WorldToGUIPosition(new Vector3(x, y, 0), game.mainCamera, game.uiCamera, (Rectangle)transform);
        var coin = (Rectangle)Copy(coinPrefab.gameObject, transform).transform;
        coin.anchoredPosition = from;
        coins.Add(coin);
        Vector2 goal = screens.panelsDic.TryGetValue(nameof(GamePanel), out YBasePanel top) ? transform.InverseTransformPoint(((GamePanel)top).coinIcon.position) : Vector2.zero;
        coin.localScale = Vector3.zero;
        coin.gameObject.SetActive(true);
        coin.TweenScale(1, 0.5f).OnEnd(() => coin.TweenAnchoredPosition(goal, 0.5f).Ease(Ease.Linear).OnEnd(() =>
        {
            if (currentWaveEnemyNumber > 0) game.moneyNumber += addMoneyNumber / currentWaveEnemyNumber;
            AudioManager.Instance.PlayAudio(transform, CoinSound, 1);
            coin.gameObject.SetActive(false);
        }));
    }

    /// <param name="isLevelWin">It was the last wave; the level ends by itself.</param>
    public void Victory(bool isLevelWin)
    {
        ShowFeast(true);
        if (TutorialManager.Instance.tutorialState == TutorialManager.TutorialState.UseProp) screens.HidePanel<TutorialPanel>();
        AudioManager.Instance.PlayAudio(transform, isLevelWin ? LevelSound : WaveSound, isLevelWin ? 5 : 2);
        if (!isLevelWin) this.Delay(1, () => this.Delay(0.8f, GoOn));
    }

    void GoOn()
    {
        int level = ZoraVurEzororuEnter.Instance.levelId;
        if (level >= game.professionIntroduce1Level && level <= game.professionIntroduce5Level)
            screens.ShowPanel<ProfessionIntroducePanel>().OnPanelHide(() => screens.ShowPanel<SelectivePowerPanel>());
        else screens.ShowPanel<SelectivePowerPanel>();
        HidePanel();
    }

    public override void Hide()
    {
        base.Hide();
        addMoneyNumber = 0;
        foreach (Transform coin in coins) Destroy(coin.gameObject);
        coins.Clear();
    }

    /// <summary>Kept: nobody can press it, since the coins have paid already.</summary>
    public override void OnGetBtnBtnClick()
    {
        game.moneyNumber += addMoneyNumber;
        screens.ShowPanel<SelectivePowerPanel>();
        HidePanel();
    }
}
