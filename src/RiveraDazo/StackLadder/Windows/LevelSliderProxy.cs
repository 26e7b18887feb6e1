/*
 * Shows the level's number and moves the bar and its point with each LevelProgress message,
 * between InitMsg and ClearMsg. InitCtrl has to run first, as it finds the parts and measures the
 * bar.
 */
namespace StackLadderEnter;

/// <summary>How much of the road is done.</summary>
public class LevelSliderProxy : Component
{
    public Image imgSlider;
    public Rectangle imgPoint;
    public Label txtLv;

    /// <summary>The bar's width.</summary>
    public float maxPosX;

    public void InitCtrl()
    {
        imgSlider = Util.GetChildControl<Image>(gameObject, "levelSlider");
        imgPoint = (Rectangle)transform.Find("levelSliderPoint");
        txtLv = Util.GetChildControl<Label>(gameObject, "levelIcon/Text");
        maxPosX = imgSlider.rectangle.rect.width;
    }

    public void OnPreOpen() => txtLv.text = GradeMgr.Instance.GetLv(BattleCtrl.Instance.curGameType).ToString();
    public void OnOpen() { }
    public void InitMsg() => Send.RegisterMsg(SendType.LevelProgress, LevelProgress);
    public void ClearMsg() => Send.UnregisterMsg(SendType.LevelProgress, LevelProgress);

    public void LevelProgress(object[] args)
    {
        // The sender must pass a float, as a boxed int would fail in this cast. Values outside 0
        // to 1 are cut off.
        float share = Maths.Clamp01((float)args[0]);
        imgSlider.fillAmount = share;
        // On a bar 400 wide, a share of 0.5 puts the point at x = 200.
        imgPoint.anchoredPosition = new Vector2(share * maxPosX, imgPoint.localPosition.y);
    }
}
