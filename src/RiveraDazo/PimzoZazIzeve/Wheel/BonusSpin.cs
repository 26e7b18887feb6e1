/*
 * Runs the wheel's window. OnEnable shows the price of the next turn, BuyStartSpin takes the
 * payment if there is one, and the coroutine Spin drives the wheel, lets it run out and hands the
 * winner to Award. FixedUpdate turns the body according to spin and stopspin, which Spin switches.
 * The count under SpinsKey sets the price, and BonusSpinButton puts it back to 0.
 */
using System.Collections;
using ZAZIzeves.Scripts.Boosts;
using ZAZIzeves.Scripts.Popups;

namespace ZAZIzeves.Scripts.GameGUI.BonusSpin;

/// <summary>A wheel of prizes. The first turn is free.</summary>
public class BonusSpin : Popup
{
    public const string SpinsKey = "Spinned";

    public GameObject wheel;

    /// <summary>It is driven; it runs out.</summary>
    public bool spin, stopspin;

    /// <summary>Beside a price.</summary>
    public GameObject coins;
    public RewardWheel[] boosts = [];
    public Body2D rb;

    /// <summary>Degrees a second, and the least seconds that it is driven.</summary>
    public float velocity = -3000, stoptime = 3;
    public Label priceButton;

    /// <summary>By the number of turns.</summary>
    public int[] spinPrice = [];
    public Button closeButton;
    public BoundEvent OnSpin = new();

    Button buyButton => transform.Find("Image/BuyPlay").GetComponent<Button>();

    public override void OnEnable()
    {
        buyButton.interactable = closeButton.interactable = true;
        spin = stopspin = false;
        // Turns beyond the table keep the last price: with three prices, a count of 5 gives index
        // 2. The table needs at least one entry, or Clamp throws.
        int turn = Math.Clamp(Preferences.GetInt(SpinsKey), 0, spinPrice.Length - 1);
        priceButton.text = turn < 1 ? "Free" : spinPrice[turn].ToString();
        coins.SetActive(turn >= 1);
    }

    public void BuyStartSpin()
    {
        buyButton.interactable = false;
        if (priceButton.text == "Free" || game.Purchasing(int.Parse(priceButton.text))) StartSpin();
        else buyButton.interactable = true;
    }

    public void StartSpin()
    {
        if (!spin && !stopspin) StartTask(Spin());
    }

    IEnumerator Spin()
    {
        closeButton.interactable = false;
        // Counted at the start of the turn, so the next opening of the window shows the next
        // price.
        Preferences.SetInt(SpinsKey, Preferences.GetInt(SpinsKey) + 1);
        spin = true;
        rb = wheel.GetComponent<Body2D>();
        rb.angularVelocity = velocity;
        yield return Wait.Seconds(stoptime + Chance.Range(0f, 2f));
        (spin, stopspin) = (false, true);
        yield return Wait.Seconds(3);
        stopspin = false;
        // The later sort decides and, being stable, keeps the earlier order among equals: the
        // highest prize wins, and of two equally high the one with the greater x.
        Award(boosts.OrderByDescending(prize => prize.transform.position.x).OrderByDescending(prize => prize.transform.position.y).First());
        OnSpin.Invoke();
        Hide();
    }

    public override void FixedUpdate()
    {
        if (spin) rb.angularVelocity = velocity;
        else if (stopspin && rb.angularVelocity < 0) rb.angularVelocity += Clock.fixedDeltaTime;
    }

    void Award(RewardWheel prize)
    {
        if (prize.type == BoostType.None) game.coins.IncrementValue(prize.count);
        else
        {
            Preferences.SetInt(prize.type.ToString(), prize.count);
            Preferences.Save();
        }
        ((RewardPopup)popups.rewardPopup.Show(true, () => popups.mainMenu.Show())).SetReward(prize);
    }
}
