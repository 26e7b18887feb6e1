namespace RiveraDazo.Kits.Pursuit;

/// <summary>Falls over the thief when he is caught. Until then it is a part of him, switched off.</summary>
public class Cage : Component
{
    const float High = 1100;

    public const float FallTime = 0.45f;

    /// <summary>How he looks in it.</summary>
    public Sprite sorry;

    internal void Fall(AIController thief)
    {
        thief.GetComponent<Image>().sprite = sorry;
        // He may sit in a box, where nothing of him is seen.
        transform.SetParent(thief.transform.parent);
        gameObject.SetActive(true);
        transform.position = thief.NowPoint.transform.position;
        Vector3 place = transform.localPosition;
        transform.localPosition = place + Vector3.up * High;
        transform.TweenLocalPositionAxis(1, place.y, FallTime).Ease(Ease.BounceOut);
    }
}
