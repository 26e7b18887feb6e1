using ZoraVurEzororu;

namespace Games.Tests;

/// <summary>
/// Plays the defence game by touch, a little beside what is meant: buys, merges what is equal in a row, and carries barracks to
/// where the enemy is strongest.
/// </summary>
/// <param name="carries">Otherwise barracks stay in the row into which they were bought.</param>
/// <param name="merges">Otherwise none are dragged together.</param>
/// <param name="foresees">He knows the level: in which rows the next wave comes.</param>
sealed class DefencePlayer(Action<Vector2> tap, Action<Vector2, Vector2> drag, Action<int> wait, bool carries = true, bool merges = true, bool foresees = false)
{
    public const int Columns = 4, Rows = 5;
    const int Miss = 14;

    readonly Random random = new(3);

    /// <summary>How often he carries before he starts.</summary>
    int patience = 8;

    static GameManager game => GameManager.Instance;
    static BuyBarracksManager board => BuyBarracksManager.Instance;

    static T Panel<T>() where T : YBasePanel => UIManager.Instance.panelsDic.TryGetValue(typeof(T).Name, out YBasePanel panel) && panel.isShowing ? (T)panel : null;

    Vector2 Near(Vector2 point) => point + new Vector2(random.Next(-Miss, Miss + 1), random.Next(-Miss, Miss + 1));
    Vector2 OnScreen(BoxArea area) => Near(game.mainCamera.WorldToScreenPoint(area.transform.position));
    Vector2 OnScreen(Button button) => Near(game.uiCamera.WorldToScreenPoint(button.transform.position));

    static bool CanPress(Button button) => button != null && button.gameObject.activeInHierarchy && button.interactable;

    public static BoxArea Area(int row, int column) => board.BoxAreaList[row * Columns + column];
    static Barracks Standing(BoxArea area) => area.canDragGameObject == null ? null : area.canDragGameObject.barracks;
    static IEnumerable<BoxArea> Row(int row) => board.BoxAreaList.Skip(row * Columns).Take(Columns);

    static float Strength(int row) => Row(row).Select(Standing).Where(one => one != null).Sum(one => one.level);

    /// <summary>What comes in each row: the squads of the next wave, or those on the field.</summary>
    float[] Threats()
    {
        var threats = new float[Rows];
        EnemyManager enemy = EnemyManager.Instance;
        if (game.gameState == GameState.Battleing)
            foreach (CharacterTeam squad in enemy.currentEnemys)
                threats[Enumerable.Range(0, Rows).MinBy(row => Math.Abs(enemy.Barrackses[row].transform.position.y - squad.transform.position.y))] += squad.CharacterBaseList.Sum(Weight);
        else if (!foresees)
            for (int row = 0; row < Rows; row++) threats[row] = Row(row).First().isUnlock ? 1 : 0;
        else if (enemy.currentWave <= enemy.waves.Count)
        {
            EnemyManager.Wave wave = enemy.waves[enemy.currentWave - 1];
            List<int> points = [.. Enumerable.Range(0, enemy.Barrackses.Count)];
            if (!game.isUnlockUp) points.Remove(0);
            if (!game.isUnlockDown) points.Remove(4);
            foreach ((int i, EnemyManager.CharacterTeamStruct squad) in wave.teams.Concat(wave.BossTeams).Index())
            {
                characterAttributesCSVType unit = CSVManager.Instance.characterAttributesCSVType.Find(row => row.Profession == squad.profession);
                threats[points[i % points.Count] % Rows] += squad.number * (unit.MaxHp + unit.ATK);
            }
        }
        return threats;
    }

    static float Weight(CharacterBase unit) => unit.characterAttributes.CurrentHp + unit.characterAttributes.ATK;

    /// <summary>One move; without any, a moment passes.</summary>
    public void Move()
    {
        if (!(Choose() || Learn() || UseCard() || Buy() || (merges && Merge()) || (carries && (game.gameState != GameState.Buy || patience-- > 0) && Carry()) || Start())) wait(20);
    }

    bool Press(Button button)
    {
        if (!CanPress(button)) return false;
        tap(OnScreen(button));
        return true;
    }

    /// <summary>The lesson wants a barracks in another row.</summary>
    bool Learn()
    {
        if (TutorialManager.Instance.tutorialState != TutorialManager.TutorialState.Drag) return false;
        drag(OnScreen(board.BoxAreaList.Find(area => Standing(area) != null)), OnScreen(board.BoxAreaList[15]));
        wait(150);
        return true;
    }

    /// <summary>A card is thrown among the enemies once some are there.</summary>
    bool UseCard()
    {
        if (game.gameState != GameState.Battleing || EnemyManager.Instance.currentEnemys.Count(squad => squad.isInCamera) < 2) return false;
        BoxArea table = SkillManager.Instance.GetANoNullTable();
        if (table == null) return false;
        drag(OnScreen(table), Near(new Vector2(800, 1100)));
        return true;
    }

    bool Choose()
    {
        foreach (YBasePanel screen in UIManager.Instance.panelsDic.Values)
            if (screen is ProfessionIntroducePanel or SelectivePowerPanel && screen.isShowing)
            {
                Button[] buttons = [.. screen.GetComponentsInChildren<Button>().Where(CanPress)];
                if (buttons.Length > 0) tap(OnScreen(buttons[random.Next(buttons.Length)]));
                wait(30);
                return true;
            }
        return false;
    }

    bool Buy() => !board.BoxAreaIsFull() && Panel<ReadyPanel>() is var ready && ready != null && Press(ready.BuyBtn_Btn);

    bool Start() => game.gameState == GameState.Buy && Panel<ReadyPanel>() is var ready && ready != null && Press(ready.StartBtn_Btn);

    bool Merge()
    {
        List<BoxArea> taken = board.BoxAreaList.FindAll(area => Standing(area) != null);
        // Without need only what is in one row, and small: three soldiers of four are a loss.
        bool isFull = board.BoxAreaIsFull();
        foreach (BoxArea one in taken)
            foreach (BoxArea other in taken)
                if (one != other && Standing(one).IsLike(Standing(other)) && Standing(one).level < (isFull ? game.barracksMaxLevel : 2) && (isFull || one.transform.position.y == other.transform.position.y))
                {
                    drag(OnScreen(one), OnScreen(other));
                    return true;
                }
        return false;
    }

    bool Carry()
    {
        float[] threats = Threats();
        float all = threats.Sum(), strength = Enumerable.Range(0, Rows).Sum(Strength);
        if (all == 0 || strength == 0) return false;
        float Lack(int row) => threats[row] / all * strength - Strength(row);
        int to = Enumerable.Range(0, Rows).Where(row => Row(row).Any(area => area.isFree)).OrderByDescending(Lack).FirstOrDefault(-1);
        if (to < 0) return false;
        BoxArea from = Enumerable.Range(0, Rows).Where(row => row != to && Strength(row) > 0).OrderBy(Lack).SelectMany(Row)
            .FirstOrDefault(area => Standing(area) is var one && one != null && Lack(to) >= one.level);
        if (from == null) return false;
        drag(OnScreen(from), OnScreen(Row(to).First(area => area.isFree)));
        return true;
    }
}
