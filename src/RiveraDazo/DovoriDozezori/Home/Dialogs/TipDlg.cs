namespace DovoriDozezoriEnter;

/// <summary>A word that goes by itself.</summary>
public class TipDlg : BaseDlg
{
    /// <summary>Frames.</summary>
    public int showTime = 70, goTime;
    [NotStored] public bool goBool = true;
    public Label mText;
    public string _text = "_text";

    /// <param name="obj">A table that has the word as "_text".</param>
    public override void OnShow(object obj)
    {
        goBool = true;
        goTime = 0;
        mText.text = _text = (string)((Dictionary<string, object>)obj)["_text"];
        base.OnShow(obj);
    }

    public override void Update() => CountDown();

    public void CountDown()
    {
        if (!goBool || ++goTime < showTime) return;
        goTime = 0;
        goBool = false;
        UIManager.instance.HideDlg<TipDlg>(false);
    }
}
