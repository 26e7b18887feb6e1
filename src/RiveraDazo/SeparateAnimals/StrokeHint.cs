namespace SeparateAnimals;

/// <summary>On the first level a hand draws a pale line as it should be, again and again, until the player draws.</summary>
public class StrokeHint : Component
{
    const float DrawSeconds = 2.2f, AllSeconds = 3;
    const int Steps = 60;

    public Camera mCamera;

    /// <summary>On an overlay, where a unit is a pixel.</summary>
    public GameObject hand;
    public LineRenderer line;
    public Vector3[] way = [];
    SplineLine course;
    float time;

    public override void Start() => course = new SplineLine(way);

    public override void Update()
    {
        LevelEnter level = SeparateAnimalsEnter.Instance.curLevelEnter;
        bool isShown = level.curLv == 1 && level.CurState == GameState.Draw && !Input.GetMouseButton(0);
        hand.SetActive(isShown);
        line.enabled = isShown;
        time = isShown ? (time + Clock.deltaTime) % AllSeconds : 0;
        if (!isShown) return;
        float share = Math.Min(1, time / DrawSeconds);
        line.points.Clear();
        for (int i = 0; i <= share * Steps; i++) line.points.Add(course.PointAt(i / (float)Steps));
        hand.transform.position = (Vector2)mCamera.WorldToScreenPoint(course.PointAt(share));
    }
}
