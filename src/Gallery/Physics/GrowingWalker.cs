/*
 * Moves a capsule steadily to the right over a row of obstacles while its size swings. Start
 * builds the course and the hero, and Walker then drives it each frame: it sets the scale, works
 * out the fall and moves the controller. Touches come back through OnCharacterTouch, which pushes
 * bodies such as the crate.
 */
namespace Gallery;

/// <summary>A walker crosses stairs, a slope and a narrow gate, pushes a crate, and keeps growing and shrinking.</summary>
public sealed class GrowingWalker : Demo
{
    sealed class Walker : Component
    {
        float fall;

        public override void Update()
        {
            // Swings between 0.4 and 1.8, starting small, about once in 3.1 seconds.
            transform.localScale = Vector3.one * (1.1f - 0.7f * MathF.Cos(Clock.timeSinceSceneLoaded * 2));
            var character = GetComponent<CharacterController>();
            // On the ground a small downward speed keeps the character pressed to slopes and
            // steps; in the air the speed grows with gravity.
            fall = character.isGrounded ? -1 : fall - 9.8f * Clock.deltaTime;
            character.Move(new Vector3(2.5f, fall, 0) * Clock.deltaTime);
        }

        public override void OnCharacterTouch(RayHit hit)
        {
            // The normal points back from what was hit, so the minus sign pushes it away. Floor
            // and steps have no body and are skipped.
            if (hit.body != null) hit.body.AddForce(hit.normal * -60);
        }
    }

    public Transform walker { get; private set; }

    public override void Start()
    {
        Stage.Light(new Vector3(0, 9, -17), new Vector3(0, 0.5f, 0));
        Stage.Box("floor", "lime", new Vector3(0, -0.5f, 0), new Vector3(40, 1, 12));
        for (int i = 0; i < 4; i++) Stage.Box("step", "brown", new Vector3(-2.5f + i * 0.3f, 0.1f + i * 0.2f, 0), new Vector3(2 - i * 0.6f, 0.2f, 4));
        Stage.Box("slope", "yellow", new Vector3(-0.05f, 0.23f, 0), new Vector3(2.6f, 0.2f, 4)).transform.Rotate(0, 0, -22);
        // The posts leave a gap of 1.8, from z = -0.9 to 0.9; at its largest the capsule is 0.8 *
        // 1.8 = 1.44 wide.
        for (int side = -1; side <= 1; side += 2) Stage.Box("gate", "blue", new Vector3(2.2f, 1, side * 1.6f), new Vector3(0.6f, 2, 1.4f));
        Stage.Box("crate", "red", new Vector3(4, 0.5f, 0), Vector3.one).AddComponent<Body>();

        var hero = new GameObject("walker", typeof(CharacterController), typeof(Walker));
        hero.transform.position = new Vector3(-5.5f, 0, 0);
        var capsule = hero.GetComponent<CapsuleCollider>();
        (capsule.radius, capsule.height, capsule.center) = (0.4f, 1.8f, new Vector3(0, 0.9f, 0));
        GameObject shown = Stage.Ball("shown", "orange", Vector3.zero, 1);
        // The ball is only for show; its collider would get in the way of the capsule.
        Destroy(shown.GetComponent<Collider>());
        shown.transform.SetParent(hero.transform);
        shown.transform.SetLocalPose(new Vector3(0, 0.9f, 0), Rotation.identity);
        shown.transform.localScale = new Vector3(0.8f, 1.8f, 0.8f);
        walker = hero.transform;
    }
}
