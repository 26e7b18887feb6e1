namespace RuduvOdururoEnter;

/// <summary>An entry that <see cref="UIPool"/> makes: a bullet of the magazine, a button of a room, a page of a list.</summary>
public class UIItem : Pooled_BehaviorUnit
{
    public GameObject bulletShow;
    public ClipPlayer bulletAnima;
    public int buildIndex, buildPrice;
    public Label buildText;
    public Image buildSlider;
    public Button buildBtn;
    public ClipPlayer buildAnima;
    public Button lockBtn;
    public int lockIndex;
    public ClipPlayer lockAnima;
    public int id;

    protected override void OnInitFirst() { }
    protected override void OnInitSecond() { }
    protected override void OnUpdate() { }

    public void Info(int index)
    {
        if (lockBtn != null) lockBtn.interactable = true;
        if (index == 3 && bulletShow != null) bulletShow.SetActive(true);
    }

    /// <summary>Whoever asked for it also takes it away.</summary>
    public override void restore() { }
}
