namespace RiveraDazo.TableFootball;

public partial class TableFootballGame
{
    /// <summary>So far before him who can stop the ball the mark lies, or the finger would hide it.</summary>
    const float BeforeSaver = 9;

    /// <summary>So far beside him the keeper stops a ball when he is pulled there.</summary>
    const float KeeperReach = 6;

    /// <summary>Marks where a shot at the player's goal will pass one of his figures, who can be pulled there.</summary>
    public Transform danger;

    /// <summary>Since the danger has been in sight.</summary>
    float dangerTimer;

    /// <summary>The player has done it, and needs no finger that shows how.</summary>
    bool canSave;

    void UpdateDanger()
    {
        TFPlayer shooter = _footBall.HoldPlayer != null ? _footBall.HoldPlayer : _footBall.ShotPlayer;
        TFPlayer saver = gameData.Playing && shooter != null && gameData.ourGoalkeeper != null ? Saver(shooter) : null;
        Vector3 at = default;
        bool isShown = saver != null && shooter.ShootsAtGoal(saver.transform.position.z + BeforeSaver, out at);
        danger.gameObject.SetActive(isShown);
        dangerTimer = isShown ? dangerTimer + Clock.deltaTime : 0;
        if (isShown)
        {
            danger.position = new Vector3(at.x, danger.position.y, at.z);
            canSave |= saver.IsPulled;
        }
        if (gameData.isTutorial) return;
        ui.Finger.SetActive(isShown && !canSave);
        if (ui.Finger.activeSelf) ui.ShowPull(saver.Drager.position, at.x < saver.transform.position.x ? Vector3.left : Vector3.right, dangerTimer, gameCamera);
    }

    /// <returns>The keeper, or where a shot from the side passes him too far away, whoever stands nearest to its way.</returns>
    TFPlayer Saver(TFPlayer shooter)
    {
        float Aside(TFPlayer player)
        {
            Vector3 place = player.transform.position;
            shooter.ShootsAtGoal(place.z, out Vector3 at);
            return MathF.Abs(at.x - place.x);
        }
        if (Aside(gameData.ourGoalkeeper) < KeeperReach) return gameData.ourGoalkeeper;
        return TFPlayer.Manager.globalPlayers.Where(player => player.Our && player.transform.position.z + BeforeSaver < shooter.transform.position.z).MinBy(Aside);
    }
}
