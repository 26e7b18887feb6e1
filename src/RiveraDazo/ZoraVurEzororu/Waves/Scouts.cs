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
    (bool, int, bool, bool)? seen;

    static GameManager game => GameManager.Instance;
    static EnemyManager enemy => EnemyManager.Instance;

    public override void Update()
    {
        // A row that opens changes where all others come.
        bool isKnown = game.gameState == GameState.Buy && !game.upLock.isOpening && !game.downLock.isOpening;
        (bool, int, bool, bool) now = (isKnown, enemy.currentWave, game.isUnlockUp, game.isUnlockDown);
        if (now == seen) return;
        seen = now;
        foreach ((int row, EnemyManager.CharacterTeamStruct coming) in enemy.NextByRow().Index())
        {
            signs[row].SetActive(isKnown && coming.number > 0);
            heads[row].sprite = headPictures[(int)coming.profession];
            numbers[row].text = coming.number.ToString();
        }
    }
}
