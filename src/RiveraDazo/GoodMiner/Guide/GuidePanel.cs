/*
 * Opened with a step number, the panel starts hidden with a dead button. Setting CanClick to true
 * shows the step, the button and the machine's guide line together; a tap then puts the machine
 * into its extend state, takes one from the hook count and closes the panel.
 */
namespace GoodMiner;

/// <summary>The lesson: once the claw points at the diamond, a button over it throws the claw.</summary>
public class GuidePanel : UIMonoBehaviour
{
    public Button GuideBtn, HandBtn2;
    public GameObject Step1Root, Step2Root;
    public Rectangle Hand;
    public int Step = -1;

    bool canClick;

    public override void Init(object param)
    {
        base.Init(param);
        Step = (int)param;
        Step1Root.SetActive(false);
        Step2Root.SetActive(false);
        GuideBtn.enabled = false;
        if (Step == 1) GuideBtn.onClick.AddListener(OnClickBtnGuide);
    }

    public bool CanClick
    {
        get => canClick;
        set
        {
            canClick = value;
            Step1Root.SetActive(value);
            GuideBtn.enabled = value;
            MachineCtrl.instance.guideLine.SetActive(value);
        }
    }

    public void OnClickBtnGuide()
    {
        if (canClick)
        {
            MachineCtrl.instance.SetState(typeof(MachineState_Extend));
            GI.Data.HookCount--;
        }
        // Through the property, so that the machine's guide line is hidden too and a second tap
        // throws nothing.
        CanClick = false;
        Close();
    }

    public void Step2() { }
    public void OnClickBtnHand() { }
}
