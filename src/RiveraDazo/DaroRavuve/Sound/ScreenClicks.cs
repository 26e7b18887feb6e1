namespace vuskDaroRavuve.Scripts;

/// <summary>Lets all buttons and switches below its object click.</summary>
public class ScreenClicks : Component
{
    public override void Awake()
    {
        foreach (Button button in GetComponentsInChildren<Button>(true)) button.onClick.AddListener(Click);
        foreach (Toggle toggle in GetComponentsInChildren<Toggle>(true))
            if (toggle.interactable) toggle.onValueChanged.AddListener(_ => Click());
    }

    /// <summary>The button itself may have ended the level.</summary>
    void Click()
    {
        if (this != null) GetComponent<BtnSoundCtrl>().OnPlaySound();
    }
}
