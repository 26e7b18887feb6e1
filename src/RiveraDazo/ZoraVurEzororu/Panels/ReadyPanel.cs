/*
 * Runs the time between waves: it sells barracks, offers the start button and counts down to the
 * next wave. A purchase goes through OnBuyBtnBtnClick to the board, which raises the price. The
 * first wave starts with the button; AutoStartGameDelay later calls the same click handler, so
 * every start made here takes one path into GameState.Battle. The buy button refreshes whenever
 * the money is set, even to the same sum, and other code relies on that.
 */
using System.Collections;

namespace ZoraVurEzororu;

/// <summary>Between the waves: buy barracks, start the first wave, and hear that the next one comes.</summary>
public partial class ReadyPanel : ReadyPanelProperty
{
    const int ClickSound = 2, StartSound = 13;

    /// <summary>The hint waits here, and leaves on the other side.</summary>
    const float AsideX = 3000;

    /// <summary>All that <see cref="AutoStartGameDelay"/> waits for and shows.</summary>
    const float UntilNextWave = 5.7f;

    /// <summary>The button has begun the first wave; later ones come by themselves.</summary>
    [NotStored] public bool startBtnHadDown;

    /// <summary>What a purchase may bring.</summary>
    [NotStored] public List<Profession> randomProfessIndex = new();
    /// <summary>
    /// Outside the lessons, the first purchase is what brings up the start button.
    /// </summary>
    [NotStored] public bool firstBuy = true;

    static int level => ZoraVurEzororuEnter.Instance.levelId;
    static GameManager game => GameManager.Instance;
    static BuyBarracksManager board => BuyBarracksManager.Instance;
    static TutorialManager tutorial => TutorialManager.Instance;

    static string Text(string id) => CSVManager.Instance.GetLang(id);

    public override void Start()
    {
        BuyText_Tex.text = Text(ZoraVurEzororuEnter.Buy);
        HintEnemyAttackText_Tex.text = Text(ZoraVurEzororuEnter.HintEnemyAttack);
        StartText_Tex.text = Text(ZoraVurEzororuEnter.Start);
        randomProfessIndex = ForSale();
        game.OnEnterBattaleState += () => SetStartBtnActive(false);
        game.OnMoneyNumberChange += _ => RefreshBuyBtn();
        // LevelEnter sets the first money before it shows this screen, so that change may have
        // gone unheard.
        RefreshBuyBtn();
        BuyBtnPriceText_Tex.text = board.buyPrice.ToString();
    }

    /// <summary>A level that brings a profession sells nothing else.</summary>
    static List<Profession> ForSale() =>
        level == game.professionIntroduce1Level ? [Profession.Infantry]
        : level == game.professionIntroduce2Level ? [Profession.Archer]
        : level == game.professionIntroduce3Level ? [Profession.ShieldSoldier]
        : level == game.professionIntroduce4Level ? [Profession.Cavalry]
        : level == game.professionIntroduce5Level ? [Profession.Mage]
        : [.. CSVManager.Instance.barrackseConfigList.Where(row => row.UnlockLevel <= level).Select(row => row.Profession)
            .Where(profession => profession is Profession.Archer or Profession.Cavalry or Profession.Infantry or Profession.Mage or Profession.ShieldSoldier)];

    /// <summary>
    /// Money alone is not enough: on a full board the button stays off.
    /// </summary>
    void RefreshBuyBtn() => BuyBtn_Btn.interactable = game.moneyNumber >= board.buyPrice && !board.BoxAreaIsFull();

    public override void Show()
    {
        base.Show();
        this.Delay(0.1f, ShowHowToBuy);
    }

    public void SetBuyBtnActive(bool active) => BuyBtn_Btn.gameObject.SetActive(active);

    /// <summary>Asks for the button; whether it may be there, this screen knows.</summary>
    public void SetStartBtnActive(bool active) => StartBtn_Btn.gameObject.SetActive(
        active && !startBtnHadDown && !(tutorial.isTutorial && tutorial.tutorialState is TutorialManager.TutorialState.Buy or TutorialManager.TutorialState.Merge));

    public override void OnBuyBtnBtnClick()
    {
        if (game.moneyNumber < board.buyPrice) return;
        AudioManager.Instance.PlayAudio(transform, ClickSound, 0);
        base.OnBuyBtnBtnClick();
        // Chosen before the new barracks is on the board, since a lesson looks at what already
        // stands there.
        Profession bought = GetRandomProfession();
        // Paid before the board counts the purchase, because buyPrice rises with it: the first
        // costs 100, the second 130.
        game.moneyNumber -= board.buyPrice;
        // A purchase here is of level 1; only a 0 would take the board's present buying level.
        board.CreatOneAnimalToBoxArea(bought, 1);
        BuyBtnPriceText_Tex.text = board.buyPrice.ToString();
        // Tells the listeners again, now that price and free areas have changed. From 220 the
        // first purchase leaves 120, which still passed against 100 above but no longer does
        // against 130.
        game.moneyNumber = game.moneyNumber;
        if (tutorial.isTutorial || !firstBuy) return;
        firstBuy = false;
        // In the levels that introduce a profession, the start button waits until the introduction
        // is closed.
        if (level >= game.professionIntroduce1Level && level <= game.professionIntroduce5Level)
            UIManager.Instance.ShowPanel<ProfessionIntroducePanel>().OnPanelHide(() => SetStartBtnActive(true));
        else SetStartBtnActive(true);
    }

    public Profession GetRandomProfession()
    {
        // The first two purchases of a lesson make a pair.
        if (tutorial.tutorialState == TutorialManager.TutorialState.Buy && board.FindPair() is null)
        {
            // With one barracks on the board its profession is repeated; with none, the choice
            // below is left to chance.
            BoxArea first = board.BoxAreaList.Find(area => area.canDragGameObject != null);
            if (first != null) return first.canDragGameObject.barracks.profession;
        }
        return randomProfessIndex[Chance.Range(0, randomProfessIndex.Count)];
    }

    public override void OnStartBtnBtnClick()
    {
        // Comes before the change of state, because it checks the current wave and entering Battle
        // creates a wave.
        LeaveTutorialStart();
        AudioManager.Instance.PlayAudio(transform, ClickSound, 0);
        AudioManager.Instance.PlayAudio(transform, StartSound, 0);
        // From here on SetStartBtnActive refuses to show the button, whoever asks.
        startBtnHadDown = true;
        base.OnStartBtnBtnClick();
        game.ChangeState(GameState.Battle);
    }

    /// <summary>Warns of the next wave, and lets it come after 5.7 seconds.</summary>
    /// <param name="delay">Kept: not used.</param>
    public void AutoStartGameDelay(float delay)
    {
        // The countdown runs beside the slides below and must last as long: 3 + 0.5 + 1.5 + 0.7 =
        // 5.7 seconds. Whoever changes one of these has to change UntilNextWave too.
        StartTask(CountDown());
        Rectangle hint = HintEnemyAttack_Rec, icon = HintEnemyAttackIcon_Ima.rectangle;
        hint.anchoredPosition = new Vector2(-AsideX, hint.anchoredPosition.y);
        hint.gameObject.SetActive(true);
        // An earlier pulse could otherwise go on or leave the icon enlarged.
        Tweens.Stop(icon);
        icon.localScale = Vector3.one;
        this.Delay(3, () => Slide(0, 0.5f, () =>
        {
            icon.TweenScale(1.2f, 0.2f).Ease(Ease.Linear).Loop(6, true);
            this.Delay(1.5f, () => Slide(AsideX, 0.7f, () =>
            {
                hint.gameObject.SetActive(false);
                // Starts the wave as if the button had been clicked, sounds included.
                OnStartBtnBtnClick();
            }));
        }));

        void Slide(float x, float seconds, Action then) => hint.TweenAnchoredPosition(new Vector2(x, hint.anchoredPosition.y), seconds).OnEnd(then);
    }

    /// <summary>The seconds that are left to build.</summary>
    IEnumerator CountDown()
    {
        NextWaveEnemyTime_Tex.gameObject.SetActive(true);
        // Runs with 5.7, 4.7 and so on down to 0.7, which shows 6 to 1. The last round waits only
        // 0.7 seconds, so the sum is exactly the whole time.
        for (float left = UntilNextWave; left > 0; left--)
        {
            NextWaveEnemyTime_Tex.text = Text(ZoraVurEzororuEnter.NextWaveTime) + "\n" + MathF.Ceiling(left);
            yield return Wait.Seconds(Math.Min(1, left));
        }
        NextWaveEnemyTime_Tex.gameObject.SetActive(false);
    }

    public override void Adapt(int dpiType)
    {
        base.Adapt(dpiType);
        // Only tablets get smaller buttons and other places.
        if (!IsTablet(dpiType)) return;
        (BuyBtn_Btn.transform.localScale, StartBtn_Btn.transform.localScale) = (Vector3.one * 0.7f, Vector3.one * 0.7f);
        ((Rectangle)BuyBtn_Btn.transform).anchoredPosition = new Vector2(203, 175);
        ((Rectangle)StartBtn_Btn.transform).anchoredPosition = new Vector2(-142, 175);
        // The height lasts, since AutoStartGameDelay changes only x.
        HintEnemyAttack_Rec.anchoredPosition = new Vector2(0, -231.5f);
    }
}
