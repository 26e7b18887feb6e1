using System.Globalization;

namespace ZoraVurEzororu;

/// <summary>Sends the waves of the level, and knows when one is beaten.</summary>
public class EnemyManager : GandryMonoSingleton<EnemyManager>
{
    internal const int Rows = 5;
    const int OpenRows = 3, LowestRow = 4, VictorySound = 10;

    /// <summary>What a wave may open, as the table says it.</summary>
    const int UpperArea = 1, LowerArea = 2;

    /// <summary>Of the first column of spawn points.</summary>
    const float FirstX = 4.6f;

    /// <summary>Every wave pays this, and what its table says.</summary>
    const int Reward = 1000;

    public struct CharacterTeamStruct
    {
        public Profession profession;
        public int number;
    }

    public struct Wave
    {
        public List<CharacterTeamStruct> teams, BossTeams;
        public int UnlockArea, GetMoneyNumber;
    }

    /// <summary>Metres between two columns, and what long waves add after some of them.</summary>
    public float columnGap = 6, teamGap = 3;
    [NotStored] public List<Wave> waves = new();

    /// <summary>The spawn points, column by column, each from the upper row to the lower one.</summary>
    public List<CreatBarracks> Barrackses = new();

    /// <summary>The wave that comes next, from 1.</summary>
    [NotStored] public int currentWave = 1;
    [NotStored] public List<CharacterTeam> currentEnemys = new();
    [NotStored] public GamePanel gamePanel;
    [NotStored] public VictoryPanel victoryPanel;

    static GameManager game => GameManager.Instance;
    static ZoraVurEzororuEnter entry => ZoraVurEzororuEnter.Instance;

    public override void Start()
    {
        UIManager.Instance.TryGetPanel(out gamePanel, true);
        UIManager.Instance.TryGetPanel(out victoryPanel, true);
        foreach (LevelEnemyConfigCSVType row in CSVManager.Instance.LevelEnemyConfigCsvTypes)
        {
            List<CharacterTeamStruct> teams = Squads(row.Profession_Number), bosses = Squads(row.BossProfession_Number);
            if (teams.Count + bosses.Count == 0) break;
            waves.Add(new Wave { teams = teams, BossTeams = bosses, UnlockArea = row.UnlockArea, GetMoneyNumber = row.GetMoneyNumber });
        }
        entry.goal = waves.Count;
        gamePanel.UpdateWaveNumber(currentWave, waves.Count);
    }

    static List<CharacterTeamStruct> Squads(List<string> cells) => [.. cells.Where(cell => cell.Length > 0).Select(cell => cell.Split('_'))
        .Select(cell => new CharacterTeamStruct { profession = Enum.Parse<Profession>(cell[0]), number = int.Parse(cell[1], CultureInfo.InvariantCulture) })];

    public bool IsHaveBossInWave(int wave) => waves[wave - 1].BossTeams.Count > 0;

    public void CreatWave()
    {
        if (!IsHaveBossInWave(currentWave)) CreatWaveEnemy();
        else UIManager.Instance.ShowPanel<BossPanel>().ShowBoss(waves[currentWave - 1].BossTeams[^1].profession, CreatWaveEnemy);
    }

    public void CreatWaveEnemy()
    {
        List<(int point, CharacterTeamStruct squad)> squads = NextSquads();
        ChangeTeamSpacingDistance(squads.Count);
        game.ChangeState(GameState.Battleing);
        foreach ((int point, CharacterTeamStruct squad) in squads) CreatEnemy(point, squad.number, squad.profession);
        UIManager.Instance.ShowPanel<VictoryPanel>();
        victoryPanel.SetAwardNumberOnWaveVictory(waves[currentWave - 1].GetMoneyNumber + Reward, squads.Sum(one => one.squad.number));
        currentWave++;
    }

    /// <summary>A summoner comes alone, whatever the table says.</summary>
    static int SizeOf(Profession profession, int number) => profession == Profession.Mage2Summoner ? 1 : number;

    /// <summary>By the time the next wave comes: what the last one has won opens before.</summary>
    bool IsOpen(bool isUnlocked, int area) => isUnlocked || (currentWave > 1 && waves[currentWave - 2].UnlockArea == area);

    /// <summary>The squads of the next wave, and from which points they come.</summary>
    List<(int point, CharacterTeamStruct squad)> NextSquads()
    {
        Wave wave = waves[currentWave - 1];
        List<int> points = [.. Enumerable.Range(0, Barrackses.Count)];
        // Kept: of a locked row only the first point is left out.
        if (!IsOpen(game.isUnlockUp, UpperArea)) points.Remove(0);
        if (!IsOpen(game.isUnlockDown, LowerArea)) points.Remove(LowestRow);
        return [.. wave.teams.Concat(wave.BossTeams).Select((squad, i) => (points[i % points.Count], squad))];
    }

    /// <summary>What the next wave sends into each row, from above: all soldiers, and of which profession most are, or the boss. None after the last wave.</summary>
    public CharacterTeamStruct[] NextByRow()
    {
        var rows = new CharacterTeamStruct[Rows];
        if (currentWave > waves.Count) return rows;
        foreach (var row in NextSquads().GroupBy(one => one.point % Rows, one => one.squad))
            rows[row.Key] = new CharacterTeamStruct { number = row.Sum(squad => SizeOf(squad.profession, squad.number)), profession = row.MaxBy(squad => (squad.profession >= Profession.Boss1, squad.number)).profession };
        return rows;
    }

    public void CreatEnemy(int barracksIndex, int number, Profession profession)
    {
        CreatBarracks point = Barrackses[barracksIndex];
        CharacterTeam squad = point.Creat(profession, SizeOf(profession, number)).CreatCharacter(Team.Red);
        point.ClearBarracks();
        currentEnemys.Add(squad);
        // The pool may lend it to the player next.
        squad.OnDead += () => currentEnemys.Remove(squad);
    }

    /// <summary>Longer waves come in groups with more room between them.</summary>
    public void ChangeTeamSpacingDistance(int teamCount)
    {
        int rows = OpenRows + (game.isUnlockUp ? 1 : 0) + (game.isUnlockDown ? 1 : 0);
        for (int i = 0; i < Barrackses.Count; i++)
        {
            Transform point = Barrackses[i].transform;
            point.localPosition = new Vector3(PointX(i, teamCount, rows), point.localPosition.y, point.localPosition.z);
        }
    }

    public float PointX(int point, int teamCount, int rows)
    {
        int depth = (int)MathF.Ceiling(teamCount / (float)rows);
        float x = columnGap * (point / Rows) + FirstX;
        return depth <= 3 ? x : x + teamGap * (point / (Rows * (int)MathF.Ceiling(depth * 0.5f)));
    }

    public override void Update()
    {
        if (game.IsGameOver()) return;
        if (game.gameState == GameState.Battleing && currentEnemys.Count == 0) WinWave();
        gamePanel.UpdateEnemyNumberUI(currentEnemys.Sum(squad => squad.CharacterBaseList.Count));
    }

    void WinWave()
    {
        game.ChangeState(GameState.WaveComplete);
        entry.reached = currentWave - 1;
        bool isLast = currentWave > waves.Count;
        // Who leaves during the feast keeps the win.
        if (isLast) entry.Celebrate();
        this.NewDelay(1, () =>
        {
            // A last shot may have brought the wall down.
            if (game.IsGameOver()) return;
            if (isLast)
            {
                AudioManager.Instance.PlayAudio(transform, VictorySound, 4);
                this.NewDelay(2, () => game.GameOver(true));
            }
            victoryPanel.Victory(isLast);
        });
    }

    /// <summary>Opens what the last wave has won.</summary>
    /// <returns>Whether there is something, and the call will come.</returns>
    public bool UnlockAreaIfCan(Action onComplete)
    {
        Lock opened = waves[currentWave - 2].UnlockArea switch { UpperArea => game.upLock, LowerArea => game.downLock, _ => null };
        if (opened == null) return false;
        opened.Unlock(onComplete);
        return true;
    }
}
