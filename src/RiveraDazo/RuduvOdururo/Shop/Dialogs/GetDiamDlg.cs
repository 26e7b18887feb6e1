/*
 * Gives 30 diamonds for a film and can show a refusal for a short time. BtnClick starts the film,
 * and AdBack receives its outcome, pays if it was seen and hides the dialog either way. The
 * diamonds fly to the counter of ResultLayer, so that layer must exist. The fields time and go
 * belong to the refusal, and Rest clears both.
 */
namespace RuduvOdururoEnter;

/// <summary>Diamonds are short: some for a film.</summary>
public class GetDiamDlg : BaseDlg
{
    const int Diamonds = 30, Icons = 10;

    /// <summary>Frames that the refusal is shown.</summary>
    const int Shown = 130;

    public GameObject diamondsObj;

    /// <summary>There is no film.</summary>
    public GameObject no;
    public int time;
    public bool go;

    public override void OnEnable()
    {
        Rest();
        no.SetActive(false);
    }

    void Rest() => (time, go) = (0, false);

    public override void Update()
    {
        // The time moves on only while go is set, and the refusal disappears on the 130th frame.
        if (!go || ++time < Shown) return;
        Rest();
        no.SetActive(false);
    }

    public void BtnClick(object button)
    {
        switch (((GameObject)button).name)
        {
            case "AdBtn":
                SDKControl.Instance.ShowAd(AdType.VIDEO, "video_9", AdBack);
                break;
            case "HideBtn":
                Rest();
                gameObject.SetActive(false);
                break;
            case "No":
                Rest();
                no.SetActive(false);
                break;
        }
    }

    public void AdBack(bool success)
    {
        if (success)
        {
            // The target is the first child beside the diamond label, so the order of the children
            // there matters.
            GameObject counter = ResultLayer._instance.diaText.transform.parent.GetChild(0).gameObject;
            UIAnimPool._instance.Create(0, Vector3.zero, counter, Icons, Diamonds, AddDiamonds, null, true);
            AppData.Instance.SaveData();
        }
        UIManager.Instance.HideDlg<GetDiamDlg>(false);
    }

    /// <summary>
    /// Handed to the animation as a callback, to bring the label up to the current number of
    /// diamonds.
    /// </summary>
    public void AddDiamonds() => ResultLayer._instance.diaText.text = UIManager.Instance.SetNumGUI(AppData.Instance.diamonds);

    public void Info() { }
}
