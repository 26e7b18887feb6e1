namespace ZoraVurEzororu;

/// <summary>What the first two levels show on this screen.</summary>
public partial class ReadyPanel
{
    void ShowHowToBuy() { }

    /// <summary>The steps that end when a wave begins.</summary>
    void LeaveTutorialStart() { }

    /// <summary>The hand points at the start button.</summary>
    public void HintStartGame() { }
}
