namespace DiceMan;

/// <summary>The signs of late levels change sides again and again: no throw is the best one for the whole match.</summary>
public class SignSwap : Component
{
    /// <summary>Seconds between two changes, and of their way.</summary>
    const float Pause = 12, Way = 1.2f;

    Dice die;
    float waited;

    public override void Start() => die = FindObjects<Dice>().First(d => d.diceCamp == DiceCamp.Player);

    public override void Update()
    {
        DiceManManager manager = DiceManManager.Instance;
        if (!manager.playerIsStart || manager.diceManGameState != DiceManGameState.Playing) return;
        waited += Clock.deltaTime;
        // Never under a die that has been thrown at one.
        if (waited < Pause || !die.isCanShoot) return;
        waited = 0;
        foreach (Transform sign in transform) sign.TweenLocalPositionAxis(0, -sign.localPosition.x, Way).Ease(Ease.QuadInOut);
    }
}
