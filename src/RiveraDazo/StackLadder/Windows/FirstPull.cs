namespace StackLadderEnter;

/// <summary>In the first level the hand goes on showing what to do, until the legs are apart.</summary>
public class FirstPull : Component
{
    const float Apart = 30;

    public GameObject hand;

    public override void OnEnable() => hand.SetActive(GradeMgr.Instance.GetLv(GameType.StackRoller) == 1);

    public override void Update()
    {
        if (!hand.activeSelf || !PlayerCtrl.Instance.rider.Exists(out StackRollerPlayer player)) return;
        if (player.playerState != PlayerState.Move || player.rollerStickProxy.targetRot > Apart) hand.SetActive(false);
    }
}
