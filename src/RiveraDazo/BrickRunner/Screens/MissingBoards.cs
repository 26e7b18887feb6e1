using System.Globalization;

namespace BrickRunnerEnter;

/// <summary>A bubble at his head: how many boards more a bridge would take. The next swipe closes it.</summary>
public class MissingBoards : Component
{
    public GameObject bubble;
    public Label text;

    public override void OnEnable() => bubble.SetActive(false);

    public override void Update()
    {
        int missing = PlayerControl.instance.missing;
        if (bubble.activeSelf == missing > 0) return;
        bubble.SetActive(missing > 0);
        if (missing == 0) return;
        text.text = string.Format(CultureInfo.InvariantCulture, BrickRunnerEnter.Instance.needText, missing);
        bubble.transform.PunchScale(Vector3.one * 0.3f, 0.4f, 3);
    }
}
