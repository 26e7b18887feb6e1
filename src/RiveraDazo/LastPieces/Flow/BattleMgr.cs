/*
 * Takes a battle from Wait through Game to GameOver and sets the world up for it. Init comes
 * first; Clear gives back the gravity, light and camera that it changed and stops listening.
 * GameStateMgr calls StartBattle on entering Battle, and only from then on does a GameOver message
 * count. A loss switches the screen at once, while a win goes through CoWaitWin.
 */
using System.Collections;

namespace LastPiecesEnter;

/// <summary>Whichever comes first of win and loss decides the battle. A win is seen for a second before the client hears of it.</summary>
public class BattleMgr : Singleton<BattleMgr>
{
    public const int PASS_GOLD = 50;
    const float Gravity = -30;

    readonly object waitCloseWin = Wait.Seconds(1);
    GameObject lightGO, camera;

    /// <summary>How the world's things fell before. (The name is fixed.)</summary>
    float graviry;

    BattleState state;

    public BattleState State => state;

    /// <summary>
    /// A second Init without Clear between would store -30 as the old gravity, and the client's
    /// would be lost.
    /// </summary>
    public void Init()
    {
        graviry = Physics.gravity.y;
        Physics.gravity = new Vector3(0, Gravity, 0);
        // The client's own. The game brings both.
        lightGO = SwitchOff("Directional Light");
        camera = SwitchOff("Main Camera");
        state = BattleState.Wait;
        Listen(true);
    }

    static GameObject SwitchOff(string name)
    {
        // Find sees only active objects, so the result must be kept: once switched off, Clear
        // could not find it by name.
        GameObject found = GameObject.Find(name);
        if (found != null) found.SetActive(false);
        return found;
    }

    public void Clear()
    {
        Physics.gravity = new Vector3(0, graviry, 0);
        state = BattleState.Wait;
        if (lightGO != null) lightGO.SetActive(true);
        if (camera != null) camera.SetActive(true);
        Listen(false);
    }

    void Listen(bool listens) => Send.Listen(listens,
        (SendType.RestartGame, OnRestartGame), (SendType.NextGame, OnNextGame), (SendType.GameOver, OnGameOver));

    public void StartBattle()
    {
        PlayerMgr.Instance.StartBattle();
        state = BattleState.Game;
    }

    void OnRestartGame(object[] _)
    {
        state = BattleState.Wait;
        GameStateMgr.Instance.SwitchState(GameState.Main);
    }

    /// <summary>
    /// Goes by way of RestartGame, so that its other listeners, such as CameraMgr, start afresh
    /// too.
    /// </summary>
    void OnNextGame(object[] _)
    {
        state = BattleState.Wait;
        Send.SendMsg(SendType.RestartGame);
    }

    void OnGameOver(object[] _objs)
    {
        // The first result moves the state on, so a later one, such as a loss reported during the
        // second after a win, is dropped.
        if (state != BattleState.Game) return;
        state = BattleState.GameOver;
        if (!(bool)_objs[0])
        {
            PlayerMgr.Instance.ShowLeft();
            GameStateMgr.Instance.SwitchState(GameState.GameOver);
            LastPiecesEnter.Instance.Lose();
            return;
        }
        LastPiecesEnter.Instance.Celebrate();
        Send.SendMsg(SendType.AddLevel, 1);
        CurrencyMgr.Instance.AddGold(PASS_GOLD);
        CoDelegator.Coroutine(CoWaitWin());
    }

    IEnumerator CoWaitWin()
    {
        yield return waitCloseWin;
        GameStateMgr.Instance.SwitchState(GameState.GameOver);
        LastPiecesEnter.Instance.Finish();
    }
}
