namespace StackLadderEnter;

/// <summary>Counts the stairs along, in large figures: what the run's coins are worth by now.</summary>
[Requires(typeof(Label))]
public class StairCount : Component
{
    int shown;

    public override void OnEnable() => Show(0);

    public override void Update()
    {
        if (!PlayerCtrl.Instance.rider.Exists(out StackRollerPlayer player) || player.stairs == 0) return;
        int worth = Math.Max(player.stairs, (int)BattleCtrl.Instance.rewardMul);
        if (worth != shown) Show(worth);
    }

    void Show(int worth)
    {
        shown = worth;
        GetComponent<Label>().text = worth == 0 ? "" : "×" + worth;
        transform.localScale = Vector3.one * 1.5f;
        transform.TweenScale(1, 0.25f);
    }
}
