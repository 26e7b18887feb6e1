/*
 * Lets the player look through the harvesters on a separate 3D stage and pick one. Show prepares
 * this on first use, switches the stage on and lets InitUI put the camera before the harvester in
 * use. ToCarTarget is the centre: it sets currentCarData, moves the light and fills the panel
 * through ShowCarAttr, while the spring brings the camera after it. A row's index in
 * playerCarDatas is also the index of its stand. Closing restores the sun and runs the callback.
 */
using vuskDaroRavuve.Scripts.Framework.Tools.UI;

namespace vuskDaroRavuve.Scripts.UI;

/// <summary>The barn of harvesters: swipe from one to the next, see what each can do, and choose one.</summary>
public partial class CarBarnUI : MsgBehaviour
{
    public Label carNameText, speedNumText, feverNumText;
    public Slider speedSlider, feverSlider;

    /// <summary>How near the shown harvester is to being unlocked.</summary>
    public Label gettingCropCountText;
    public Slider collectedSlider;

    public Button useButton;

    /// <summary>On the button: it says one or shows the other.</summary>
    public GameObject useText, lockImage;
    public PageIndexShow pageIndexShow;

    /// <summary>Marks of the shown harvester: the chosen one, and one that was not seen yet.</summary>
    public GameObject selectedText, newTip;

    PlayerData playerData;
    int selectedIndex;
    bool isLocked;
    PlayerCarData currentCarData;
    List<PlayerCarData> playerCarDatas;
    Action onCloseCarBarnUI;

    public override void Init()
    {
        base.Init();
        // Must come before PlaceModels, which puts row i on stand i: there have to be at least as
        // many stands as rows.
        InitGo();
        playerCarDatas = ConfigDataManager.Instance.Datas.GetList<PlayerCarData>();
        PlaceModels();
        selectCar3dPart.SetActive(false);
    }

    public void Show(Action onCloseCarBarnUI)
    {
        if (!inited) Init();
        this.onCloseCarBarnUI = onCloseCarBarnUI;
        gameObject.SetActive(true);
        selectCar3dPart.SetActive(true);
        Dim();
        InitUI();
    }

    /// <summary>The close button.</summary>
    public void OnCannelBtnClick()
    {
        gameObject.SetActive(false);
        selectCar3dPart.SetActive(false);
        // Dim read this value before it lowered the sun.
        directionalLight.intensity = lightMainIntensity;
        onCloseCarBarnUI?.Invoke();
    }

    public void InitUI()
    {
        playerData = DataManager.Instance.playerData;
        // An id without a row gives -1, which becomes the first stand.
        selectedIndex = Math.Max(0, IndexOf(playerData.selectedCarId));
        currentScaleValue = transStartIndex = selectedIndex;
        ToCarTarget(selectedIndex);
        carema3d.transform.position = cameraPath.GetPos2(selectedIndex);
        // ToCarTarget does this only when it leaves another stand, so the first opening needs it
        // here.
        NewCarShowed(currentCarData);
        if (playerData.newUnlockedCarIdList.Count > 0) GoToNewCar();
        pageIndexShow.Refresh(playerCarDatas.Count, transStartIndex);
    }

    int IndexOf(int id) => playerCarDatas.FindIndex(car => car.ID == id);

    /// <summary>To the one nearest to the chosen one.</summary>
    void GoToNewCar()
    {
        // Nearest by id, not by stand: with 3 chosen and 5 and 8 new, the distances are 2 and 5,
        // so it goes to 5.
        transStartIndex = IndexOf(playerData.newUnlockedCarIdList.MinBy(id => Math.Abs(id - playerData.selectedCarId)));
        ToCarTarget(transStartIndex);
        // currentScaleValue still holds the old stand, so the camera travels from there.
        scroll.StartSpring();
    }

    public void ShowCarAttr(PlayerCarData row)
    {
        feverNumText.text = FormattableString.Invariant($"{row.Fever}");
        speedNumText.text = FormattableString.Invariant($"{row.Speed}");
        feverSlider.value = row.Fever / GameDefaultData.feverMax;
        speedSlider.value = row.Speed / (float)GameDefaultData.speedMax;
        carNameText.text = ZevaDevaraRizid.Instance.Say(row.Name);
        isLocked = !playerData.unlockedCarIdList.Contains(row.ID);
        bool isSelected = !isLocked && row.ID == playerData.selectedCarId;
        collectedSlider.gameObject.SetActive(isLocked);
        selectedText.SetActive(isSelected);
        // Gone for the harvester in use, but there for a locked one, where a click only shows a
        // tip.
        useButton.gameObject.SetActive(!isSelected);
        useText.SetActive(!isLocked);
        lockImage.SetActive(isLocked);
        if (isSelected) newTip.SetActive(false);
        if (!isLocked) return;
        int reached = playerData.achieveReachCountDic.GetValueOrDefault(row.achievementType);
        gettingCropCountText.text = string.Format(System.Globalization.CultureInfo.InvariantCulture, ZevaDevaraRizid.Instance.Say(row.Condition), reached, row.ConditionNum);
        // The cast keeps the fraction: 30 of 120 gives 0.25, not 0.
        collectedSlider.value = (float)reached / row.ConditionNum;
    }

    public void NewCarShowed(PlayerCarData row)
    {
        // Remove tells whether the row was still listed as new, so showing the mark also uses it
        // up.
        newTip.SetActive(playerData.newUnlockedCarIdList.Remove(row.ID));
        playerData.Save(true);
    }

    /// <summary>Saved at once: a level that begins anew reads the record anew.</summary>
    public void OnUseCarOrUnlockBtnClick()
    {
        if (isLocked)
        {
            CsMessageManager.sendMessage(GameEvent.SHOW_TIP, "Condition not completed!");
            return;
        }
        playerData.selectedCarId = currentCarData.ID;
        playerData.Save(true);
        useButton.gameObject.SetActive(false);
        newTip.SetActive(false);
        selectedText.SetActive(true);
    }
}
