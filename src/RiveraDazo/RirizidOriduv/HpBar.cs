/*
 * Scales the bar to the player's share of health each frame.
 */
namespace RirizidOriduv;

public class HpBar : FaceToCamera
{
    /// <summary>How wide the full bar is scaled.</summary>
    const float Full = 3.1f;

    public GameObject background, bar;
    PlayerCtrl mCtrl;

    public override void Start() => mCtrl = transform.parent.GetComponent<PlayerCtrl>();

    public override void Update()
    {
        Face();
        Vector3 scale = bar.transform.localScale;
        // Health below zero would give a negative scale and mirror the bar, so it stops at 0.
        bar.transform.localScale = new Vector3(Math.Max(0, mCtrl.mHp / mCtrl.MaxHp * Full), scale.y, scale.z);
    }
}
