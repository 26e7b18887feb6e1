/*
 * Checks the screens of the defence game: the two lessons, the pause, the coins of a victory, the
 * listeners of a panel and the introduction of professions. Tests open a level, let it settle for
 * some frames, and then press buttons through the UI camera or call a panel directly. Panel
 * fetches a screen whether it is showing or not. The lessons are followed by their current step,
 * which moves on only when the player has done what it asks.
 */
using ZoraVurEzororu;
using Step = ZoraVurEzororu.TutorialManager.TutorialState;

namespace Games.Tests;

/// <summary>The screens of the defence game, and its lessons.</summary>
public class DefenceScreenTests : ClientTest
{
    const string Game = "zoravurezororu";

    static GameManager game => GameManager.Instance;
    static UIManager screens => UIManager.Instance;
    static Step step => TutorialManager.Instance.tutorialState;

    /// <summary>
    /// Also hands out a hidden panel, so a caller who cares has to ask isShowing. One that was
    /// thrown away is replaced by a new one, as the test of the listeners shows.
    /// </summary>
    static T Panel<T>() where T : YBasePanel
    {
        screens.TryGetPanel(out T panel, true);
        return panel;
    }

    void Press(Button button)
    {
        // A real tap at the place of the button, with frames afterwards for the game to answer.
        Tap(game.uiCamera.WorldToScreenPoint(button.transform.position), held: 2, after: 10);
    }

    [Fact]
    public void The_first_lesson_buys_and_starts()
    {
        Open(Game);
        host.Step(10);
        var ready = Panel<ReadyPanel>();
        // The lesson wants four purchases and keeps the start button hidden until the last is
        // made.
        for (int i = 0; i < 4; i++)
        {
            Assert.Equal((Step.Buy, false), (step, ready.StartBtn_Btn.gameObject.activeSelf));
            Press(ready.BuyBtn_Btn);
        }
        Assert.Equal((Step.StartGame, 1420), (step, game.moneyNumber));
        // One for each row from which soldiers come, and one more.
        Assert.Equal([0, 2, 1, 1, 0], Enumerable.Range(0, DefencePlayer.Rows).Select(row => BuyBarracksManager.Instance.Row(row).Count(area => area.canDragGameObject != null)));
        Press(ready.StartBtn_Btn);
        Assert.Equal((Step.GiveOnceProp, GameState.Battleing, false), (step, game.gameState, Panel<TutorialPanel>().isShowing));
        // Asking for the start button in the middle of a battle must not bring it back.
        ready.SetStartBtnActive(true);
        Assert.False(ready.StartBtn_Btn.gameObject.activeSelf);
    }

    [Fact]
    public void The_second_lesson_merges_and_carries_forward()
    {
        Open(Game, 2);
        host.Step(10);
        List<BoxArea> areas = BuyBarracksManager.Instance.BoxAreaList;
        // Areas are numbered row by row, four to a row: 4 and 5 are the first two of row 1, and 15
        // is the last of row 3.
        Vector2 At(int area) => game.mainCamera.WorldToScreenPoint(areas[area].transform.position);
        for (int i = 0; i < 2; i++) Press(Panel<ReadyPanel>().BuyBtn_Btn);
        Assert.Equal(Step.Merge, step);
        Drag(At(4), At(5), after: 20);
        Assert.Equal(Step.Drag, step);
        Drag(At(5), At(15), after: 60);
        // The step does not change at once: 60 frames after the drop it is still Drag, and 70
        // later the start button is there.
        Assert.Equal(Step.Drag, step);
        host.Step(70);
        Assert.Equal((Step.StartGame, true), (step, Panel<ReadyPanel>().StartBtn_Btn.gameObject.activeSelf));
        // Then it points at a row that is open to the enemy.
        Press(Panel<ReadyPanel>().StartBtn_Btn);
        GameObject arrow = GandryToolKit.Instance.GetCurrentLevel<LevelEnter>().map.arrow2;
        // Area 4 lies in row 1, so the arrow has to stand at the height of that row.
        Assert.Equal((true, areas[4].transform.position.y), (arrow.activeSelf, arrow.transform.position.y));
    }

    [Fact]
    public void A_pause_stops_time_and_gives_back_the_pace()
    {
        Open(Game, 8);
        host.Step(10);
        game.ChangeState(GameState.Battle);
        host.Step(5);
        // The double pace is set first, so that going on after the pause can be told from a plain
        // return to 1.
        Press(Panel<BattlePanel>().AccelerationButton_Btn);
        Assert.Equal(2, Clock.timeScale);
        Press(Panel<GamePanel>().Pause_Btn);
        Assert.Equal(0, Clock.timeScale);
        Press(Panel<PausePanel>().ContinueBtn_Btn);
        Assert.Equal((2, false), (Clock.timeScale, Panel<PausePanel>().isShowing));
        // The end of a wave does not keep the player's pace but sets it to 1.
        game.ChangeState(GameState.WaveComplete);
        Assert.Equal(1, Clock.timeScale);
    }

    [Fact]
    public void Who_falls_pays_his_share_and_hidden_coins_pay_nothing()
    {
        Open(Game, 8);
        host.Step(10);
        var victory = screens.ShowPanel<VictoryPanel>();
        // 1000 shared among 7 is 142 with 6 left over, so one who falls pays 142.
        victory.SetAwardNumberOnWaveVictory(1000, 7);
        int money = game.moneyNumber;
        victory.AddOneCoin(2, 1);
        host.Step(70);
        Assert.Equal(money + 142, game.moneyNumber);
        victory.AddOneCoin(2, 1);
        // The panel is hidden after 10 frames, while the coin is still on its way, and the money
        // must not change later either.
        host.Step(10);
        victory.HidePanel();
        host.Step(70);
        Assert.Equal(money + 142, game.moneyNumber);
    }

    [Fact]
    public void A_panel_tells_its_listeners_once_or_always()
    {
        Open(Game, 8);
        var heard = new List<string>();
        var pause = Panel<PausePanel>();
        pause.OnPanelShow(() => heard.Add("once")).OnPanelShow(() => heard.Add("always"), persistence: true);
        for (int i = 0; i < 2; i++)
        {
            screens.ShowPanel<PausePanel>();
            // Showing a panel that already shows tells nobody, so in two rounds the lasting
            // listener is heard twice and the other once.
            screens.ShowPanel<PausePanel>();
            host.Step(20);
            // The second time the panel is hidden for good, which is why the next request gets
            // another object.
            screens.HidePanel<PausePanel>(i == 1);
            host.Step(20);
        }
        Assert.Equal(["once", "always", "always"], heard);
        Assert.NotSame(pause, Panel<PausePanel>());
    }

    [Theory, InlineData(4, 1, "Archer"), InlineData(4, 2, "Archer Archer2Artillery"), InlineData(7, 3, "Mage Mage2Summoner")]
    public void A_profession_is_introduced_wave_by_wave(int level, int wave, string shown)
    {
        Open(Game, level);
        host.Step(5);
        // Set before the panel is shown, since the cards depend on the wave.
        EnemyManager.Instance.currentWave = wave;
        var panel = screens.ShowPanel<ProfessionIntroducePanel>();
        host.Step(40);
        // The names are split at the spaces, and the order of the cards counts as well as their
        // number.
        Assert.Equal(shown.Split(' '), panel.GetComponentsInChildren<ProfessionIntroduceItem>().Select(card => card.characterTran.GetComponent<CharacterBase>().profession.ToString()));
        Assert.True(panel.CloseBtn_Btn.interactable);
    }
}
