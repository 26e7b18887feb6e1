namespace ZoraVurEzororu;

/// <summary>Tell before a wave how many come in each row.</summary>
public class Scouts : Component
{
    /// <summary>One for each row, from above, and the number on it.</summary>
    public List<GameObject> signs = new();
    public List<Label> numbers = new();

    /// <summary>What the signs depend on, as it was when they were written.</summary>
    (GameState, int, bool, bool)? seen;

    static GameManager game => GameManager.Instance;
    static EnemyManager enemy => EnemyManager.Instance;

    public override void Update()
    {
        (GameState, int, bool, bool) now = (game.gameState, enemy.currentWave, game.isUnlockUp, game.isUnlockDown);
        if (now == seen) return;
        seen = now;
        int[] coming = enemy.NextByRow();
        for (int row = 0; row < signs.Count; row++)
        {
            signs[row].SetActive(game.gameState == GameState.Buy && coming[row] > 0);
            numbers[row].text = coming[row].ToString();
        }
    }
}
