using static TransRun.GameDefine;

namespace TransRun;

/// <summary>After the race the camera goes round to the face of whoever was first, who jumps out of his ride and for joy, and all see their places.</summary>
public class FinishView : Component
{
    /// <summary>Seconds: he still rolls, the camera gets to him from a loser, comes near over the road, and then goes round him.</summary>
    const float Rolls = 0.6f, Flight = 0.7f, Nears = 0.7f, Waits = 0.45f, Round = 0.95f;

    /// <summary>Where the camera ends: degrees beside his face, and metres from him and above his middle.</summary>
    const float Beside = 16, Away = 5.2f, Above = 0.6f;

    /// <summary>Degrees: where the sun ends, behind the camera's shoulder.</summary>
    const float SunHigh = 42, SunWay = 205;

    /// <summary>Metres from the ground to where the camera looks.</summary>
    const float Middle = 1.5f;

    /// <summary>A boy on a stage, in the colours of whoever won.</summary>
    public GameObject winner;

    /// <summary>Follows the camera, or his face would lie in the shade.</summary>
    public Transform sun;
    public Places places;

    EControlType first;
    Vector3 from, place;
    Rotation fromTurn, morning;
    float passed;

    public override void LateUpdate()
    {
        WorldManager world = WorldManager.Instance;
        if (world.CurGameState != EGameState.Over)
        {
            if (passed > 0) Hide();
            return;
        }
        if (passed == 0 && !Begin(world)) return;
        passed += Clock.deltaTime;
        if (!winner.activeSelf)
        {
            place = PlaceOf(world.RideOf(first));
            if (passed > Rolls) JumpOut(world.RideOf(first));
        }
        Look(world);
    }

    /// <returns>Nobody was first when the player gives up.</returns>
    bool Begin(WorldManager world)
    {
        if (world.First is not { } type) return false;
        first = type;
        (from, fromTurn, morning) = (transform.position, transform.rotation, sun.rotation);
        InGameUI.Instance.mChangeGroup.alpha = 0;
        places.Show(world);
        return true;
    }

    void JumpOut(PlayerControl ride)
    {
        ride.GetComponent<RideLook>().Hide();
        winner.transform.position = place;
        winner.SetActive(true);
        foreach (PlayerMaterial part in winner.GetComponentsInChildren<PlayerMaterial>()) part.UpdatePlayerControl(first);
    }

    void Look(WorldManager world)
    {
        Vector3 start = PlaceOf(world.Player) + Vector3.up * Middle, middle = place + Vector3.up * Middle;
        middle = Vector3.Lerp(start, middle, Maths.SmoothStep(0, 1, passed / Flight));
        Vector3 away = from - start;
        float near = Maths.SmoothStep(0, 1, passed / Nears), share = Maths.SmoothStep(0, 1, (passed - Waits) / Round);
        // Round the side on which there is more road.
        float side = place.x > 0 ? -1 : 1, behind = MathF.Atan2(away.x * side, away.z) * 180 / MathF.PI;
        if (behind < 0) behind += 360;
        float angle = (behind + (Beside - behind) * share) * MathF.PI / 180, far = new Vector2(away.x, away.z).magnitude;
        far += (Away - far) * near;
        transform.position = middle + new Vector3(MathF.Sin(angle) * far * side, away.y + (Above - away.y) * near, MathF.Cos(angle) * far);
        sun.rotation = Rotation.Slerp(morning, Rotation.Euler(SunHigh, SunWay, 0), share);
        transform.rotation = Rotation.Slerp(fromTurn, Rotation.LookRotation(middle - transform.position), near);
    }

    static Vector3 PlaceOf(PlayerControl ride) => FindGround(ride.transform.position, out RayHit ground) ? ground.point : ride.transform.position;

    void Hide()
    {
        passed = 0;
        sun.rotation = morning;
        winner.SetActive(false);
        places.gameObject.SetActive(false);
    }
}
