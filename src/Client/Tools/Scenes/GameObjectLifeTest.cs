/// <summary>Logs what happens to its object.</summary>
public class GameObjectLifeTest : Component
{
    float startTime;

    void Tell(string what, string more = "") => Log.Warning(string.Format("GameObjectLifeTest----name:{0};event:", gameObject.name) + what + more);

    public override void Awake()
    {
        startTime = 0;
        Tell(nameof(Awake));
    }

    public override void Start() => Tell(nameof(Start));
    public override void OnBecameVisible() => Tell(nameof(OnBecameVisible));
    public override void OnBecameInvisible() => Tell(nameof(OnBecameInvisible));

    public override void OnEnable()
    {
        startTime = Clock.time;
        Tell(nameof(OnEnable), string.Format(";  startTime:{0}", startTime));
    }

    public override void OnDisable() => Tell(nameof(OnDisable), string.Format(";  durTimer:{0}", Clock.time - startTime));
    public override void OnDestroy() => Tell(nameof(OnDestroy));
}
