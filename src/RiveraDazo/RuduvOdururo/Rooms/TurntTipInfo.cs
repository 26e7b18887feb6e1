/*
 * Keeps the serialized references of one reward tip together and holds no logic of its own.
 */
namespace RuduvOdururoEnter;

/// <summary>The parts of <see cref="RewardTip"/>.</summary>
[Serializable]
public class TurntTipInfo
{
    public GameObject glow;
    public List<GameObject> imgList = new();
    public GameObject closeTipBtn;
    public ClipPlayer anim1, anim2;
    public Label tipText;
}
