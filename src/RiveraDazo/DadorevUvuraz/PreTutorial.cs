namespace DadorevUvurazEnter;

/// <summary>A last moment to look before the first shot.</summary>
public class PreTutorial : Component
{
    public override void OnEnable() => mainscript.StopControl = true;

    public void Stop()
    {
        mainscript.StopControl = false;
        gameObject.SetActive(false);
        // A pause goes on until somebody ends it.
        if (GameEvent.Instance.GameStatus == GameState.PrePlayBanner) GameEvent.Instance.GameStatus = GameState.Tutorial;
    }
}
