namespace RiveraDazo.LasterOverload;

/// <summary>Stops beams. It can't be turned, and shakes when somebody tries.</summary>
public class Block : BaseNode
{
    public override void OnSelect(ref GameData gameData)
    {
        // Its picture alone: beams end where the node is.
        Transform picture = GetComponentInChildren<SpriteRenderer>().transform;
        Tweens.Stop(picture, jumpToEnd: true);
        picture.PunchPosition(new Vector3(0.1f, 0, 0), 0.35f);
    }
}
