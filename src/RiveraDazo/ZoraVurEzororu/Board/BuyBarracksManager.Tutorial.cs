namespace ZoraVurEzororu;

/// <summary>What the first two levels show at the board.</summary>
public partial class BuyBarracksManager
{
    /// <summary>A barracks has been bought.</summary>
    void TeachAfterBuy() { }

    /// <summary>The hand drags from one thing to another, again and again while the lesson stands at this step.</summary>
    public void TutorialHand(Transform from, Transform to, TutorialManager.TutorialState state) { }
}
