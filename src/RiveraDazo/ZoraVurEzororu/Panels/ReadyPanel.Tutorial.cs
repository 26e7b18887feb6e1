namespace ZoraVurEzororu;

/// <summary>What the first two levels show on this screen.</summary>
public partial class ReadyPanel
{
    const float EnemyTextSeconds = 4;

    /// <summary>Of the lesson's text, where nothing else is said.</summary>
    internal static readonly Vector2 textPlace = new(0, 312), textSize = new(551.28f, 256);

    void ShowHowToBuy()
    {
        if (!tutorial.isTutorial || tutorial.tutorialState != TutorialManager.TutorialState.Buy) return;
        SetStartBtnActive(false);
        TutorialPanel.Say(ZoraVurEzororuEnter.ClickTheBuyButtonToBuyTheBarracks).PointAt(BuyText_Tex.transform, 100);
    }

    /// <summary>The steps that end when a wave begins.</summary>
    void LeaveTutorialStart()
    {
        if (!tutorial.isTutorial) return;
        if (tutorial.tutorialState == TutorialManager.TutorialState.StartGame)
        {
            tutorial.tutorialState = TutorialManager.TutorialState.GiveOnceProp;
            UIManager.Instance.HidePanel<TutorialPanel>();
        }
        if (level == 2 && EnemyManager.Instance.currentWave == 1) ShowEnemyRow();
    }

    static void ShowEnemyRow()
    {
        GameObject arrow = GandryToolKit.Instance.GetCurrentLevel<LevelEnter>().map.arrow2;
        TutorialPanel guide = TutorialPanel.Say(ZoraVurEzororuEnter.WatchTheEnemyLineOfAttack);
        guide.Write(textPlace, 40, textSize);
        guide.hand.gameObject.SetActive(false);
        if (OpenRow().Exists(out BoxArea open)) arrow.transform.position = new Vector3(arrow.transform.position.x, open.transform.position.y, arrow.transform.position.z);
        arrow.SetActive(true);
        arrow.Delay(EnemyTextSeconds, () =>
        {
            arrow.SetActive(false);
            UIManager.Instance.HidePanel<TutorialPanel>();
            guide.hand.gameObject.SetActive(true);
        });
    }

    /// <summary>An area of the row through which the enemy comes while nobody guards it.</summary>
    internal static BoxArea OpenRow()
    {
        BuyBarracksManager board = BuyBarracksManager.Instance;
        int open = Array.FindIndex(EnemyManager.Instance.NextByRow().Select((coming, row) => coming.number > 0 && board.IsOpen(row)).ToArray(), isOpen => isOpen);
        return open < 0 ? null : board.Row(open)[0];
    }

    /// <summary>The lesson has come to the battle.</summary>
    internal void OfferStart()
    {
        tutorial.tutorialState = TutorialManager.TutorialState.StartGame;
        HintStartGame();
        SetStartBtnActive(true);
    }

    /// <summary>The hand points at the start button.</summary>
    public void HintStartGame() => TutorialPanel.Say(ZoraVurEzororuEnter.HintStartGame).PointAt(StartBtn_Btn.transform, 300);
}
