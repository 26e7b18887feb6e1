using TinyStaticData;

namespace DazidAzu;

/// <summary>The slider that sizes the runner, and the guides around it.</summary>
public class Joystick : Component
{
    public Slider JoystickSlider;
    public Held held;
    public Image ImgFinger;
    public Canvas Tips, Tips1;
    public Label TxtTip1, TxtTip2, TxtTip11;

    float _sliderValue;

    /// <summary>Seconds until its sound falls silent.</summary>
    float _leftAudioSlider;

    /// <summary>The next move goes on after a guide.</summary>
    bool _isPause;

    public override void Awake()
    {
        EventMgr.Instance.EvtFinger += UpdateFinger;
        EventMgr.Instance.EvtScaleTips += UpdateTips;
        HideGuides();
        JoystickSlider.transform.localScale = Vector3.one * (4 * Screen.width / 750f);
        ((Rectangle)JoystickSlider.transform).anchoredPosition = new Vector2(0, -500 * Screen.height / 1334f);
    }

    public override void Start() => PassValue();

    public override void OnDestroy()
    {
        EventMgr.Instance.EvtFinger -= UpdateFinger;
        EventMgr.Instance.EvtScaleTips -= UpdateTips;
    }

    /// <summary>For a race that begins anew, also in the middle of a guide.</summary>
    public void Begin()
    {
        HideGuides();
        JoystickSlider.interactable = true;
        _isPause = false;
        PassValue();
    }

    void PassValue()
    {
        _sliderValue = JoystickSlider.value;
        if (LevelMgr.Instance != null) LevelMgr.Instance.JoystickValueChange(_sliderValue);
    }

    void HideGuides()
    {
        UpdateFinger(false);
        UpdateTips(false);
        Tips1.gameObject.SetActive(false);
    }

    public void SetGuide1()
    {
        UpdateFinger(true);
        SetAiTip();
    }

    public void SetAiTip()
    {
        UpdateTips(true);
        TxtTip1.text = TinyLang.Get(24710001);
        TxtTip2.text = TinyLang.Get(24710002);
    }

    public void SetAiGuide()
    {
        Tips1.gameObject.SetActive(true);
        TxtTip11.text = TinyLang.Get(24710003);
    }

    public void SetFengSanGuide(bool show) => SetForkGuide(show, 24710004);
    public void SetShuiGuide(bool show) => SetForkGuide(show, 24710005);

    public void SetForkGuide(bool show, int textId)
    {
        Tips1.gameObject.SetActive(show);
        TxtTip11.text = TinyLang.Get(textId);
        JoystickSlider.interactable = !show;
        _isPause = true;
        // He waits for a touch now.
        UpdateFinger(!show && !held.isHeld);
    }

    public void UpdateFinger(bool show)
    {
        if (show == ImgFinger.gameObject.activeSelf) return;
        ImgFinger.gameObject.SetActive(show);
        // It pulls towards the end where the knob isn't.
        if (show) ImgFinger.GetComponent<SlideHint>().Show(JoystickSlider);
    }

    public void UpdateTips(bool show) => Tips.gameObject.SetActive(show);

    public void OnValueChanged(float value)
    {
        LevelMgr level = LevelMgr.Instance;
        if (level == null) return;
        if (level.GetGameState() == GameState.Default)
        {
            HideGuides();
            if (_isPause)
            {
                _isPause = false;
                level.SetGameState(GameState.Running);
            }
            else level.StartGame();
        }
        if (level.GetGameState() == GameState.Complete) return;
        _sliderValue = value;
        level.JoystickValueChange(value);
        AudiosMgr.Instance.PlayAudio(AudioType.Slider, 0.2f + 0.3f * value);
        _leftAudioSlider = 0.2f;
    }

    public override void Update()
    {
        if (LevelMgr.Instance == null) return;
        GameState state = LevelMgr.Instance.GetGameState();
        // After a guide any touch goes on, also that of a finger which never left, or lies where the knob already is.
        if (_isPause && state == GameState.Default && held.isHeld) OnValueChanged(JoystickSlider.value);
        // Once the race is decided nobody slides, and the card at the end needs the room.
        JoystickSlider.gameObject.SetActive(state != GameState.Complete);
        if (state == GameState.Complete) HideGuides();
    }

    public override void FixedUpdate()
    {
        if (_leftAudioSlider <= 0) return;
        _leftAudioSlider -= Clock.deltaTime;
        if (_leftAudioSlider <= 0) AudiosMgr.Instance.PlayAudio(AudioType.Slider, 0);
    }
}
