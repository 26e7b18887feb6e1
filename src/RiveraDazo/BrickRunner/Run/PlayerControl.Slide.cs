using System.Collections;

namespace BrickRunnerEnter;

/// <summary>His way: what stops him, turns him or carries him off.</summary>
public partial class PlayerControl
{
    const float Sight = 300, Arrived = 0.1f, TeleportTime = 0.5f;

    /// <summary>How deep he sinks into a pad, below his boards.</summary>
    const float Sunk = 0.9f;

    /// <summary>Units a second.</summary>
    public float moveSpeed = 18;

    /// <summary>Left, right, up, down.</summary>
    public int moveDirection;

    /// <summary>Where he slides to, and the last place from which he can go on.</summary>
    [NotStored] public Vector3 endPoint, startPoint;

    /// <summary>To what the last ray has met, and how far before it he stops; below 0 behind its face.</summary>
    public float des = 10, desObst = 1;

    /// <summary>His boards were too few for a bridge. Where he stops next, the hint shows him the way back to more.</summary>
    bool isStranded;

    /// <summary>Boards that the bridge at which he has turned back would still take; 0 once he sets off again.</summary>
    [NotStored] public int missing;

    Tween nudge;

    /// <summary>What happens to him where he stops next.</summary>
    [NotStored] public CubeCorner curCubeCorner;
    [NotStored] public CubeTeleport curCubeTeleport;
    [NotStored] public CubeArrow curCubeArrow;
    [NotStored] public CubeDanger curCubeDanger;

    public void FreshStartPoint(float x, float z) => startPoint = new Vector3(x, 0, z);
    public void FreshEndPoint(float x, float y, float z) => endPoint = new Vector3(x, 0, z);

    /// <summary>He is sent elsewhere: what lies on his old way no longer concerns him.</summary>
    public void ForgetBlocks()
    {
        curCubeCorner = null;
        curCubeTeleport = null;
        curCubeArrow = null;
        curCubeDanger = null;
    }

    /// <summary>Looks for what will stop him, and sets off.</summary>
    public void CheckRay()
    {
        HideTip();
        missing = 0;
        Vector3 way = direction[moveDirection];
        if (!Physics.Raycast(rayPoint.position, way, out RayHit hit, length: Sight, layers: DatasInfo.instance.layerMask)) return;
        GameObject met = hit.collider.gameObject;
        des = Vector3.Distance(moveObj.position, hit.point);
        bool isKnown = Enum.TryParse(met.tag, out Obst tag);
        if (des < 1 && !(isKnown && tag is Obst.CubeArrow or Obst.CubeStop))
        {
            // He feels that there is no way; once, however long the finger goes on.
            if (nudge?.isPlaying == true) return;
            nudge = axisX.PunchPosition(way * 0.18f, 0.25f, 4);
            if (isKnown && tag == Obst.CubeDanger) Threaten(met.transform);
            return;
        }
        float? stop = !isKnown ? null : tag switch
        {
            Obst.Wall or Obst.CubeCorner or Obst.CubeDanger => 0.5f,
            Obst.CubeHoleVictory => -0.01f,
            Obst.Reactive => 1.25f,
            Obst.CubeArrow or Obst.CubeStop => -0.5f,
            _ => null,
        };
        if (stop is { } distance)
        {
            desObst = distance;
            Vector3 me = moveObj.position, end = hit.point - way * distance;
            endPoint = way.x != 0 ? new Vector3(end.x, 0, me.z) : new Vector3(me.x, 0, end.z);
        }
        if (tag == Obst.Reactive) Log.Info("反弹器 方向..." + moveDirection + "," + endPoint);
        if (isKnown && tag == Obst.CubeCorner) curCubeCorner = met.GetComponent<CubeCorner>();
        if (isKnown && tag == Obst.CubeDanger)
        {
            curCubeDanger = met.GetComponent<CubeDanger>();
            curCubeDanger.revivePos = moveObj.position;
        }
        moveBoolIng = mouseBool = true;
        RunDlg.instance.CancelStop();
    }

    /// <summary>Without a run-up the spikes only prick, but he shall know that it was they.</summary>
    void Threaten(Transform spikes)
    {
        spikes.PunchScale(new Vector3(0.15f, 0.6f, 0.15f), 0.35f, 4);
        SoundManager.instance.Play(SoundId.Player_atked);
        dimianOnAvator.PunchRotation(-22 * direction[moveDirection].z * Vector3.right + 22 * direction[moveDirection].x * Vector3.forward, 0.45f, 4);
    }

    /// <summary>For the hint: the direction in which he would slide farthest, but into no danger and over no gap without a board.</summary>
    public int FreeWay()
    {
        int best = 1;
        float longest = 0;
        for (int way = 0; way < direction.Length; way++)
        {
            if (!Physics.Raycast(rayPoint.position, direction[way], out RayHit hit, length: Sight, layers: DatasInfo.instance.layerMask)) continue;
            if (hit.distance <= longest || hit.collider.tag == nameof(Obst.CubeDanger) || !Lasts(direction[way], hit.distance)) continue;
            (best, longest) = (way, hit.distance);
        }
        return best;
    }

    /// <summary>Whether his boards, and those on the way, fill all gaps up to there.</summary>
    bool Lasts(Vector3 way, float length)
    {
        int boards = showCount;
        foreach (RayHit hit in Physics.RaycastAll(new Ray(rayPoint.position, way), length, ~DatasInfo.instance.layerMask).OrderBy(h => h.distance))
        {
            if (hit.collider.GetComponent<DimianItem>().Exists(out DimianItem board) && !board.isGetInAvator) boards++;
            if (hit.collider.GetComponent<CubeHoleNEW>().Exists(out CubeHoleNEW gap) && !gap.isHave && --boards < 0) return false;
        }
        return true;
    }

    /// <summary>Open gaps side by side, from this one on in his direction.</summary>
    int OpenGaps(Vector3 first)
    {
        Vector3 way = direction[moveDirection];
        float far = -1;
        int count = 0;
        foreach (RayHit hit in Physics.RaycastAll(new Ray(first + new Vector3(0, 0.4f, 0) - way, way), Sight, ~DatasInfo.instance.layerMask).OrderBy(h => h.distance))
        {
            if (!hit.collider.GetComponent<CubeHoleNEW>().Exists(out CubeHoleNEW gap) || gap.isHave) continue;
            if (far >= 0 && hit.distance > far + 1.5f) break;
            far = hit.distance;
            count++;
        }
        return count;
    }

    void Slide()
    {
        if (!moveBoolIng || moveObj == null) return;
        moveObj.position = Vector3.MoveTowards(moveObj.position, endPoint, moveSpeed * Clock.deltaTime);
        if (Vector3.Distance(moveObj.position, endPoint) > Arrived) return;
        StartTask(PlayAnim1(AnimName.jump03, 0.1f));
        // Each is forgotten before he looks ahead, or he would forget the next one too.
        if (curCubeCorner != null)
        {
            moveDirection = Turn(curCubeCorner.dir, moveDirection);
            curCubeCorner = null;
            CheckRay();
        }
        else if (curCubeTeleport != null)
        {
            StartTask(Teleport(curCubeTeleport.GetGlobalPos()));
            curCubeTeleport = null;
        }
        else if (curCubeArrow != null)
        {
            moveDirection = curCubeArrow.dir;
            curCubeArrow = null;
            CheckRay();
        }
        else Stop();
    }

    void Stop()
    {
        if (curCubeDanger != null)
        {
            Log.Info("游戏失败");
            OnResult(false);
            // One sees him fall into them, not beside them.
            moveObj.TweenPosition(moveObj.position + direction[moveDirection] * 0.9f, 0.12f);
            curCubeDanger.transform.PunchScale(new Vector3(0.15f, 0.6f, 0.15f), 0.35f, 4);
        }
        moveBoolIng = false;
        RunDlg.instance.InitStop();
        if (isUpMouse) mouseBool = false;
        HideTip();
        if (isStranded && !gameOver) UIManager.instance.ShowMoveTips();
        isStranded = false;
    }

    /// <summary>Each corner has two open sides: who comes in by one goes out by the other.</summary>
    public static int Turn(int corner, int arrival) => corner switch
    {
        0 => arrival == 2 ? 0 : 3,
        1 => arrival == 2 ? 1 : 3,
        2 => arrival == 1 ? 2 : 0,
        3 => arrival == 0 ? 2 : 1,
        _ => arrival,
    };

    IEnumerator Teleport(Vector3 target)
    {
        dieBool = true;
        float depth = -Thickness * showCount - Sunk;
        Vector3 place = moveObj.localPosition;
        moveObj.TweenLocalPosition(new Vector3(place.x, depth, place.z), TeleportTime);
        yield return Wait.Seconds(TeleportTime);
        moveObj.position = new Vector3(target.x, depth, target.z);
        place = moveObj.localPosition;
        moveObj.TweenLocalPosition(new Vector3(place.x, 0, place.z), TeleportTime);
        yield return Wait.Seconds(TeleportTime);
        moveObj.localPosition = new Vector3(place.x, 0, place.z);
        endPoint = moveObj.position;
        dieBool = false;
    }
}
