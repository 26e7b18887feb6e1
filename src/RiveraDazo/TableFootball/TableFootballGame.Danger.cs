namespace RiveraDazo.TableFootball;

public partial class TableFootballGame
{
    /// <summary>The finger shows how to save a ball up to this level, or until the player has done it.</summary>
    const int LastSaveHint = 3;

    /// <summary>So far before the keeper the mark lies, or the finger would hide it.</summary>
    const float BeforeKeeper = 9;

    /// <summary>Marks where a shot at the player's goal will come to his keeper, who can be pulled there.</summary>
    public Transform danger;

    /// <summary>Since the danger has been in sight.</summary>
    float dangerTimer;
    bool canSave;

    void UpdateDanger()
    {
        TFPlayer shooter = _footBall.HoldPlayer != null ? _footBall.HoldPlayer : _footBall.ShotPlayer, keeper = gameData.ourGoalkeeper;
        Vector3 at = default;
        bool isShown = gameData.Playing && keeper != null && shooter != null && shooter.ShootsAtGoal(keeper.transform.position.z + BeforeKeeper, out at);
        danger.gameObject.SetActive(isShown);
        dangerTimer = isShown ? dangerTimer + Clock.deltaTime : 0;
        if (isShown)
        {
            danger.position = new Vector3(at.x, danger.position.y, at.z);
            canSave |= keeper.IsPulled;
        }
        if (gameData.isTutorial) return;
        ui.Finger.SetActive(isShown && !canSave && gameData.levelConfig.id <= LastSaveHint);
        if (ui.Finger.activeSelf) ui.ShowPull(keeper.Drager.position, at.x < 0 ? Vector3.left : Vector3.right, dangerTimer, gameCamera);
    }
}
