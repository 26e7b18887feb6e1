/*
 * Sends a kinematic cube through three trigger boxes and counts what they report. Start builds the
 * gates and tweens the cube from x -7 to 7 in four seconds; from then on the physics callbacks of
 * Gate do the work, counting and painting.
 */
namespace Gallery;

/// <summary>A cube that only code moves glides through standing gates, which light up while it is inside.</summary>
public sealed class TriggerGates : Demo
{
    /// <summary>Counts what its gate is told and lights it.</summary>
    public sealed class Gate : Component
    {
        public int entered, stayed, left;

        public override void OnTriggerEnter(Collider other) { entered++; Stage.Paint(gameObject, "yellow"); }
        public override void OnTriggerStay(Collider other) => stayed++;
        public override void OnTriggerExit(Collider other) { left++; Stage.Paint(gameObject, "blue"); }
    }

    public Gate[] gates { get; private set; }
    public Body cube { get; private set; }

    public override void Start()
    {
        Stage.Light(new Vector3(-9, 15, -17), new Vector3(0, 0.5f, 0));
        Stage.Box("floor", "grey", new Vector3(0, -0.5f, 0), new Vector3(30, 1, 12));
        gates = new Gate[3];
        for (int i = 0; i < gates.Length; i++)
        {
            GameObject gate = Stage.Box("gate " + (i + 1), "blue", new Vector3(i * 3.5f - 3.5f, 0.1f, 0), new Vector3(1.6f, 0.25f, 3));
            var trigger = gate.GetComponent<BoxCollider>();
            trigger.isTrigger = true;
            // In units of the gate's own scale: 12 * 0.25 = 3 high. The drawn slab ends at 0.225,
            // below the cube's underside at 0.3, so a trigger of its size would miss the cube.
            trigger.size = new Vector3(1, 12, 1);
            gates[i] = gate.AddComponent<Gate>();
        }
        cube = Stage.Box("cube", "red", new Vector3(-7, 0.8f, 0), Vector3.one).AddComponent<Body>();
        // The gates have no Body, so the cube brings the one that trigger messages need; kinematic
        // keeps gravity from disturbing the tween.
        cube.isKinematic = true;
        cube.transform.TweenPosition(new Vector3(7, 0.8f, 0), 4).Ease(Ease.Linear);
    }
}
