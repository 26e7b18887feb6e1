/*
 * Runs the page on which the player builds things in the rooms and opens their locks. OnEnable
 * gathers the cameras and starts Arrive, which waits for the entry animation, makes or refreshes
 * the build buttons of the rooms and then lets Show pick what is visible for the current one.
 * Buttons lie on the canvas and the things in the 3D rooms, so places are projected through
 * sceneCamera. Progress, keys and locks come from AppData, and the widgets are redrawn from it.
 */
using System.Collections;

namespace RuduvOdururoEnter;

/// <summary>The rooms, one above the other: things are built with hammers, and keys open further rooms. (Names of its fields are fixed.)</summary>
public partial class ScenePack : Component
{
    /// <summary>From room to room, and from the camera to them.</summary>
    const float Storey = 22, Distance = 20;

    public static ScenePack _instance;

    public ClipPlayer anim;
    public Label HammerText, KeyText;
    public GameObject LockAllBtn, AdKeyBtn, AdGetBtn, DiaGetBtn, LookBtn, CloseLookBtn;
    public Camera sceneCamera, uiCamera;
    public Canvas canvas;

    /// <summary>For the buttons of each room.</summary>
    public List<Transform> parents = new();
    /// <summary>
    /// Indexed by room like parents; Create appends here, so rooms must be created in the order 0,
    /// 1, 2.
    /// </summary>
    public List<BtnInfo> btnInfos = new();
    /// <summary>
    /// isOpen and Show read this, so it has to hold the new room before Show is called for it.
    /// </summary>
    public int _sceneIndex;

    /// <summary>A finger may scroll.</summary>
    public bool isSlide;
    /// <summary>
    /// One button for each closed lock of the room shown, so its count is also the number of keys
    /// that opens them all at once.
    /// </summary>
    public List<UIItem> lockBtnList = new();

    static AppData data => AppData.Instance;
    static SceneControl rooms => SceneControl._instance;
    static UIManager screens => UIManager.Instance;
    static BuildInfo Plan(int room) => ConfigManager.Instance.buildConfig.infos[room];
    bool isOpen => data.LockSceneIndex[_sceneIndex] == 1;

    public override void Awake() => _instance = this;

    public override void OnEnable()
    {
        MainLayer home = MainLayer._instance;
        if (home._buildModel == null) home._buildModel = FindObject<SceneControl>(inactiveToo: true).gameObject;
        home._buildModel.SetActive(true);
        (sceneCamera, uiCamera, canvas) = (rooms.sceneCamera.GetComponent<Camera>(), screens.camera_UI, screens.canvas_GameUI);
        (camera_Scene, camera0, ui_Camera, modelCamera) = (rooms.GetComponentInChildren<LookEye>(true).GetComponent<Camera>(), Camera.main, uiCamera, sceneCamera);
        foreach (GameObject button in new[] { LockAllBtn, LookBtn, AdKeyBtn }) button.SetActive(false);
        AdGetBtn.SetActive(true);
        DiaGetBtn.SetActive(true);
        CloseLook();
        isSlide = true;
        _sceneIndex = 0;
        FreshNum();
        anim.Play("TankShopDlg_Enter");
        StartTask(Arrive());
    }

    IEnumerator Arrive()
    {
        // The rooms' camera has its picture once they have started.
        yield return null;
        GetComponent<RawImage>().texture = rooms.sceneRender;
        Frame(0);
        yield return screens.AnimListener(anim, "TankShopDlg_Enter", () =>
        {
            for (int room = 0; room < rooms.Things.Count; room++)
            {
                // Build buttons stay under their parent when the page closes, so a later visit
                // refreshes them; creating them again would double them.
                if (parents[room].childCount > 0) Refresh(room);
                else Create(room);
            }
            Show(_sceneIndex);
        });
    }

    public override void OnDisable()
    {
        if (MainLayer._instance != null) MainLayer._instance.sceneTip.SetActive(data.hasRoomWork);
    }

    void Frame(int room) => sceneCamera.transform.localPosition = new Vector3(0, Storey * room, -Distance);

    public void FreshNum() => (HammerText.text, KeyText.text) = (data.Hammer.ToString(), data.KeyNum.ToString());

    /// <summary>
    /// World point to screen through sceneCamera, then screen to canvas through uiCamera, so the
    /// result depends on where sceneCamera stands now. If the conversion fails, rect keeps its
    /// place.
    /// </summary>
    public void SetUIItemPos(Vector3 worldPos, Rectangle rect)
    {
        if (((Rectangle)canvas.transform).ScreenToLocal(sceneCamera.WorldToScreenPoint(worldPos), uiCamera, out Vector2 local)) rect.anchoredPosition = local;
    }

    UIItem MakeButton(int template, int room, Transform over)
    {
        GameObject made = UIPool.instance.CreateBuildBtn(template);
        made.transform.SetParent(parents[room], false);
        SetUIItemPos(over.position, (Rectangle)made.transform);
        return made.GetComponent<UIItem>();
    }

    public void Create(int index)
    {
        if (btnInfos.Count == index) btnInfos.Add(parents[index].gameObject.AddComponent<BtnInfo>());
        List<UIItem> buttons = btnInfos[index].Infos;
        buttons.Clear();
        for (int i = 0; i < rooms.Things[index].pos.Count; i++)
        {
            UIItem button = MakeButton(5, index, rooms.Things[index].pos[i]);
            (button.buildIndex, button.buildPrice) = (i, Plan(index).prices[i]);
            // button is declared inside the loop, so each listener keeps its own; capturing i
            // instead would give them all its last value.
            button.buildBtn.onClick.AddListener(() => Hit(index, button));
            buttons.Add(button);
        }
        Refresh(index);
    }

    public void Refresh(int index)
    {
        foreach (UIItem button in btnInfos[index].Infos)
        {
            // With 3 of 5 done the button shows 3/5 and a fill of 0.6 while the thing stays
            // hidden; at 5 of 5 the thing takes the button's place. The cast to float keeps the
            // fill from being cut to a whole number.
            int i = button.buildIndex, needed = Plan(index).buildNums[i], done = data.SceneList[index].sceneInfos[i];
            Transform thing = rooms.Things[index].pos[i];
            SetUIItemPos(thing.position, (Rectangle)button.transform);
            button.gameObject.SetActive(done < needed);
            thing.gameObject.SetActive(done >= needed);
            button.buildText.text = done + "/" + needed;
            button.buildSlider.fillAmount = done / (float)needed;
        }
    }

    public void hide(int index)
    {
        foreach (UIItem button in btnInfos[index].Infos) button.gameObject.SetActive(false);
    }

    /// <param name="index">The room before the camera.</param>
    public void Show(int index)
    {
        camera_Scene.transform.localPosition = new Vector3(0, Storey * _sceneIndex, Distance);
        AdGetBtn.SetActive(isOpen);
        DiaGetBtn.SetActive(isOpen);
        LookBtn.SetActive(isOpen);
        LockAllBtn.SetActive(false);
        AdKeyBtn.SetActive(!isOpen && !data.isGetKey);
        for (int room = 0; room < btnInfos.Count; room++)
        {
            // Arrive has refreshed all the rooms, which switches on their unfinished buttons, so
            // those of the other rooms must be put out again here.
            if (room == index && isOpen) Refresh(room);
            else hide(room);
        }
        // The old buttons go first; otherwise lockBtnList would still count locks of the room just
        // left, and OfferAll would compare the keys with too high a price.
        ReleaseLocks();
        List<GameObject> locks = rooms.allLocks[index].locks;
        for (int i = 0; i < locks.Count; i++)
        {
            if (data.LockInfo[index].sceneInfos[i] == 1) continue;
            UIItem button = MakeButton(6, index, locks[i].transform);
            button.lockIndex = i;
            button.lockBtn.onClick.AddListener(() => OpenLock(button));
            lockBtnList.Add(button);
        }
        OfferAll();
    }

    /// <summary>Who has enough keys spends them all at once.</summary>
    void OfferAll()
    {
        if (isOpen || data.KeyNum < lockBtnList.Count) return;
        LockAllBtn.SetActive(true);
        foreach (UIItem button in lockBtnList) button.lockBtn.interactable = false;
    }

    static void Release(UIItem button)
    {
        // Struck off the pool's list before it is destroyed, so that uiItemList keeps no dead
        // entry; a button already destroyed is just struck off.
        UIPool.instance.uiItemList.Remove(button);
        if (button != null) Destroy(button.gameObject);
    }

    void ReleaseLocks()
    {
        lockBtnList.ForEach(Release);
        lockBtnList.Clear();
    }

    public void BtnClick(object button)
    {
        SoundManager.Instance.Play(SoundId.UIBtn);
        var pressed = (GameObject)button;
        switch (pressed.name)
        {
            case "LockAllBtn":
                // Hidden before anything is paid, so a second press cannot take the keys twice.
                // The price is counted before LockAll starts on the list.
                LockAllBtn.SetActive(false);
                data.KeyNum -= lockBtnList.Count;
                FreshNum();
                screens.StartTask(LockAll(lockBtnList));
                break;
            case "AdGetBtn":
                SDKControl.Instance.ShowAd(AdType.VIDEO, "video_7", isSeen =>
                {
                    if (isSeen) BringHammers(3, pressed);
                });
                break;
            case "DiaGetBtn":
                BuyHammers(pressed);
                break;
            case "AdKeyBtn":
                SDKControl.Instance.ShowAd(AdType.VIDEO, "video_6", isSeen =>
                {
                    if (isSeen) BringKey(pressed);
                });
                break;
            case "LookBtn":
                TakeLook();
                break;
            case "CloseLookBtn":
                CloseLook();
                break;
            case "CloseBtn":
                Hide(null);
                break;
        }
    }

    /// <summary>
    /// ac may be null; it runs after the exit animation, while this page is still active. Switching
    /// the page off comes last, as the listener was started on it.
    /// </summary>
    public void Hide(Action ac)
    {
        isSlide = false;
        ReleaseLocks();
        anim.Play("TankShopDlg_Exit");
        StartTask(screens.AnimListener(anim, "TankShopDlg_Exit", () =>
        {
            MainLayer._instance._buildModel.SetActive(false);
            ac?.Invoke();
            gameObject.SetActive(false);
        }));
    }
}
