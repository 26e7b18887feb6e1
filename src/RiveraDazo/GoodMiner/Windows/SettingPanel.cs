/*
 * Connects three toggles to the settings for music, sounds and vibration. Awake passes each to
 * Connect, which shows the present value, subscribes the handler and calls it once. Every handler
 * writes its setting and tells its animator, so the first call also brings the animators into the
 * right position.
 */
using Quenmoor;

namespace GoodMiner;

/// <summary>Switches for music, sounds and vibration.</summary>
public class SettingPanel : UIMonoBehaviour
{
    /// <summary>
    /// The parameter's name in all three animators; their controllers must use the same one.
    /// </summary>
    const string IsOn = "IsOn";

    public Button closeBtn;

    /// <summary>In this order, as their animators.</summary>
    public Toggle toggle1, toggle2, toggle3;
    public Animator animator1, animator2, animator3;

    public override void Awake()
    {
        closeBtn.onClick.AddListener(OnClickBtnClose);
        Connect(toggle1, GI.AudioMgr.OpenBGMAudio, OnValueChanged1);
        Connect(toggle2, GI.AudioMgr.OpenEffectAudio, OnValueChanged2);
        Connect(toggle3, Visrator.Instance.IsOn, OnValueChanged3);
        GI.AudioMgr.PlayEffect(AudioConfig.Button);
    }

    /// <summary>
    /// The value is set before the handler is added, so that the handler runs once, by the direct
    /// call. Without that call the animator would not learn the initial state.
    /// </summary>
    static void Connect(Toggle toggle, bool isOn, Action<bool> changed)
    {
        toggle.SetSilently(isOn);
        toggle.onValueChanged.AddListener(changed);
        changed(isOn);
    }

    public void OnValueChanged1(bool isOn)
    {
        GI.AudioMgr.OpenBGMAudio = isOn;
        animator1.SetBool(IsOn, isOn);
    }

    public void OnValueChanged2(bool isOn)
    {
        animator2.SetBool(IsOn, isOn);
        GI.AudioMgr.OpenEffectAudio = isOn;
    }

    public void OnValueChanged3(bool isOn)
    {
        animator3.SetBool(IsOn, isOn);
        // The setter also saves, so merely opening the panel writes this setting once.
        Visrator.Instance.IsOn = isOn;
    }

    public void OnClickBtnClose()
    {
        GI.AudioMgr.PlayEffect(AudioConfig.Button);
        Close();
    }
}
