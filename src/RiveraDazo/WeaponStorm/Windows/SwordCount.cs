namespace WeaponStormEnter;

/// <summary>How many swords the ring has. It starts when some are lost, and is red without any.</summary>
public class SwordCount : Component
{
    public Label text;

    int shown = -1;

    public override void Update()
    {
        int count = WeaponMgr.Instance.followPlayerItemList.Count;
        if (count == shown) return;
        if (count < shown)
        {
            Tweens.Stop(transform);
            transform.localScale = Vector3.one;
            transform.PunchScale(new Vector3(0.3f, 0.3f, 0), 0.3f, 4);
        }
        shown = count;
        text.text = count.ToString();
        text.color = count == 0 ? new Color(0.85f, 0.16f, 0.2f, 1) : new Color(0.16f, 0.19f, 0.26f, 1);
    }
}
