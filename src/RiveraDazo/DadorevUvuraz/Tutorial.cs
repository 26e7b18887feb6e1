namespace DadorevUvurazEnter;

/// <summary>The pictures that show without words what is new in a level.</summary>
public class Tutorial : Component
{
    /// <summary>The first is shown in level 1, and so on; places may be empty.</summary>
    public GameObject[] pictures;

    public override void OnEnable()
    {
        GameEvent.OnStatus += Show;
        Ball.OnThrew += Hide;
    }

    public override void OnDisable()
    {
        GameEvent.OnStatus -= Show;
        Ball.OnThrew -= Hide;
    }

    void Show(GameState status)
    {
        if (status == GameState.Playing && LevelData.LimitAmount > 0) Switch(true);
    }

    void Hide() => Switch(false);

    void Switch(bool isShown)
    {
        int place = mainscript.Instance.currentLevel - 1;
        if (place >= 0 && place < pictures.Length && pictures[place] != null) pictures[place].SetActive(isShown);
    }
}
