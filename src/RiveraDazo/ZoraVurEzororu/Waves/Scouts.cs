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

    /// <summary>So much the sign of a row that nobody guards swells and shrinks, and how fast.</summary>
    const float Beat = 0.15f, Haste = 7;

    /// <summary>The wave that the signs tell of; 0 while one is fought.</summary>
    int told = -1;

    public override void Update()
    {
        EnemyManager enemy = EnemyManager.Instance;
        Warn();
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

    /// <summary>Once the first barracks stands.</summary>
    void Warn()
    {
        BuyBarracksManager board = BuyBarracksManager.Instance;
        bool isBuilt = board.BoxAreaList.Exists(area => area.canDragGameObject != null);
        for (int row = 0; row < signs.Count; row++)
            if (signs[row].activeSelf) signs[row].transform.localScale = Vector3.one * (isBuilt && board.IsOpen(row) ? 1 + Beat * MathF.Sin(Clock.time * Haste) : 1);
    }
}
