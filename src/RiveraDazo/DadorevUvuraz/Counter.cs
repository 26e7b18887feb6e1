/*
 * Shows one game value in the label on the same object. Update asks Text for the value each frame
 * and writes it only when it differs. The counter named "Moves" also goes through Warn, which
 * changes the colour and sounds the alarm when few moves are left.
 */
namespace DadorevUvurazEnter;

/// <summary>A number on the screen. What it counts follows from the name of its object.</summary>
public class Counter : Component
{
    const int FewMoves = 5;

    public Color calm = Color.white, alarmed = Color.red;
    Label label;
    bool isAlarmed;

    public override void Awake() => label = GetComponent<Label>();

    public override void Update()
    {
        string text = Text();
        if (text != label.text) label.text = text;
        if (name == "Moves") Warn();
    }

    /// <summary>
    /// An unknown name keeps the text the label already has, and "Target" stays empty unless the
    /// level is about cubs.
    /// </summary>
    string Text() => name switch
    {
        "Moves" => "" + LevelData.LimitAmount,
        "Scores" or "Score" => "" + mainscript.score,
        "Level" => "" + Preferences.GetInt("OpenLevel", 1),
        "Target" => LevelData.targetManager?.target is null || !LevelData.IsTargetCubs() ? "" : LevelData.GetTargetCount() + "/" + LevelData.GetTotalTargetCount(),
        "Lifes" => "" + InitScript.Instance.GetLife(),
        "Gems" => "" + InitScript.Gems,
        "PriceRefill" => "" + LevelEditorBase.THIS.CostIfRefill,
        "FailedExtraMoves" => "+" + LevelEditorBase.THIS.ExtraFailedMoves,
        _ => label.text,
    };

    void Warn()
    {
        bool isLow = LevelData.LimitAmount <= FewMoves && GameEvent.Instance.GameStatus is GameState.Playing or GameState.BlockedGame;
        // Only a change gets past here: going from 6 moves to 5 in play sounds once, and 5 to 4 is
        // silent. Leaving play calms the label, so coming back with few moves sounds again.
        if (isLow == isAlarmed) return;
        isAlarmed = isLow;
        label.color = isLow ? alarmed : calm;
        if (!isLow) return;
        if (GetComponent<ClipPlayer>().Exists(out ClipPlayer player)) player.Play();
        SoundBase.Instance.PlaySound(SoundBase.Instance.alert);
    }
}
