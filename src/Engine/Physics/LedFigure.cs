namespace Engine;

/// <summary>
/// Bodies below its object that follow a figure which clips move, and lend it their pose: half led, half limp. Each share goes
/// from 0 to 1 and may be written at any time. The bodies themselves are not drawn.
/// </summary>
public sealed class LedFigure : Component
{
    sealed class Limb
    {
        public Body body;
        public Transform bone;
        public DrivenJoint muscle;
        public Limb above;

        /// <summary>Where the clips want it, as the model sees it.</summary>
        public Vector3 at;
        public Rotation turn;

        /// <summary>The bone's own values as the clips left them, and as they were shown.</summary>
        public (Vector3 position, Rotation rotation) posed, shown;

        /// <summary>Before the last physics step.</summary>
        public (Vector3 position, Rotation rotation) before;
    }

    /// <summary>The figure that clips move. Its bones have the names of the bodies here.</summary>
    public Transform model;

    /// <summary>How firmly the bodies are held where the clips want them. Less than a half hardly holds.</summary>
    public float place = 1;

    /// <summary>How strongly the joints turn as the clips want them.</summary>
    public float joints = 1;

    /// <summary>How much of the bodies' pose the figure shows.</summary>
    public float picture = 1;

    /// <summary>Torque a radian of the joints at their full share.</summary>
    public float strength = 300;

    readonly List<Limb> limbs = new();

    /// <summary>The body that the others hang on.</summary>
    public Body root => limbs.Count > 0 ? limbs[0].body : GetComponentInChildren<Body>(true);

    public override void Start()
    {
        foreach (Body body in GetComponentsInChildren<Body>(true))
        {
            Transform bone = Array.Find(model.GetComponentsInChildren<Transform>(true), t => t.name == body.name);
            if (bone == null) throw new InvalidOperationException("'" + model.name + "' has no bone '" + body.name + "', as '" + name + "' has");
            Joint held = body.GetComponent<Joint>();
            var limb = new Limb { body = body, bone = bone, above = limbs.Find(l => held != null && l.body == held.connectedBody) };
            if (limb.above is not null)
            {
                limb.muscle = body.gameObject.AddComponent<DrivenJoint>();
                (limb.muscle.holdsPlace, limb.muscle.connectedBody) = (false, limb.above.body);
            }
            body.isKinematic = false;
            limbs.Add(limb);
        }
        foreach (Renderer drawn in GetComponentsInChildren<Renderer>(true)) drawn.enabled = false;
        PassThroughOwner();
        TakePose();
        Stand();
    }

    /// <summary>Who carries the figure has a collider around it.</summary>
    void PassThroughOwner()
    {
        Body owner = transform.parent == null ? null : transform.parent.GetComponentInParent<Body>();
        if (owner == null) return;
        foreach (Collider own in owner.GetComponentsInChildren<Collider>(true))
            foreach (Collider part in GetComponentsInChildren<Collider>(true))
                if (own != part && !own.transform.IsChildOf(transform)) Physics.Ignore(own, part);
    }

    public override void OnEnable()
    {
        if (limbs.Count == 0) return;
        TakePose();
        Stand();
    }

    public override void OnDisable() => GiveBack();

    /// <summary>Puts the bodies at once where the clips want them: after the figure was put somewhere else.</summary>
    public void Stand()
    {
        foreach (Limb limb in limbs)
        {
            limb.before = Wanted(limb);
            limb.body.transform.SetPose(limb.before.position, limb.before.rotation);
            limb.body.velocity = limb.body.angularVelocity = default;
            Physics.solver.Prepare(limb.body);
        }
    }

    (Vector3 position, Rotation rotation) Wanted(Limb limb) => (model.TransformPoint(limb.at), model.rotation * limb.turn);

    /// <summary>Bones that no clip has written since still stand as they were shown.</summary>
    void GiveBack()
    {
        foreach (Limb limb in limbs)
            if (limb.bone != null && limb.shown.Equals((limb.bone.localPosition, limb.bone.localRotation))) limb.bone.SetLocalPose(limb.posed.position, limb.posed.rotation);
    }

    void TakePose()
    {
        GiveBack();
        Rotation back = Rotation.Inverse(model.rotation);
        foreach (Limb limb in limbs)
        {
            limb.posed = (limb.bone.localPosition, limb.bone.localRotation);
            (limb.at, limb.turn) = (model.InverseTransformPoint(limb.bone.position), back * limb.bone.rotation);
        }
    }

    public override void FixedUpdate()
    {
        BodySolver.Hold(limbs.ConvertAll(static l => l.body));
        float step = Clock.fixedDeltaTime, hold = Maths.Clamp01(place);
        // So that the shares feel even: half of it is no more than a hint.
        hold *= hold * hold * hold;
        foreach (Limb limb in limbs)
        {
            Body body = limb.body;
            limb.before = body.solid.GetPose();
            if (limb.muscle != null)
            {
                limb.muscle.target = Rotation.Inverse(limb.above.turn) * limb.turn;
                (limb.muscle.spring, limb.muscle.damper) = (strength * joints, strength * joints / 15);
            }
            if (hold > 0 || joints > 0) body.WakeUp();
            if (hold == 0) continue;
            (Vector3 position, Rotation rotation) = Wanted(limb);
            Vector3 way = position + rotation * body.solid.massCenter - body.centerOfMass;
            body.velocity = Vector3.Lerp(body.velocity, way / step, hold);
            if (limb.above is null) body.angularVelocity = Vector3.Lerp(body.angularVelocity, SpinTo(limb.before.rotation, rotation) / step, hold);
        }
    }

    static Vector3 SpinTo(Rotation from, Rotation to)
    {
        Rotation turn = to * Rotation.Inverse(from);
        if (turn.w < 0) turn = new Rotation(-turn.x, -turn.y, -turn.z, -turn.w);
        var axis = new Vector3(turn.x, turn.y, turn.z);
        return axis.normalized * (2 * MathF.Atan2(axis.magnitude, turn.w));
    }

    public override void LateUpdate()
    {
        TakePose();
        float share = Clock.shareOfStep;
        foreach (Limb limb in limbs)
        {
            if (picture > 0)
            {
                (Vector3 position, Rotation rotation) = Wanted(limb);
                (Vector3 position, Rotation rotation) now = limb.body.solid.GetPose();
                limb.bone.rotation = Rotation.Slerp(rotation, Rotation.Slerp(limb.before.rotation, now.rotation, share), picture);
                // Limbs keep their length.
                if (limb.above is null) limb.bone.position = Vector3.Lerp(position, Vector3.Lerp(limb.before.position, now.position, share), picture);
            }
            limb.shown = (limb.bone.localPosition, limb.bone.localRotation);
        }
    }
}
