namespace NumberDuelEnter;

/// <summary>In the first level a hand shows the first swipe, until there was one.</summary>
public class SwipeHint : Component
{
    public GameObject hand;

    bool isKnown;

    public override void OnEnable() => isKnown = LevelMgr.Instance.Level > 1;

    public override void Update()
    {
        isKnown |= PlayerMgr.Instance.IsMoving;
        bool isShown = !isKnown && !PlayerMgr.Instance.IsFirstRun;
        if (hand.activeSelf != isShown) hand.SetActive(isShown);
    }
}
