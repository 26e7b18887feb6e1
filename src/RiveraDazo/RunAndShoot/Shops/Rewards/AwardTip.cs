/*
 * Shows an award that has been given already; nothing is paid here. The award arrives through
 * onParamChange of the NewUITip beside it, to which it listens only while enabled. OnSetTipParam
 * keeps the message, shows the item of its kind and fills in the amount, body or trail. The exit
 * button reads the kept message again to choose the effect, so it needs an award to have arrived.
 */
namespace RunAndShootEnter;

/// <summary>Presents what was given.</summary>
public class AwardTip : PopUp
{
    AwardMessage _awardMessage;

    /// <summary>One for each kind of award.</summary>
    public List<AwardTypeItem> awardItemList;
    public Label goldText, powText;

    /// <summary>A body that wears the trail.</summary>
    public GameObject trailMode;
    /// <summary>
    /// Kept between awards, since Exhibit.Trails takes them by reference, as Exhibit.Put does
    /// modeGo.
    /// </summary>
    GameObject _trail_L, _trail_R;

    /// <summary>Above the body that was given. (The name is fixed.)</summary>
    public Transform partentTrans;
    GameObject modeGo;
    NewUITip tips;

    public override void Awake() => tips = GetComponent<NewUITip>();

    public override void OnEnable()
    {
        base.OnEnable();
        tips.onParamChange += OnSetTipParam;
        SoundSys.Instance.PlaySoundByType(SoundType.AwardTip);
    }

    public override void OnDisable() => tips.onParamChange -= OnSetTipParam;

    public void OnSetTipParam(Params.Params p)
    {
        if (p is null) return;
        _awardMessage = (AwardMessage)p.Getobject();
        // Every item is set, so none stays visible from an earlier award.
        foreach (AwardTypeItem item in awardItemList) item.gameObject.SetActive(item.awardType == _awardMessage.awardType);
        int number = _awardMessage.number;
        // A gun has no case: switching on its item is all that happens for it.
        switch (_awardMessage.awardType)
        {
            case AwardType.Gold: goldText.text = Common.ConvertIntToString(number); break;
            case AwardType.Power: powText.text = number.ToString(); break;
            case AwardType.PlayMode: Exhibit.Put(ref modeGo, Exhibit.Body(number), partentTrans); break;
            case AwardType.Trailing:
                var body = trailMode.GetComponent<AvatarControl>();
                Exhibit.Trails(ref _trail_L, ref _trail_R, number, body);
                body.PlayAnimation_ShowTrailing("dance");
                break;
        }
    }

    public void Btn_OnExitClick()
    {
        if (_awardMessage.awardType == AwardType.Gold) UIAnimPool.Instance.CreateGoldEffect();
        else if (_awardMessage.awardType == AwardType.Power) UIAnimPool.Instance.CreatePowNumEffect();
        Shut();
    }
}
