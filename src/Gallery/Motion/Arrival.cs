namespace Gallery;

/// <summary>
/// A timeline from content files, over and over: it moves a car and a figure, switches a light on while the car stands,
/// and calls for the horn.
/// </summary>
public sealed class Arrival : Demo
{
    /// <summary>Gets the timeline's calls.</summary>
    public sealed class Horn : Component
    {
        public int honks;

        void Honk()
        {
            honks++;
            transform.Find("Drive").PunchScale(new Vector3(0, 0.15f, 0), 0.3f);
        }
    }

    public override void Start()
    {
        Stage.Light(new Vector3(0, 5, -10), new Vector3(0, 1.6f, 1));
        Stage.Box("meadow", "lime", new Vector3(0, -0.55f, 0), new Vector3(60, 1, 40));
        Stage.Box("street", "grey", new Vector3(0, -0.5f, -0.6f), new Vector3(60, 1, 3));
        Copy(Resources.Load<GameObject>("gallery/arrival")).AddComponent<Horn>();
    }
}
