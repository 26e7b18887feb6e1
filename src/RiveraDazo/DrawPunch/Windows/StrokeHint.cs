namespace DrawPunchEnter;

/// <summary>In the first level a hand shows the first swipe, until the player makes one.</summary>
public class StrokeHint : Component
{
    public GameObject hand;

    public override void OnEnable() => hand.SetActive(LevelMgr.Instance.LogLevel == 1);

    public override void Update()
    {
        if (PlayerMgr.Instance.IsPlayerMove) hand.SetActive(false);
    }
}
