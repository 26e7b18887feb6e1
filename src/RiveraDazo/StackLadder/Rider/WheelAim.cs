namespace StackLadderEnter;

/// <summary>
/// Shows where the wheels are about to roll: pale dashes ahead of each, red ones where nothing lies below, and from spikes or a saw in
/// their way on. A wheel that is about to slip reddens, rattles and creaks.
/// </summary>
[ClassOrder(10)]
public class WheelAim : Component
{
    public Sprite dash;

    /// <summary>What a wheel looks like that is about to slip.</summary>
    public Mesh alarm;

    public Color safe = Color.white, danger = Color.red;

    /// <summary>Dashes before each wheel, and units from one to the next.</summary>
    public int count = 11;
    public float spacing = 2.5f;

    /// <summary>So many dashes before the gap the wheel begins to slip: half a second.</summary>
    public int near = 4;

    /// <summary>Of a wheel: its middle over the road, and what touches.</summary>
    const float WheelHeight = 0.7f, WheelRadius = 0.5f;

    readonly List<SpriteRenderer> dashes = new();
    Mesh calm;
    bool isSlipping;

    public override void Start()
    {
        for (int i = 0; i < 2 * count; i++)
        {
            var made = new GameObject("dash");
            made.transform.SetParent(transform, false);
            var look = made.AddComponent<SpriteRenderer>();
            (look.sprite, look.drawing, look.size) = (dash, SpriteDrawing.Sliced, new Vector2(0.34f, 1.3f));
            dashes.Add(look);
        }
    }

    public override void LateUpdate()
    {
        StackRollerPlayer rider = PlayerCtrl.Instance.rider;
        bool isRolling = rider != null && rider.playerState == PlayerState.Move && rider.rollerStickProxy != null;
        foreach (SpriteRenderer look in dashes) look.enabled = isRolling;
        if (rider == null || rider.rollerStickProxy == null) return;
        Warn(rider.rollerStickProxy, isRolling && Aim(rider));
    }

    /// <returns>Whether the wheels are about to slip.</returns>
    bool Aim(StackRollerPlayer rider)
    {
        float width = rider.rollerStickProxy.wheelR.localPosition.x;
        int piece = rider.curRoadID, missing = 0;
        float distance = rider.curDis;
        bool slips = false, isBlocked = false;
        Vector3 last = rider.rollerStickProxy.wheelL.position;
        int items = LayerMask.GetMask("L12");
        for (int i = 0; i < count; i++)
        {
            distance += spacing;
            List<Spline> road = rider.roadProxy.roadList;
            while (piece < road.Count && distance > road[piece].length) distance -= road[piece++].length;
            if (piece == road.Count)
            {
                for (; i < count; i++) dashes[2 * i].enabled = dashes[2 * i + 1].enabled = false;
                break;
            }
            float share = road[piece].ShareAt(distance);
            Vector3 at = road[piece].PositionAt(share), ahead = road[piece].DirectionAt(share);
            Vector3 right = Vector3.Cross(Vector3.up, ahead).normalized;
            // As for the ladder, the left wheel speaks for both.
            bool hasGround = Physics.Raycast(at - right * width + Vector3.up, Vector3.down, out _, 3, rider.rollerStickProxy.layerMask);
            missing = hasGround ? 0 : missing + 1;
            // A single dash without ground is a gap that wheels jump.
            slips |= missing == 2 && i <= near;
            Vector3 next = at - right * width + Vector3.up * WheelHeight;
            isBlocked |= Physics.SweepAll(Probe.Sphere(last, WheelRadius), next - last, Vector3.Distance(last, next), items).Any(hit => hit.collider.tag is "Obstacle" or "Saw");
            last = next;
            Color color = hasGround && !isBlocked ? safe : danger;
            color.a *= 1 - i / (count + 2f);
            for (int side = 0; side < 2; side++)
            {
                SpriteRenderer look = dashes[2 * i + side];
                look.transform.SetPose(at + right * (side == 0 ? -width : width) + Vector3.up * 0.12f, Rotation.LookRotation(Vector3.down, ahead));
                look.color = color;
            }
        }
        return slips;
    }

    void Warn(RollerStickProxy ladder, bool slips)
    {
        if (slips && !isSlipping) SoundMgr.Instance.PlaySound("slip");
        if (!slips && !isSlipping) return;
        isSlipping = slips;
        foreach (Transform wheel in new[] { ladder.wheelL, ladder.wheelR })
        {
            Transform looks = wheel.Find("looks");
            var shown = looks.GetComponent<MeshRenderer>();
            if (shown.sharedMesh != alarm) calm = shown.sharedMesh;
            shown.sharedMesh = slips ? alarm : calm;
            looks.localPosition = slips ? new Vector3(MathF.Sin(Clock.time * 70) * 0.09f, 0, 0) : Vector3.zero;
        }
    }
}
