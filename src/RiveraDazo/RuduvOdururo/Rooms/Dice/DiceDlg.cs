namespace RuduvOdururoEnter;

/// <summary>The dice: each throw costs one, and laps around the board open chests. (Names of its fields are fixed.)</summary>
public partial class DiceDlg : ChestRow
{
    public Button PlayBtn;
    public GameObject go_DiceDemo;
    public DiceDemo diceDemo;
    public Image image_Progress;
    public Label text_ProgressNum;

    /// <summary>Both show how many dice are left.</summary>
    public Label text_DiceNum, text_DiceInfo;
    public Toggle toggle_autoPlay, autoToggle;
    public bool isDiceAutoPlay;
    public DiceRewardTip diceRewardTip;

    /// <summary>Lights behind the number, and around the button.</summary>
    public GameObject numLightWava, playBtnLightWave;
    public GameObject buyDiceBtn;

    /// <summary>The board rests.</summary>
    public bool isCanPlay;

    /// <summary>The piece has moved since the dialog opened; before that it stands on the start without a lap.</summary>
    public bool isPlaying;
    public Curve cure_EndDown, cure_EndJump;

    /// <summary>The board stands in the world, in another template.</summary>
    public override void Awake()
    {
        diceDemo = FindObject<DiceDemo>(inactiveToo: true);
        go_DiceDemo = diceDemo.gameObject;
        GetComponent<DicePanel>().go_Dice = go_DiceDemo.transform.parent.gameObject;
        diceRewardTip.Dice_ren = diceDemo.People.transform.GetChild(0);
        diceRewardTip.camera_world = go_DiceDemo.transform.parent.GetComponentInChildren<Camera>(true);
    }

    public override void OnShow(object param)
    {
        base.OnShow(param);
        SetToggleState(false);
        // Without this the first throw could begin while the board is still built, and a second one beside it.
        isPlaying = isCanPlay = false;
        go_DiceDemo.SetActive(false);
        go_DiceDemo.SetActive(true);
        RefreshProgress(0);
        RefreshDiceNum(0);
        Ref();
        FreshGot();
        IsNeedBuyDice(false);
        numLightWava.SetActive(false);
        playBtnLightWave.SetActive(false);
        PlayBtn.interactable = true;
    }

    public override void OnHide()
    {
        base.OnHide();
        go_DiceDemo.SetActive(false);
    }

    public void RefreshDiceNum(int num)
    {
        data.DiceNum += num;
        ShowStock(data.DiceNum);
    }

    void ShowStock(int count) => text_DiceNum.text = text_DiceInfo.text = count.ToString();

    /// <param name="flag">What appears does so with its clip.</param>
    public void IsNeedBuyDice(bool flag)
    {
        bool isEmpty = data.DiceNum < 1;
        PlayBtn.gameObject.SetActive(!isEmpty);
        autoToggle.gameObject.SetActive(!isEmpty);
        buyDiceBtn.SetActive(isEmpty);
        if (flag) (isEmpty ? buyDiceBtn : PlayBtn.gameObject).GetComponent<ClipPlayer>().Play();
    }

    public void OnDicePlayBtn()
    {
        isPlaying = true;
        if (!isCanPlay) return;
        if (data.DiceNum > 0)
        {
            RefreshDiceNum(-1);
            playBtnLightWave.SetActive(true);
            isCanPlay = false;
            diceDemo.PlayDice();
        }
        else if (toggle_autoPlay.isOn) SetToggleState(false);
    }

    /// <summary>The board has come to rest.</summary>
    public void SetPlayBool()
    {
        isCanPlay = true;
        playBtnLightWave.SetActive(false);
        if (data.DiceNum < 1 && isPlaying) IsNeedBuyDice(true);
        if (isDiceAutoPlay) OnDicePlayBtn();
    }

    public void SetToggleState(bool state)
    {
        isDiceAutoPlay = state;
        toggle_autoPlay.SetSilently(state);
        toggle_autoPlay.GetComponent<DiceAutoToggle>().CheckPointMove();
    }

    public void SetPlayBtnLightWave(int index)
    {
        if (index is 0 or 1) playBtnLightWave.SetActive(index == 1);
    }

    public void OnBtnListener(object button)
    {
        SoundManager.Instance.Play(SoundId.UIBtn);
        switch (((GameObject)button).name)
        {
            case "AutoToggle":
                SDKControl.Instance.DoStatistics("37", "自动滚动按键点击次数");
                SetToggleState(toggle_autoPlay.isOn);
                if (isDiceAutoPlay) OnDicePlayBtn();
                break;
            // An open chest is paid first.
            case "BackBtn" when isCanPlay && PlayBtn.interactable:
                Leave();
                break;
            case "PlayBtn":
                OnDicePlayBtn();
                break;
            case "AdBuy":
                SDKControl.Instance.ShowAd(AdType.VIDEO, "video_2", isSeen =>
                {
                    if (isSeen)
                    {
                        SDKControl.Instance.DoStatistics("34", "免费掷骰子次数");
                        Buy(3, (GameObject)button);
                        return;
                    }
                    Log.Error("广告播放失败!");
                    Leave();
                });
                break;
            case "DiaBuy" when data.diamonds < Price:
                UIManager.Instance.ShowDlg<TipDlg>(RuduvOdururoEnter.Instance.noDiceText);
                break;
            case "DiaBuy":
                data.diamonds -= Price;
                diceRewardTip.RefreshUI();
                Buy(8, (GameObject)button);
                break;
        }
    }

    static void Leave() => UIManager.Instance.HideDlg<DiceDlg>(false);

    void Buy(int count, GameObject from)
    {
        data.DiceNum += count;
        UIAnimPool._instance.Create2DItem(3, from.transform.position, text_DiceInfo.gameObject, transform, count, count, () =>
            ShowStock(isCanPlay ? Math.Min(int.Parse(text_DiceNum.text) + 1, data.DiceNum) : data.DiceNum));
        IsNeedBuyDice(true);
    }
}
