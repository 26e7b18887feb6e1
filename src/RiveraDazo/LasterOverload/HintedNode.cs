/*
 * Brings up the hand when a subclass first calls ShowTip, and lets a reset arm it again. Nodes
 * outside the played board leave it alone.
 */
namespace RiveraDazo.LasterOverload;

/// <summary>A node that can show a hand once, until it is tapped.</summary>
public abstract class HintedNode : RotationNode
{
    public HandTip tip;
    /// <summary>
    /// Stays set after a tap, or the next beam would bring the hand back.
    /// </summary>
    bool tipped;

    protected void ShowTip(ref GameData gameData)
    {
        if (tip == null || tipped || !gameData.IsGameNode(this)) return;
        tip.gameObject.SetActive(true);
        tipped = true;
    }

    public override void OnSelect(ref GameData gameData) { if (tip != null && gameData.IsGameNode(this)) tip.Hide(); }

    public override void OnGameReset(ref GameData gameData)
    {
        base.OnGameReset(ref gameData);
        if (tip == null || !gameData.IsGameNode(this)) return;
        tip.gameObject.SetActive(false);
        tipped = false;
    }
}
