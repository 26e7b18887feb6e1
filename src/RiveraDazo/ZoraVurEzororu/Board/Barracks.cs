namespace ZoraVurEzororu;

/// <summary>Sends out a squad again and again while a wave is fought. Its level is the size of the squads.</summary>
public class Barracks : Component
{
    const int LeastLevel = 1, MostLevel = 5;

    public Profession profession;
    [NotStored] public YTriggerInterval generateCharacterInterval;

    /// <summary>Those alive.</summary>
    [NotStored] public List<CharacterTeam> CharacterTeamList = new();
    [NotStored] public Transform creatCharacterPos;
    public SpriteRenderer Icon;

    /// <summary>One for each level.</summary>
    public List<Sprite> barracksIcon = new();
    [NotStored] public int level;
    public Team CharacterTeam = Team.Blue;
    public Label levelText;

    /// <summary>Not once it is sold.</summary>
    [NotStored] public bool isCanCreat = true;

    static GameManager game => GameManager.Instance;

    public bool IsLike(Barracks other) => profession == other.profession && level == other.level;

    public void Init(int level)
    {
        Icon.sprite = barracksIcon[level - 1];
        Icon.transform.localScale = Vector3.one * (0.33f + 0.02f * Math.Clamp(level - 3, 0, 1));
        this.level = level;
        levelText.text = level.ToString();
        game.OnEnterBattaleState += SetYTriggerCanTrigger;
        generateCharacterInterval = new YTriggerInterval
        {
            TriggerInterval = CSVManager.Instance.barrackseConfigList.FindLast(row => row.Profession == profession)?.GeneratesInter ?? 0,
            speed = HeightenManager.Instance.barracksGenerateCharacterSpeedUp,
        };
    }

    public void LevelUp() => Init(Math.Min(level + 1, MostLevel));
    public void LevelDown() => Init(Math.Max(level - 1, LeastLevel));

    /// <summary>The first squad of a wave comes at once.</summary>
    public void SetYTriggerCanTrigger()
    {
        if (this != null) generateCharacterInterval.CurrentTime += float.MaxValue;
    }

    public override void Update()
    {
        if (game.gameState != GameState.Battleing || game.IsGameOver()) return;
        generateCharacterInterval.YUpdate();
        if (!generateCharacterInterval.CanTrigger()) return;
        generateCharacterInterval.Trigger();
        CreatCharacter(CharacterTeam);
    }

    /// <returns>The squad; null from a barracks that is sold.</returns>
    public CharacterTeam CreatCharacter(Team team)
    {
        if (!isCanCreat) return null;
        ObjectPoolManager pools = ObjectPoolManager.Instance;
        pools.Show("MergeEffect", creatCharacterPos.position, 2);
        var squad = pools.Spawn("CharacterTeam").GetComponent<CharacterTeam>();
        squad.transform.position = creatCharacterPos.position;
        squad.SetCharacterNumber(team, profession, level);
        CharacterTeamList.Add(squad);
        // The pool may lend it to the enemy next.
        squad.OnDead += () => CharacterTeamList.Remove(squad);
        return squad;
    }
}
