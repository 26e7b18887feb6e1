/*
 * Draws a curve from a fixed start to the hoop, anew in each Update. How far the object has risen
 * since Start bends the curve and shifts its end. Beyond level 3, Start turns the object off
 * before the fields that Update needs are set.
 */
namespace BasketBallMachine;

/// <summary>Shows on the first levels how a swipe leads to the hoop. Its own height stands for that of the swipe.</summary>
public class Guide : SingletonMono<Guide>
{
    const int Levels = 3;

    LineRenderer _lineRender;
    Vector3 startPoint = new(-0.1083f, 0.31f, -1.1f);
    Transform endTrans;
    List<Vector3> _path;
    float height = 1, offsetX, GuideMinY;
    public int resolution = 50;
    public float GuideMaxY = 4;

    public override void Start()
    {
        if (LevelController.Instance.CurrentLevelNum > Levels)
        {
            gameObject.SetActive(false);
            return;
        }
        endTrans = LKController.Instance.LkPos;
        GuideMinY = transform.position.y;
        _lineRender = GetComponentInChildren<LineRenderer>();
        _path = _lineRender.points;
    }

    public override void Update()
    {
        offsetX -= Clock.deltaTime;
        _lineRender.material.SetTextureOffset("_MainTex", new Vector2(offsetX, 0));
        // 0 at the starting height, 1 at GuideMaxY.
        float u = (transform.position.y - GuideMinY) / (GuideMaxY - GuideMinY);
        height = u >= 0.7f ? 1.4f * u : 1;
        Vector3 end = endTrans.position;
        // From 0.7 the curve meets the hoop's point; below that it falls short, so 0.5 ends 0.2
        // under it. From 0.99 it ends 0.05 above.
        end.y += u >= 0.99f ? 0.05f : u >= 0.7f ? 0 : u - 0.7f;
        Vector3 middle = (startPoint + end) / 2 + Vector3.up * height;
        // Emptied first, or each frame would add another set of points.
        _path.Clear();
        for (int i = 1; i <= resolution; i++)
        {
            // With 50 steps t runs from 0.02 to exactly 1, where only the end counts.
            float t = i / (float)resolution;
            _path.Add((1 - t) * (1 - t) * startPoint + 2 * t * (1 - t) * middle + t * t * end);
        }
    }
}
