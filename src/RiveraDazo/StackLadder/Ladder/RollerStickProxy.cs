namespace StackLadderEnter;

/// <summary>
/// The ladder: two legs of equal length hang from the top, apart by an angle, and each ends in a wheel. When the legs grow, the
/// wheels stay where they are, so that they keep to their rails. Kept: only the left wheel needs ground.
/// </summary>
public partial class RollerStickProxy : Component
{
    const float RaisedGround = 0.6f;

    public Transform center, stickL, stickR, wheelL, wheelR;
    public Body centerRig, wheelRig;
    public TrailRenderer trailL, trailR;
    public GameObject fxAddL, fxAddR;

    /// <summary>The top one first.</summary>
    public List<StickCubeProxy> stickCubeList = new();

    public string stickCubeName = "StickCube";
    public float stickCubeModelScaleY = 1.8f;

    /// <summary>Degrees between the legs.</summary>
    public float curRot, targetRot, maxRot = 90, baseMaxRot = 90;

    public float smoothTime = 0.1f, velocity;

    /// <summary>Of a leg; of the top over the ground; of a wheel from the middle, less its offset.</summary>
    public float totalLength, centerHeight, stickWidth;

    public float maxWidth = 2.5f, wheelScaleY = 1.4f, wheelOffsetX = 0.6f, groundOffsetY, dropSpeed = 9.8f;
    public StickMoveState moveState;
    public bool inGround = true;

    /// <summary>The tag of the ground below the left wheel; empty for none.</summary>
    public string curRayGround = "";

    /// <summary>Seconds for which the legs still shrink, and blocks a second.</summary>
    public float reduceTime, reduceSpeed = 4;

    public Action<TriggerState, string, GameObject> triggerAction;

    /// <summary>(The name is fixed.)</summary>
    public TriggerProxy wheelTriggrer;
    public RollerStickWheelFxProxy fxAdd;
    public LayerMask layerMask;

    public void Init()
    {
        (center, stickL, stickR) = (transform.Find("Center"), transform.Find("Center/stickL"), transform.Find("Center/stickR"));
        (wheelL, wheelR) = (transform.Find("Wheel/wheelL"), transform.Find("Wheel/wheelR"));
        (trailL, trailR) = (wheelL.Find("trail").GetComponent<TrailRenderer>(), wheelR.Find("trail").GetComponent<TrailRenderer>());
        (fxAddL, fxAddR) = (wheelL.Find("fxAddRack").gameObject, wheelR.Find("fxAddRack").gameObject);
        fxAdd = new RollerStickWheelFxProxy();
        fxAdd.Add(fxAddL);
        fxAdd.Add(fxAddR);
        fxAdd.SetActive(false, 0);
        Transform wheels = transform.Find("Wheel");
        wheelTriggrer = Util.AddMissingComponent<TriggerProxy>(wheels);
        wheelTriggrer.triggerAction ??= TriggerAction;
        (centerRig, wheelRig) = (center.GetComponent<Body>(), wheels.GetComponent<Body>());
        layerMask = LayerMask.GetMask("Default");
    }

    public void Spawn()
    {
        moveState = StickMoveState.Move;
        int blocks = StackRollerMgr.Instance.GetLv(StackRollerUpgrade.Stick) + 1;
        for (int i = 0; i < blocks; i++) AddStickCube(1);
        SetCenter();
        SetWheel();
        gameObject.SetActive(true);
        trailL.gameObject.SetActive(true);
        trailR.gameObject.SetActive(true);
        ClearTrails();
    }

    void ClearTrails()
    {
        trailL.Clear();
        trailR.Clear();
    }

    public void AddStickCube(float length)
    {
        string path = "StackRoller/" + stickCubeName;
        stickCubeList.Add(new StickCubeProxy(this, stickCubeList.Count, ObjectPool.Instance.GetObj(path), ObjectPool.Instance.GetObj(path), length));
        totalLength = GetTotalLength();
        SetCenter();
        SetWheel();
        CheckRot();
        if (length == 0) SoundMgr.Instance.PlaySound("rung" + Math.Min(stickCubeList.Count, 14));
    }

    public float GetTotalLength() => stickCubeList.Sum(cube => cube.curLength) * stickCubeModelScaleY;

    public void RemoveLastStickCube() => stickCubeList.RemoveAt(stickCubeList.Count - 1);

    public void SetStickRot(float rot)
    {
        curRot = rot;
        stickL.localEulerAngles = new Vector3(0, 0, -rot / 2);
        stickR.localEulerAngles = new Vector3(0, 0, rot / 2);
        SetCenter();
        SetWheel();
    }

    static float Radians(float degrees) => float.DegreesToRadians(degrees);

    void Measure() => centerHeight = totalLength * MathF.Cos(Radians(curRot / 2)) + wheelScaleY / 2;

    public void SetCenter()
    {
        if (moveState != StickMoveState.Move) return;
        Measure();
        center.localPosition = new Vector3(0, centerHeight + groundOffsetY, 0);
    }

    public void SetWheel()
    {
        Measure();
        stickWidth = totalLength * MathF.Sin(Radians(curRot / 2));
        float x = stickWidth + wheelOffsetX, y = center.localPosition.y - centerHeight + wheelScaleY / 2;
        wheelL.localPosition = new Vector3(-x, y, 0);
        wheelR.localPosition = new Vector3(x, y, 0);
    }

    /// <summary>Long legs open less: the wheels never leave the road's width.</summary>
    public void CheckRot()
    {
        maxRot = totalLength * MathF.Sin(Radians(baseMaxRot / 2)) > maxWidth ? Spread(maxWidth) : baseMaxRot;
        if (maxRot <= curRot)
        {
            targetRot = Math.Min(targetRot, maxRot);
            SetStickRot(maxRot);
        }
        if (totalLength <= 0) curRot = 0;
    }

    /// <param name="input">In widths of the screen.</param>
    public void CtrlRot(float input) => targetRot = Math.Clamp(targetRot + maxRot / baseMaxRot * 360 * input, 0, maxRot);

    /// <returns>The angle that sets the wheels so far from the middle.</returns>
    float Spread(float width) => totalLength <= width ? baseMaxRot : float.RadiansToDegrees(2 * MathF.Asin(width / totalLength));

    /// <param name="value">In blocks; below 0 the legs shrink.</param>
    public void AddStickLength(float value, bool canAdd, bool showFx)
    {
        if (value > 0 && showFx) fxAdd.SetActive(true, 0.25f);
        if (stickCubeList.Count == 0)
        {
            if (value <= 0) return;
            AddStickCube(0);
        }
        // The finger goes on steering meanwhile.
        float wished = totalLength * MathF.Sin(Radians(targetRot / 2));
        stickCubeList[^1].AddLength(value, canAdd, false);
        totalLength = GetTotalLength();
        if (totalLength >= stickWidth)
        {
            targetRot = Spread(wished);
            SetStickRot(Spread(stickWidth));
        }
        else
        {
            SetCenter();
            SetWheel();
        }
        CheckRot();
    }

    public void ReduceLength(float value)
    {
        foreach ((Transform wheel, GameObject place) in new[] { (wheelL, fxAddL), (wheelR, fxAddR) })
        {
            GameObject effect = ObjectPool.Instance.GetObjAuto("Particle/fxReduceRack");
            if (effect == null) continue;
            effect.transform.SetParent(wheel, false);
            effect.transform.localPosition = place.transform.localPosition;
            effect.SetActive(true);
            ObjectPool.Instance.AddDelay(effect, 0.5f);
        }
        reduceTime += value / reduceSpeed;
    }

    /// <param name="height">In blocks.</param>
    /// <param name="drop">The top sinks; otherwise it is there at once.</param>
    /// <param name="delay">What is removed flies off.</param>
    public void RemoveStackHeight(float height, bool drop, bool delay)
    {
        // A last block shorter than this goes for nothing.
        const float Scrap = 0.25f;
        float removed = 0;
        while (height > 0 && stickCubeList.Count > 0)
        {
            float length = stickCubeList[^1].curLength;
            stickCubeList[^1].RemoveHieght(height, delay);
            if (length < Scrap) continue;
            height -= length;
            removed += length;
        }
        totalLength = GetTotalLength();
        Measure();
        if (removed > 0 && drop)
        {
            ClearTrails();
            moveState = StickMoveState.Drop;
        }
        else
        {
            SetCenter();
            SetWheel();
        }
        CheckRot();
    }

    void RemoveAll(bool delay)
    {
        foreach (StickCubeProxy cube in stickCubeList) cube.Remove(delay);
        stickCubeList.Clear();
    }

    public void Reset()
    {
        targetRot = totalLength = curRot = velocity = 0;
        maxRot = baseMaxRot;
        groundOffsetY = reduceTime = 0;
        SetStickRot(0);
        RemoveAll(false);
        foreach (Body body in new[] { centerRig, wheelRig })
        {
            body.isKinematic = true;
            body.transform.SetLocalPose(Vector3.zero, Rotation.identity);
        }
    }

    public void Dead()
    {
        moveState = StickMoveState.Dead;
        trailL.enabled = trailR.enabled = false;
        centerRig.isKinematic = wheelRig.isKinematic = false;
        RemoveAll(true);
    }

    public void TriggerAction(TriggerState state, string name, GameObject hitItem) => triggerAction?.Invoke(state, name, hitItem);
}
