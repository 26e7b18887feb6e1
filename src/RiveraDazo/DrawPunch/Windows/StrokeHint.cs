namespace DrawPunchEnter;

/// <summary>In one of the first levels a hand shows a stroke, until the player makes one.</summary>
public class StrokeHint : Component
{
    public GameObject hand;
    public int level = 1;

    public override void OnEnable() => hand.SetActive(LevelMgr.Instance.LogLevel == level);

    public override void Update()
    {
        if (PlayerMgr.Instance.IsPlayerMove) hand.SetActive(false);
    }
}
