/*
 * Registers itself in Awake, where a waking crossbow looks for it, and stays empty and hidden from
 * Start until ShowTishi fills in the text.
 */
namespace WanMeiSheJi;

/// <summary>Tells that a crossbow has woken.</summary>
public class PaoTaiTishi : Component
{
    public Label tex;
    public GameObject texnode;

    public override void Awake() => GameManager.Getinstance.jiguantishi = this;

    public override void Start()
    {
        tex.text = "";
        texnode.SetActive(false);
    }

    public void ShowTishi()
    {
        texnode.SetActive(true);
        tex.text = WanMeiSheJiEnter.Instance.trapTip;
    }
}
