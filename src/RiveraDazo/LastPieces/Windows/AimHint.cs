namespace LastPiecesEnter;

/// <summary>In the first level a hand shows how one aims, whenever no finger is down, until there was a shot.</summary>
public class AimHint : Component
{
    public GameObject hand;

    public override void Update()
    {
        bool isShown = LevelMgr.Instance.CurLevel == 1 && LastPiecesEnter.Instance.moves == 0 && Input.touchCount == 0;
        if (hand.activeSelf != isShown) hand.SetActive(isShown);
    }
}
