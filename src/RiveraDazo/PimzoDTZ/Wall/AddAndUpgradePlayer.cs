/*
 * Runs one place on the wall, where coins buy the first archer and then each better one. All of
 * them are there from the beginning as inactive objects; currentPlayer tells which one is shown,
 * and the index after it is the next to buy, in Players and prices alike. Awake closes the place
 * when the level is too low. Otherwise Start renews the price every 0.2 seconds and, in level 1,
 * runs the hints. In this class only TouchEvent takes coins and moves currentPlayer on.
 */
using System.Collections;

namespace vuskPimzoDTZEnter;

/// <summary>A place on the wall: each touch hires an archer or a better one, for coins.</summary>
public class AddAndUpgradePlayer : Component, IGetTouchEvent
{
    /// <summary>In lower levels it stays locked.</summary>
    public int unlockAtLevel;
    public GameObject addIcon, upgradeIcon, locked;

    /// <summary>Of the pool.</summary>
    public GameObject upgradeFX;

    /// <summary>Of each archer.</summary>
    public List<int> prices = [];

    /// <summary>From the weakest to the strongest; one is shown.</summary>
    public SoldierController[] Players = [];
    public TextMesh priceTxt, unlockAtLevelTxt;
    public Animator upgradebtn_ani;

    /// <summary>Of <see cref="Players"/>; -1: nobody yet.</summary>
    [NotStored] public int currentPlayer = -1;

    bool hasNext => currentPlayer + 1 < Players.Length;
    /// <summary>
    /// Ask only while hasNext is true. prices needs an entry for each of Players, in the same
    /// order, or the index runs past its end.
    /// </summary>
    int nextPrice => prices[currentPlayer + 1];

    public override void Awake()
    {
        foreach (SoldierController one in Players) one.gameObject.SetActive(false);
        bool isOpen = GlobalValue.levelPlaying >= unlockAtLevel;
        locked.SetActive(!isOpen);
        if (isOpen) return;
        addIcon.SetActive(false);
        upgradeIcon.SetActive(false);
        unlockAtLevelTxt.text = string.Format(PimzoDTZEnter.Instance.lockedText, unlockAtLevel);
        // It is gone after this frame; until then it shall not begin.
        enabled = false;
        Destroy(this);
    }

    public override void Start()
    {
        if (Players.Length == 0)
        {
            Log.Error("No player in " + gameObject.name);
            enabled = false;
            return;
        }
        if (GlobalValue.levelPlaying == 1) StartTask(WaitAndShowTutorialCo());
        CheckStatus();
        CallLater(nameof(CheckStatus), 0.2f, every: 0.2f);
    }

    IEnumerator WaitAndShowTutorialCo()
    {
        yield return Wait.Seconds(3);
        // Whoever hired an archer within the first three seconds gets no hints, not the second one
        // either.
        if (currentPlayer != -1) yield break;
        MenuManager menu = MenuManager.Instance;
        // The hint below is given the condition that somebody has been hired, and that takes the
        // coins for the first archer.
        yield return Wait.Until(() => GlobalValue.SavedCoins >= prices[0]);
        // The price lights up, too, while time stands.
        CheckStatus();
        yield return menu.Hint(menu.ShowHireMeTutorial, () => currentPlayer != -1);
        yield return Wait.Seconds(18);
        // With a single archer there is nothing to upgrade to, and prices[1] need not exist.
        if (!hasNext) yield break;
        // The player may have gone further by himself.
        yield return Wait.Until(() => currentPlayer > 0 || GlobalValue.SavedCoins >= prices[1]);
        if (currentPlayer == 0) yield return menu.Hint(menu.ShowUpgradeMeTutorial, () => currentPlayer != 0);
    }

    void CheckStatus()
    {
        upgradeIcon.SetActive(hasNext);
        // Once the strongest archer is hired there is no next price to read, so the text stays as
        // it was.
        if (!hasNext) return;
        priceTxt.text = nextPrice.ToString();
        priceTxt.color = GlobalValue.SavedCoins >= nextPrice ? Color.white : new Color(1, 1, 1, 0.5f);
    }

    public void TouchEvent()
    {
        Log.Info(">>>>>>currentPlayer:" + currentPlayer);
        upgradebtn_ani.Play("upbtn", 0, 0);
        if (!hasNext || !GameManager.isPlaying) return;
        SoundManager sounds = SoundManager.Instance;
        if (GlobalValue.SavedCoins < nextPrice)
        {
            FloatingTextManager.Instance.Say(PimzoDTZEnter.Instance.poorText, Vector2.zero);
            SoundManager.PlaySfx(sounds.soundNotEnoughCoin);
            return;
        }
        // activeInHierarchy is also false when a parent is switched off, so a place that is not
        // shown sells nothing.
        if (!addIcon.activeInHierarchy && !upgradeIcon.activeInHierarchy) return;
        addIcon.SetActive(false);
        // Moved on before paying, so that prices[currentPlayer] is now the price that nextPrice
        // gave above. With prices 50 and 80 and nobody hired, the index goes from -1 to 0 and 50
        // coins are taken.
        currentPlayer++;
        GlobalValue.SavedCoins -= prices[currentPlayer];
        SetPlayer();
        SoundManager.PlaySfx(currentPlayer == 0 ? sounds.soundAddArcher : sounds.soundUpgradeArcher);
    }

    void SetPlayer()
    {
        // The weaker archer goes in the same call in which the better one appears, so two never
        // stand here together.
        foreach ((int i, SoldierController one) in Players.Index()) one.gameObject.SetActive(i == currentPlayer);
        if (upgradeFX != null) SpawnSystemHelper.GetNextObject(upgradeFX, transform.position, true);
    }

    public void clickPlayer() => Log.Error(">>>>>> chickPlay currentPlayer:" + currentPlayer);
}
