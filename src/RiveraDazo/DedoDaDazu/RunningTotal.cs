namespace DedoDaDazu;

/// <summary>While one draws, it says above the finger with which number the hero would arrive, and turns green once that is enough.</summary>
public class RunningTotal : Component
{
    static readonly Vector3 aboveFinger = new(0, 0.6f, 0);

    public SpriteRenderer ground;
    public Label number;
    public Color tooSmall, enough;

    int? shown;

    public override void LateUpdate()
    {
        DrawManager draw = DrawManager.Instance;
        ground.gameObject.SetActive(draw.mouseDoweing);
        if (!draw.mouseDoweing)
        {
            shown = null;
            return;
        }
        Vector2 finger = draw.mainCamera.ScreenToWorldPoint(Input.mousePosition);
        transform.position = (Vector3)finger + aboveFinger;
        int total = draw.currentSelectDrawBoxs.Skip(1).Aggregate(draw.player.ATK, (sum, box) => box.prop.PropTrigger(sum));
        if (total == shown) return;
        shown = total;
        number.text = total.ToString();
        ground.color = total < CSVManager.Instance.levelConfigs.EnemyATK ? tooSmall : enough;
        Tweens.Stop(ground.transform, true);
        ground.transform.PunchScale(Vector3.one * 0.25f, 0.15f, 4);
    }
}
