namespace RiveraDazo.LasterOverload;

/// <summary>Stops beams. It can't be turned, and shakes when somebody tries.</summary>
public class Block : BaseNode
{
    // Its picture alone: beams end where the node is.
    public override void OnSelect(ref GameData gameData) => GetComponentInChildren<SpriteRenderer>().transform.PunchPosition(new Vector3(0.1f, 0, 0), 0.35f);
}
