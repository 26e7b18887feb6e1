namespace PinBall;

/// <summary>Announces the opponent's next volley: a ring closes around its cannon, and before the end it trembles.</summary>
public class VolleySign : Component
{
    /// <summary>Share of the wait from which on it warns.</summary>
    const float Soon = 0.65f;

    public AIPlayer side;
    public GameObject track, alarm;
    public Image ring;

    public override void LateUpdate()
    {
        float charge = side.Charge;
        bool isSoon = charge >= Soon;
        track.SetActive(charge > 0);
        alarm.SetActive(isSoon);
        ring.fillAmount = charge;
        ring.color = Palette.Get(isSoon ? "red" : "yellow");
        transform.localScale = 0.01f * (isSoon ? 1.06f + 0.06f * MathF.Sin(Clock.time * 40) : 1) * Vector3.one;
    }
}
