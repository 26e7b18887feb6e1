namespace ZoraVurEzororu;

/// <summary>Tell before a wave who comes in each row, and how many.</summary>
public class Scouts : Component
{
    /// <summary>One for each row, from above, with a head and a number on it.</summary>
    public List<GameObject> signs = new();
    public List<SpriteRenderer> heads = new();
    public List<Label> numbers = new();

    /// <summary>Of all professions.</summary>
    public List<Sprite> headPictures = new();

    /// <summary>What the signs depend on, as it was when they were written.</summary>
    (GameState, int, bool, bool)? seen;

    static GameManager game => GameManager.Instance;
    static EnemyManager enemy => EnemyManager.Instance;

    public override void Update()
    {
        (GameState, int, bool, bool) now = (game.gameState, enemy.currentWave, game.isUnlockUp, game.isUnlockDown);
        if (now == seen) return;
        seen = now;
        foreach ((int row, EnemyManager.CharacterTeamStruct coming) in enemy.NextByRow().Index())
        {
            signs[row].SetActive(game.gameState == GameState.Buy && coming.number > 0);
            heads[row].sprite = headPictures[(int)coming.profession];
            numbers[row].text = coming.number.ToString();
        }
    }
}
