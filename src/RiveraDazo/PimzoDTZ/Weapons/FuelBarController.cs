/*
 * Keeps one stock of fuel for both thrown weapons and a countdown for each, and works out anew
 * each frame whether their buttons can be pressed. The Use methods only subtract the cost and
 * restart the countdown; they check nothing, so a caller must ask the button first, as ThrowBtn
 * does when a drag begins.
 */
namespace vuskPimzoDTZEnter;

/// <summary>The fuel for thrown weapons, and the time that each needs to be ready again.</summary>
public class FuelBarController : LevelPart<FuelBarController>
{
    public Slider fuelBarSlider;
    public Label fuelBarTxt;

    /// <summary>Fuel a second, and of a full tank.</summary>
    public float fuelRechargeSpeed = 5, fuelMax = 100;

    /// <summary>How quickly the bar follows.</summary>
    public float lerpSpeed = 2;

    public int grenadeCost = 25, flameBottleCost = 25;

    /// <summary>Seconds.</summary>
    public float grenadeRechargeTime = 10, flameBottleRechargeTime = 10;
    public Button grenadeBtn, flameBottleBtn;
    public Image grenadeFillImage, flameBottleFillImage;

    /// <summary>
    /// The counters hold the seconds that are left and run down to 0. Awake sets them to the full
    /// time, so a level starts with both weapons waiting.
    /// </summary>
    [NotStored] public float currentFuel, grenadeRechargeTimeCounter, flameBottleRechargeTimeCounter;

    public bool canUseGrenade => grenadeBtn.interactable;
    public bool canUseFlameBottle => flameBottleBtn.interactable;

    public override void Awake()
    {
        base.Awake();
        (currentFuel, grenadeRechargeTimeCounter, flameBottleRechargeTimeCounter) = (fuelMax, grenadeRechargeTime, flameBottleRechargeTime);
        // Nothing can be thrown before the first frame either.
        grenadeBtn.interactable = flameBottleBtn.interactable = false;
    }

    public override void Update()
    {
        fuelBarSlider.value = Maths.Lerp(fuelBarSlider.value, Maths.Clamp01(currentFuel / fuelMax), lerpSpeed * Clock.deltaTime);
        fuelBarTxt.text = (int)currentFuel + "/" + (int)fuelMax;
        // The last step may end a little above fuelMax, which is why the bar's value is clamped.
        if (fuelMax > currentFuel) currentFuel += fuelRechargeSpeed * Clock.deltaTime;
        // Comparing with exactly 0 works because Recharge cuts the counter off there.
        grenadeBtn.interactable = currentFuel >= grenadeCost && grenadeRechargeTimeCounter == 0;
        flameBottleBtn.interactable = currentFuel >= flameBottleCost && flameBottleRechargeTimeCounter == 0;
        Recharge(ref grenadeRechargeTimeCounter, grenadeRechargeTime, grenadeFillImage);
        Recharge(ref flameBottleRechargeTimeCounter, flameBottleRechargeTime, flameBottleFillImage);
    }

    static void Recharge(ref float left, float time, Image shown)
    {
        if (left > 0) left = MathF.Max(0, left - Clock.deltaTime);
        // 1 just after a throw and 0 when ready: 4 seconds left of 10 show 0.4.
        shown.fillAmount = left / time;
    }

    public void UseGrenade()
    {
        currentFuel -= grenadeCost;
        grenadeRechargeTimeCounter = grenadeRechargeTime;
    }

    public void UseFlameBottle()
    {
        currentFuel -= flameBottleCost;
        flameBottleRechargeTimeCounter = flameBottleRechargeTime;
    }
}
