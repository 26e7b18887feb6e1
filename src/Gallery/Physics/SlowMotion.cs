namespace Gallery;

/// <summary>Two runners move in physics steps alone, twelve a second in slow motion. The green one is shown between them.</summary>
public sealed class SlowMotion : Demo
{
    sealed class Runner : Component
    {
        public override void FixedUpdate()
        {
            transform.Translate(0.12f, 0, 0, inWorld: true);
            transform.Rotate(0, 0, -7);
            if (transform.position.x < 5) return;
            transform.Translate(-10, 0, 0, inWorld: true);
            if (GetComponent<BetweenSteps>().Exists(out BetweenSteps smooth)) smooth.Leap();
        }
    }

    public override void Start()
    {
        Clock.timeScale = 0.25f;
        Stage.Light(new Vector3(0, 0, -16), Vector3.zero);
        Stage.Box("stutters", "red", new Vector3(-5, 2, 0), Vector3.one * 2).AddComponent<Runner>();
        Stage.Box("smooth", "lime", new Vector3(-5, -2, 0), Vector3.one * 2).AddComponent<Runner>().gameObject.AddComponent<BetweenSteps>();
    }
}
