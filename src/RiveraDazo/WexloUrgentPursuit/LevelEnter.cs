/*
 * Links the level's host with the game: Init stores the host's actions by name, and the On methods
 * run them. Wins, failures and OnReset are dropped once isGameOver is true, while the button and
 * OnClose go through regardless.
 */
using TinyStaticData;
using vusk;

namespace WexloUrgentPursuit;

/// <summary>What the level asks of its game.</summary>
public class LevelEnter : Component
{
    Dictionary<string, Action> events;

    /// <summary>The game's texts.</summary>
    public TextAsset ta;

    /// <summary>The game's music.</summary>
    public SoundSource ad;

    public bool isGameOver() => WexloUrgentPursuitEnter.Instance.State() is GAME_STATE.FINISH or GAME_STATE.NONE;

    public void Init(int levelId, Dictionary<string, Action> events)
    {
        this.events = events;
        ad.volume = WexloUrgentPursuitEnter.bgmVolume;
        TinyLang.Init();
        TinyLang.ParserLangText(ta.text);
    }

    /// <summary>
    /// Before Init this does nothing; afterwards a name missing from the dictionary throws.
    /// </summary>
    void Run(string name) => events?[name]();

    public void OnWin()
    {
        if (!isGameOver()) Run("Success");
    }

    public void OnFail()
    {
        if (isGameOver()) return;
        Run("State");
        Run("Fail");
    }

    public void OnReset()
    {
        if (!isGameOver()) Run("Reset");
    }

    /// <summary>Also after the end.</summary>
    public void OnClickRestBtn() => Run("Reset");
    public void OnClose() => Run("Close");
}
