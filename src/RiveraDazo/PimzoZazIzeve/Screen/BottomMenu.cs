namespace ZAZIzeves.Scripts;

/// <summary>The menu within the level.</summary>
public class BottomMenu : Component
{
    public void OnHome() => LevelManager.Instance.OnHome();
    public void OnReset() => LevelManager.Instance.OnReset();
}
