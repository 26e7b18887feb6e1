using System.Globalization;

namespace NumberDuelEnter;

/// <summary>Looks down on the board and follows the player along it; on the stairs it looks from the side.</summary>
public class CameraMgr : Singleton<CameraMgr>
{
    const float MoveSeconds = 0.5f;

    /// <summary>Shares of the picture's width between which he climbs: the chest before him is in it, too.</summary>
    const float Left = 0.32f, Right = 0.42f;

    /// <summary>Degrees that it sees on the stairs, whatever the board needed.</summary>
    const float SprintView = 48;

    public static readonly Vector3 place = new(0.2f, 18.06f, -11.36f), turn = new(56.007f, 1, 0);
    static readonly Vector3 sprintTurn = new(36.4f, -65, 0);

    public GameObject camera;
    Animator anim;

    /// <summary>From the player to the camera: over the board, and on the stairs.</summary>
    Vector3 relCameraPos, upCameraVec;

    /// <summary>Of the picture's height: above it lies all of the board.</summary>
    public const float Lowest = 0.15f;

    /// <summary>As far as it follows him: the nearest points stay in the picture.</summary>
    float farthest;

    bool isChange, changeOver, startMove;

    static PlayerMgr player => PlayerMgr.Instance;

    public void SetUp()
    {
        camera = player.cameraGO;
        camera.transform.SetPose(place, Rotation.Euler(turn));
        anim = camera.GetComponent<Animator>();
        isChange = changeOver = startMove = false;
    }

    public void SetCameraFOV() =>
        camera.GetComponent<Camera>().fieldOfView = float.Parse(LevelMgr.Instance.curLevel.transform.Find("CameraFOV").GetChild(0).name, CultureInfo.InvariantCulture);

    public void StartMove()
    {
        startMove = true;
        relCameraPos = camera.transform.position - player.Player.transform.position;
        Ray low = camera.GetComponent<Camera>().ViewportPointToRay(new Vector3(0.5f, Lowest, 0));
        float seen = low.origin.z - low.direction.z * low.origin.y / low.direction.y;
        farthest = camera.transform.position.z + MathF.Max(0, LevelInfo.Instance.pointTFList.Min(point => point.position.z) - 1 - seen);
    }

    public void LateUpdate()
    {
        if (camera == null || player.Player == null) return;
        Vector3 hero = player.Player.transform.position;
        if (!isChange && startMove) camera.transform.position = camera.transform.position with { z = MathF.Min(hero.z + relCameraPos.z, farthest) };
        else if (changeOver) camera.transform.position = hero + upCameraVec;
        // The number stays upright while he turns.
        if (isChange) player.textMesh.transform.rotation = Rotation.Slerp(player.textMesh.transform.rotation, camera.transform.rotation, 0.2f);
    }

    /// <summary>To its place beside the stairs.</summary>
    public void CameraMove()
    {
        isChange = true;
        camera.GetComponent<Camera>().TweenFieldOfView(SprintView, MoveSeconds);
        camera.transform.TweenPosition(player.CameraPosTF.position, MoveSeconds);
        camera.transform.TweenRotation(sprintTurn, MoveSeconds).OnEnd(ResetVec);
    }

    /// <summary>From now on it keeps its distance. Wherever on the board he has won, he comes into the picture.</summary>
    public void ResetVec()
    {
        if (player.Player == null) return;
        Vector3 hero = player.Player.transform.position;
        upCameraVec = camera.transform.position - hero;
        Camera eye = camera.GetComponent<Camera>();
        Vector3 seen = eye.WorldToViewportPoint(hero), aim = eye.ViewportToWorldPoint(new Vector3(Math.Clamp(seen.x, Left, Right), seen.y, seen.z));
        Tweens.To(() => upCameraVec, away => upCameraVec = away, upCameraVec + hero - aim, MoveSeconds).TiedTo(camera);
        changeOver = true;
    }

    /// <summary>Another way up, for cameras with a motion of their own.</summary>
    public void CameraAnim()
    {
        anim.SetBool("Move", true);
        isChange = true;
        upCameraVec = camera.transform.position - player.Player.transform.position;
    }
}
