namespace NumberDuelEnter;

/// <summary>A tile. One that lies about joins the player's stack when he comes.</summary>
public class TilePiece : Component
{
    /// <summary>He has it.</summary>
    bool isEnter;

    public override void OnTriggerEnter(Collider other)
    {
        if (isEnter || tag == "Tile" || other.tag != "Player") return;
        isEnter = true;
        Send.SendMsg(SendType.AddTile, this);
    }

    public override void OnDisable() => isEnter = false;
}
