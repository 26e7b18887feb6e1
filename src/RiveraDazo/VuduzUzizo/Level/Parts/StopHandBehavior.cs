namespace vuskVuduzUzizo.Scripts;

/// <summary>A press here sends the hand away for good.</summary>
public class StopHandBehavior : Component
{
    public GameObject hand;

    public override void OnMouseDown()
    {
        if (hand == null || !hand.activeSelf) return;
        hand.GetComponent<HandBehavior>().isMoving = false;
        hand.SetActive(false);
    }
}
