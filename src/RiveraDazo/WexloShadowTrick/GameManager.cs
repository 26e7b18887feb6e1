using vusk;

namespace WexloShadowTrick;

/// <summary>The cameras, and whether the run is over.</summary>
public class GameManager : GandryMonoSingleton<GameManager>
{
    /// <summary>Sees the room.</summary>
    public Camera mainCamera;
    public Camera uiCamera;

    /// <summary>Hears whether the run was won.</summary>
    [NotStored] public Action<bool> OnGameOver;

    public void GameOver(bool success)
    {
        if (IsGameOver()) return;
        if (success) WexloShadowTrickEnter.Instance.Success();
        else WexloShadowTrickEnter.Instance.Lose();
    }

    public bool IsGameOver() => WexloShadowTrickEnter.Instance.State() == GAME_STATE.FINISH;
}
