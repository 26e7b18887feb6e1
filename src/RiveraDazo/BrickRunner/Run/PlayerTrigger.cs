/*
 * Turns each touch of the runner's collider into calls or notes on the run's state, chosen by the
 * other object's tag. Gaps take a board or become his new start point, and the straight line marks
 * the win. Corners, pads and arrows are stored in fields of PlayerControl. A tag without a case
 * does nothing.
 */
namespace BrickRunnerEnter;

/// <summary>On the runner's body: what he slides over.</summary>
public class PlayerTrigger : Component
{
    public PlayerControl playerControl;

    public override void OnTriggerEnter(Collider other)
    {
        switch (other.tag)
        {
            case "Puck":
                if (other.GetComponent<DimianItem>().Exists(out DimianItem board)) StartTask(board.CreateItem());
                break;
            case nameof(Obst.CubeHole):
                Vector3 place = other.transform.position;
                // isHave takes ReduceDimian's answer, so a gap that got no board asks again at the
                // next touch. One that is already filled costs nothing and becomes his start
                // point.
                if (other.GetComponent<CubeHoleNEW>().Exists(out CubeHoleNEW gap) && !gap.isHave) gap.isHave = playerControl.ReduceDimian(gap);
                else playerControl.FreshStartPoint(place.x, place.z);
                break;
            case "TriggerStraightLine":
                // Update reads no more swipes once this is set, but LateUpdate does not ask for
                // it, so he can slide on.
                playerControl.gameReadyOver = true;
                // Whatever comes now, he has won.
                BrickRunnerEnter.Instance.Celebrate();
                SoundManager.instance.Play(SoundId.yeah);
                RunDlg.instance.PlayAdmire((int)AdmireType.Yeah);
                EndExit.instance.ShowBoxFx();
                break;
            case nameof(Obst.CubeHoleVictory):
                playerControl.OnLastReduceDimian();
                break;
            case nameof(Obst.CubeCorner):
                playerControl.curCubeCorner = other.GetComponent<CubeCorner>();
                playerControl.isInBridgeCorner = true;
                break;
            case nameof(Obst.Teleport):
                if (playerControl.dieBool) break;
                Vector3 pad = other.transform.position;
                playerControl.ForgetBlocks();
                playerControl.curCubeTeleport = other.GetComponent<CubeTeleport>();
                playerControl.FreshEndPoint(pad.x, pad.y, pad.z);
                break;
            case nameof(Obst.CubeArrow):
                playerControl.curCubeArrow = other.GetComponent<CubeArrow>();
                break;
            case nameof(Obst.Wall):
                if (other.GetComponent<CubeWall>().Exists(out CubeWall wall)) wall.Play();
                break;
        }
    }
}
