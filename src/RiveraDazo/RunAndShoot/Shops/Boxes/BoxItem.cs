/*
 * Keeps one award hidden until a key is paid for it. BoxGroup sets the award through InitData. A
 * tap asks ExpendMgr for a key; once it is paid, a task plays the opening clip, gives the award,
 * hides the closed box and reports to BoxDlg. isEnter marks this box as used from then on, while
 * the dialog's isBoxPointDown holds back the others only until the opening ends.
 */
using System.Collections;

namespace RunAndShootEnter;

/// <summary>One of the nine boxes.</summary>
public class BoxItem : Component
{
    /// <summary>What it may hold: a body, gold, a trail.</summary>
    public GameObject modeParent, goldGo, trailingIconGo;
    GameObject modeGo;
    public Label goldText;

    /// <summary>The closed box.</summary>
    public GameObject boxGo;
    public GameObject openBoxEfffect;
    public BoxGroup _boxGroup;
    public BoxDlg _boxDlg;
    int goldNumber, _awardType, indexId = 1;
    bool isHeighest, isEnter;

    public void InitData(bool isThis, int awardType, int index)
    {
        (isHeighest, _awardType, indexId) = (isThis, awardType, index);
        modeParent.SetActive(false);
        goldGo.SetActive(false);
        trailingIconGo.SetActive(false);
        boxGo.SetActive(true);
    }

    public override void OnEnable() => StartTask(RandomPlayAnimator());

    public IEnumerator RandomPlayAnimator()
    {
        var box = boxGo.GetComponent<ClipPlayer>();
        box.Stop();
        // The random wait keeps the boxes from moving in step.
        yield return Wait.Seconds(Chance.Range(0f, 2f));
        // A tap may have come during the wait, and the idle clip would then cut into the opening
        // one.
        if (!isEnter) box.Play("Idel");
    }

    public void Btn_OnOpenBoxClick()
    {
        if (isEnter || _boxDlg.isBoxPointDown) return;
        // Both flags are set only once the key is paid, so a tap without a key leaves the box
        // ready for another try.
        ExpendMgr.Instance.Buy(CurrencyType.Key, 1, isPaid =>
        {
            if (!isPaid)
            {
                ShowDynamicTextMgr.Instance.ShowHintText(RunAndShootEnter.Instance.noKey);
                return;
            }
            SoundSys.Instance.PlaySoundByType(SoundType.Button);
            isEnter = _boxDlg.isBoxPointDown = true;
            StartTask(OpenBoxStatueCorotinue());
        });
    }

    public IEnumerator OpenBoxStatueCorotinue()
    {
        var box = boxGo.GetComponent<ClipPlayer>();
        box.Play("Open");
        yield return Wait.Seconds(box.LengthOf("Open"));
        SoundSys.Instance.PlaySoundByType(SoundType.OpenBox);
        Copy(openBoxEfffect, transform).SetActive(true);
        var type = (AwardType)_awardType;
        if (type == AwardType.Gold) GiveGold();
        else
        {
            if (type == AwardType.Trailing)
            {
                trailingIconGo.SetActive(true);
                trailingIconGo.GetComponent<Image>().sprite = Exhibit.TrailIcon(indexId);
            }
            else modeParent.SetActive(true);
            // Does nothing for a trail, which has only its icon.
            CreateMode(_awardType, indexId);
            Award.Give(type, indexId);
        }
        boxGo.SetActive(false);
        // Comes after the award, because the dialog's Refresh reads the player's gold and keys
        // again.
        _boxDlg.OnOpenBoxAction?.Invoke();
        _boxDlg.isBoxPointDown = false;
    }

    void GiveGold()
    {
        // The best box pays the very number that the dialog shows above. If the level says 200,
        // that is 600, and another box draws between 150 and 250.
        goldNumber = isHeighest ? _boxGroup.heightestGoldAward : BoxGroup.DrawGold();
        if (isHeighest) Award.Tell(AwardType.Gold, goldNumber);
        goldText.text = Common.ConvertIntToString(goldNumber);
        CurrencyMgr.Instance.AddCurrency(CurrencyType.Gold, goldNumber);
        goldGo.SetActive(true);
        UIAnimPool.Instance.CreateGoldEffect();
    }

    public void CreateMode(int awardType, int index)
    {
        if (awardType != (int)AwardType.PlayMode) return;
        Exhibit.Put(ref modeGo, Exhibit.Body(index), modeParent.transform);
        modeGo.GetComponent<AvatarControl>().MaterialControl(true);
    }
}
