namespace DiceMan;

/// <summary>The moment of a loss: shows what says that the board has crossed the player's line.</summary>
public class LossSign : Component
{
    public GameObject[] shown = [];

    public override void Start() => DiceManManager.Instance.DiceManGameOver += Show;
    public override void OnDestroy() => DiceManManager.Instance.DiceManGameOver -= Show;

    void Show(DiceManGameState state)
    {
        if (state != DiceManGameState.Fail) return;
        foreach (GameObject part in shown) part.SetActive(true);
    }
}
