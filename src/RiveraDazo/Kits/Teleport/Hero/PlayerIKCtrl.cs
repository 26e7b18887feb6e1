namespace RiveraDazo.Kits.Teleport;

/// <summary>On the hero's model: his hands reach after the weapon that he has thrown.</summary>
public class PlayerIKCtrl : Component
{
    /// <summary>From the arm to the hand, on both sides.</summary>
    static readonly string[][] arms = [["arm_left", "forearm_left", "hand_left"], ["arm_right", "forearm_right", "hand_right"]];

    Transform[][] bones;
    [NotStored] public bool activeIK;
    [NotStored] public Transform weapon;

    /// <summary>From 0 to 1, and its change a second.</summary>
    [NotStored] public float weight;
    [NotStored] public int mult;

    public override void Start()
    {
        Transform[] all = GetComponentsInChildren<Transform>();
        bones = Array.ConvertAll(arms, arm => Array.ConvertAll(arm, name => Array.Find(all, t => t.name == name)));
    }

    public void StartIK(bool active, Transform weapon)
    {
        if (this.weapon == null && weapon != null) this.weapon = weapon;
        if (active) (activeIK, weight, mult) = (true, 0.5f, 3);
        else mult = -5;
    }

    public override void Update()
    {
        if (activeIK) weight = Maths.Clamp01(weight + Clock.deltaTime * mult);
    }

    public override void OnAnimatorIK(int layer)
    {
        if (!activeIK || weapon == null || weight == 0) return;
        foreach (Transform[] arm in bones) Reach(arm[0], arm[1], arm[2]);
    }

    void Reach(Transform arm, Transform forearm, Transform hand)
    {
        (Rotation upper, Rotation lower) = (arm.localRotation, forearm.localRotation);
        // Each joint in turn points the hand at the weapon; after three rounds it is as near as the arm is long.
        for (int i = 0; i < 3; i++)
            foreach (Transform joint in (ReadOnlySpan<Transform>)[forearm, arm])
                joint.rotation = Rotation.FromToRotation(hand.position - joint.position, weapon.position - joint.position) * joint.rotation;
        arm.localRotation = Rotation.Slerp(upper, arm.localRotation, weight);
        forearm.localRotation = Rotation.Slerp(lower, forearm.localRotation, weight);
    }
}
