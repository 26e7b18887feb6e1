/*
 * Moves a hand to and fro and pulses the area below it until it is dismissed. Hide only raises a
 * flag: Update then fades the hand over EndTime, and Pulse switches the whole object off when the
 * area is next at its faintest. OnEnable puts everything back, so activating the object again
 * starts it afresh.
 */
namespace RiveraDazo.LasterOverload;

/// <summary>A hand that taps on a node while the place below it pulses.</summary>
public class HandTip : Component
{
    /// <summary>Seconds.</summary>
    const float FadeTime = 0.8f, EndTime = 0.8f;
    const float Half = FadeTime / 2, Faint = 0.2f;

    public float handSpeed = 1;
    public SpriteRenderer area, hand;

    /// <summary>Where the hand taps, beside its parent.</summary>
    public Vector3 handDesitination = new(0.1f, -0.2f, 0);
    public bool debugEnd;
    Vector3 initPosition;
    float handMoveTimer, areaTimer, endTimer;
    bool ending, lastFrameFading;

    public float AreaAlpha { get => area.color.a; set => area.color.a = value; }
    public float HandAlpha { get => hand.color.a; set => hand.color.a = value; }

    public override void Awake() => initPosition = hand.transform.localPosition;

    public override void OnEnable()
    {
        hand.gameObject.SetActive(true);
        hand.transform.localPosition = initPosition;
        HandAlpha = AreaAlpha = 1;
        handMoveTimer = areaTimer = endTimer = 0;
        ending = lastFrameFading = false;
    }

    public void Hide() => ending = true;

    public override void Update()
    {
        if (hand.gameObject.activeSelf) MoveHand();
        if (ending)
        {
            float gone = Math.Min(1, endTimer / EndTime);
            if (gone < 1) HandAlpha = 1 - gone;
            else hand.gameObject.SetActive(false);
            // It counts on after the hand is gone, because Pulse waits for it to pass EndTime.
            endTimer += Clock.deltaTime;
        }
        Pulse();
    }

    void MoveHand()
    {
        handMoveTimer = Math.Min(2, handMoveTimer + Clock.deltaTime * handSpeed);
        if (handMoveTimer >= 2) handMoveTimer = 0;
        // The timer runs from 0 to 2: at 0 the hand is at its start, at 1 on the node, and at 1.5
        // halfway back.
        hand.transform.localPosition = handDesitination + (initPosition - handDesitination) * Maths.Clamp01(Math.Abs(1 - handMoveTimer));
    }

    void Pulse()
    {
        float into = areaTimer - Half;
        if (into < 0)
        {
            // Half + into is areaTimer again: 0.2 of the 0.4 seconds give an opacity of 0.6.
            AreaAlpha = Maths.Lerp(1, Faint, Math.Min(1, (Half + into) / Half));
            lastFrameFading = true;
        }
        else
        {
            // True only in the first frame after the fading half, so the area does not vanish
            // while it is bright.
            if (endTimer > EndTime && lastFrameFading)
            {
                gameObject.SetActive(false);
                return;
            }
            AreaAlpha = Maths.Lerp(Faint, 1, Math.Min(1, into / Half));
            if (AreaAlpha >= 1) areaTimer = 0;
            lastFrameFading = false;
        }
        areaTimer = Math.Min(FadeTime, areaTimer + Clock.deltaTime);
    }
}
