using System.Globalization;

namespace MischievousDog;

/// <summary>The level's number, its birds, the slider that looks along it, and the tips.</summary>
[ClassOrder(-1)] // the camera asks for it while both wake
public class MainPanel : MonoSingleton<MainPanel>
{
    public Label levelTitle;

    /// <summary>Of a bird still to come, and of one that is used, by type.</summary>
    public Sprite[] healthSprite = [], usedSprite = [];

    /// <summary>From left to right.</summary>
    public Image[] healthImg = [];
    public Button uiTipBtn;
    public Label dragTip, bombClickTip;

    /// <summary>0 to 1: from the slingshot to the far end.</summary>
    public Slider slider;
    public Action OnBegin;
    public Action<float> OnSliderValueChange;

    public Camera uiCam => GetComponentInParent<Canvas>().worldCamera;

    public bool isSingleScreen => MischievousDogBehaviour.Instance.isSingleScreen;

    public override void Awake()
    {
        _instance = this;
        slider.onValueChanged.AddListener(v => OnSliderValueChange?.Invoke(v));
    }

    public override void Start() => RefreshLevelTitleNum(MischievousDogEnter.Instance.currentLevelId);

    public void Init()
    {
        bombClickTip.gameObject.SetActive(false);
        slider.gameObject.SetActive(!isSingleScreen);
        dragTip.gameObject.SetActive(!isSingleScreen);
        slider.interactable = false;
    }

    /// <summary>Makes the row as long as the level has birds: one that never was must not look used.</summary>
    public void ShowBirds(int count)
    {
        var row = (Rectangle)healthImg[0].transform.parent;
        float place = healthImg[1].rectangle.anchoredPosition.x - healthImg[0].rectangle.anchoredPosition.x;
        row.sizeDelta += new Vector2(place * (count - healthImg.Count(image => image.gameObject.activeSelf)), 0);
        for (int i = 0; i < healthImg.Length; i++) healthImg[i].gameObject.SetActive(i >= healthImg.Length - count);
    }

    public void RefreshHealthImg(int health, int bulletId)
    {
        for (int i = 0; i < healthImg.Length; i++) healthImg[i].sprite = (i < healthImg.Length - health ? usedSprite : healthSprite)[bulletId];
    }

    public void SetSliderValue(float value) => slider.SetSilently(value);

    /// <summary>The level is decided. The card would lie on half of it.</summary>
    public void HideSlider()
    {
        slider.interactable = false;
        slider.gameObject.SetActive(false);
        dragTip.gameObject.SetActive(false);
    }

    public void SetCamStartLepEndUI() => slider.interactable = true;

    public void RefreshLevelTitle() => RefreshLevelTitleNum(LevelController.Instance.CurrentLevelNum);
    public void RefreshLevelTitleNum(int levelId) => levelTitle.text = levelId.ToString(CultureInfo.InvariantCulture);

    public Vector3 GetUICamScreenPos(GameObject obj) => uiCam.WorldToScreenPoint(obj.transform.position);
}
