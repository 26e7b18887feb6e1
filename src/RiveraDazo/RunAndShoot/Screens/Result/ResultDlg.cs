using System.Collections;

namespace RunAndShootEnter;

/// <summary>How a run ended, and its gold, which is paid as soon as it shows.</summary>
public partial class ResultDlg : Component
{
    /// <summary>Amounts and buttons. (The name is fixed.)</summary>
    public GameObject FristPanel;
    public GameObject doubleRewardBtn, openBoxBtn;

    /// <summary>For the level.</summary>
    public Label awardGoldText;
    public GameObject[] awardItem;

    /// <summary>For monsters and coins of the road.</summary>
    public Label enemyGoldText;

    /// <summary>Pulses while it is enabled.</summary>
    public ClipPlayer goldTween;
    public ResultImage resulImage;

    /// <summary>On the title's picture.</summary>
    public Label titleText;

    /// <summary>Title, big and small picture.</summary>
    public Sprite[] victorySprite, failtureSprite;

    /// <summary>Of the gold after a win and after a loss.</summary>
    public Color shallowColor, deepColor;
    public GameObject passEffect;

    /// <summary>Of the gold where no finish line has brought the hero near: he lies or cheers where it is else.</summary>
    public Vector2 highPlace;
    public Label tipsText;
    public GameObject freeDoubleGo;
    ClipPlayer firstPanelAni;
    int awardGoldNumber, enemyNumber;

    static SceneControl referee => SceneControl.Instance;
    int gold => awardGoldNumber + enemyNumber;

    public override void Awake() => firstPanelAni = FristPanel.GetComponent<ClipPlayer>();

    public override void OnEnable()
    {
        SoundSys.Instance.BGMusicVolumeControl(0);
        TestEnvironment.Instance.EndLoopEnvironment();
        Refresh();
        ADLogic();
        SDKControl.Instance.DoStatistics("006_结算界面", "结算界面出现");
    }

    public override void OnDisable() => PlayerController.Instance.DestroyCrossLine();

    public void ADLogic()
    {
        if (GameMgr.Instance.CurLevel > 3) SDKControl.Instance.ShowAd(AdType.INTERSTITIAL, "12");
    }

    public void Refresh()
    {
        bool won = referee.IsCompleteStage;
        referee.IsStartFireUp = referee.IsStartShootSpeedUp = false;
        doubleRewardBtn.SetActive(false);
        openBoxBtn.SetActive(false);
        GameNodeMgr.Instance.PlayGameTimes++;
        GameNodeMgr.Instance.ResultNumber_Buff++;
        TipsConfig tips = Launch.Instance.ScriptableObjectAssetsCtr._tipsConfig;
        tipsText.text = RunAndShootEnter.Instance.Tip(tips.GetInfo(Chance.Range(1, tips.GetCount() + 1)));
        ShowResult(won);
        RoadType road = SceneGen.Instance.GetRoadType;
        if (road is RoadType.Boss or RoadType.Bonus or RoadType.normal or RoadType.Guide)
        {
            awardItem[0].SetActive(true);
            awardItem[1].SetActive(false);
        }
        freeDoubleGo.SetActive(road == RoadType.Guide);
        Pay(won);
        goldTween.enabled = false;
        FirstPanelControl(true);
        UIShowModeSys.Instance.PlayResultModeAnimation(won);
        TakeTrialBack();
        VedioButtonControl();
    }

    /// <summary>His own body stays as it is: a new one would rise from the dead.</summary>
    static void TakeTrialBack()
    {
        int worn = SkinMgr.Instance.GetPlayerModeIndex;
        SkinMgr.Instance.ReturnSkinDataId();
        if (SkinMgr.Instance.GetPlayerModeIndex != worn) SkinSys.Instance.SetSinComponent(SkinBaseItem.SkinType.PlayBody);
    }

    void ShowResult(bool won)
    {
        Sprite[] sprites = won ? victorySprite : failtureSprite;
        (resulImage.titleImage.sprite, resulImage.bigImage.sprite, resulImage.smallImage.sprite) = (sprites[0], sprites[1], sprites[2]);
        resulImage.goldImage.color = won ? shallowColor : deepColor;
        if (!PlayerController.Instance.crossLineGo.activeSelf) resulImage.goldImage.rectangle.anchoredPosition = highPlace;
        passEffect.SetActive(won);
        titleText.text = won ? RunAndShootEnter.Instance.victory : RunAndShootEnter.Instance.defeat;
        int level = GameMgr.Instance.CurLevel;
        if (won)
        {
            GameNodeMgr.Instance.VictoryNumber++;
            TaskMgr.Instance.UpdateTask(1, 1);
            // The next level has become the present one.
            SDKControl.Instance.DoFinishLevel(level == 1 ? "新手引导" : "level-" + (level - 1));
        }
        else
        {
            GameNodeMgr.Instance.FailureNumber++;
            SDKControl.Instance.DoFailLevel("level-" + level);
        }
    }

    void Pay(bool won)
    {
        awardGoldNumber = won && referee.GetIsFirstPass ? Launch.Instance.ScriptableObjectAssetsCtr.stageConfig.GetInfo(GameMgr.Instance.CurLevel - 1).passLevelGold : 0;
        enemyNumber = referee.GetCurKillAwardGold;
        Write(awardGoldText, awardGoldNumber);
        Write(enemyGoldText, enemyNumber);
        CurrencyMgr.Instance.AddCurrency(CurrencyType.Gold, awardGoldNumber);
        CurrencyMgr.Instance.AddCurrency(CurrencyType.Gold, enemyNumber);
        Transform row = enemyGoldText.transform.parent;
        row.localScale = Vector3.one;
        row.gameObject.SetActive(enemyNumber > 0);
    }

    static void Write(Label label, int amount) => label.text = "+ " + Common.ConvertIntToString(amount);

    public void FirstPanelControl(bool isActive)
    {
        isStopInput = !isActive;
        FristPanel.SetActive(isActive);
        if (isActive) firstPanelAni.CrossFade(gold < 1 ? "FirstPanel_Animation_Zero" : "FirstPanel_Animation", 0.1f);
    }

    /// <summary>(The name is fixed.)</summary>
    public void VedioButtonControl()
    {
        if (gold <= 0) return;
        doubleRewardBtn.SetActive(true);
        openBoxBtn.SetActive(false);
    }

    /// <summary>The gold of the road is added to that of the level.</summary>
    public void GoldAnimation()
    {
        if (referee.GetCurKillAwardGold > 0) StartTask(CountGold());
    }

    IEnumerator CountGold()
    {
        goldTween.enabled = true;
        yield return null;
        UIAnimPool.Instance.ResultCreateGoldEffect(WorldToScreen((Rectangle)enemyGoldText.transform));
        for (float t = 0; t < 1;)
        {
            t = Math.Min(t + Clock.deltaTime, 1);
            Write(awardGoldText, awardGoldNumber + (int)(enemyNumber * t));
            Write(enemyGoldText, (int)(enemyNumber * (1 - t)));
            yield return null;
        }
        goldTween.enabled = false;
        Transform row = enemyGoldText.transform.parent;
        yield return row.TweenScale(0, 1);
        row.gameObject.SetActive(false);
    }

    /// <summary>From the middle of the canvas.</summary>
    public Vector3 WorldToScreen(Rectangle rect) => UIAnimPool.Instance.WorldToScreen(rect);
}
