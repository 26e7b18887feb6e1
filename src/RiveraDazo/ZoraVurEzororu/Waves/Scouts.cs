namespace ZoraVurEzororu;

/// <summary>Tell who comes in each row, and how many, from the end of one wave until the next one sets out.</summary>
public class Scouts : Component
{
    /// <summary>One for each row, from above, with a head and a number on it.</summary>
    public List<GameObject> signs = new();
    public List<SpriteRenderer> heads = new();
    public List<Label> numbers = new();

    /// <summary>Of all professions.</summary>
    public List<Sprite> headPictures = new();

    /// <summary>The wave that the signs tell of; 0 while one is fought.</summary>
    int told = -1;

    public override void Update()
    {
        EnemyManager enemy = EnemyManager.Instance;
        int next = GameManager.Instance.gameState is GameState.Buy or GameState.WaveComplete ? enemy.currentWave : 0;
        if (next == told) return;
        told = next;
        foreach ((int row, EnemyManager.CharacterTeamStruct coming) in enemy.NextByRow().Index())
        {
            signs[row].SetActive(next > 0 && coming.number > 0);
            heads[row].sprite = headPictures[(int)coming.profession];
            numbers[row].text = coming.number.ToString();
        }
    }
}
