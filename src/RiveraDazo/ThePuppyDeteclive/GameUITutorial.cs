namespace ThePuppyDeteclive;

/// <summary>Presents a prop: it plays, and a text says what it does.</summary>
public class GameUITutorial : Component
{
    public Animator PropAnimeFreeze, PropAnimeErase, PropAnimeResetTimer;

    public override void Awake() => this.Listen<GameUIPropTutorialStartEvent>(TutorialStart);

    public void TutorialStart(GameUIPropTutorialStartEvent e)
    {
        (Animator prop, string text) = GamePlayParams.LevelIndex switch
        {
            1 => (PropAnimeFreeze, LangToString.PropDescFreeze),
            2 => (PropAnimeErase, LangToString.PropDescErase),
            3 => (PropAnimeResetTimer, LangToString.PropDescResetTimer),
            _ => default,
        };
        if (prop == null) return;
        if (prop.gameObject.activeInHierarchy) prop.Play("Anime");
        // Kept: all three use the text of the first.
        if (PropAnimeFreeze.gameObject.activeInHierarchy) PropAnimeFreeze.GetComponentInChildren<Label>().text = text;
    }
}
