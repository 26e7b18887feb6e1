namespace BrickRunnerEnter;

/// <summary>Switches for music, sounds and vibration.</summary>
public class SetDlg : HaltingDlg
{
    /// <summary>Of a knob, to the side where the setting is off.</summary>
    const float Off = 54;

    /// <summary>Three for each switch: seen while it is off, while it is on, and its knob.</summary>
    public List<GameObject> infos = new();
    public ClipPlayer anim;

    /// <summary>The switches' grounds, and their looks: off, on.</summary>
    public List<Image> img1 = new();
    public List<Sprite> img2 = new();

    static SoundManager sound => SoundManager.instance;

    public override void OnShow(object param)
    {
        base.OnShow(param);
        FreshInfo();
    }

    public void FreshInfo()
    {
        foreach ((int k, bool isOn) in new[] { sound.isMusicOn, sound.isEffectOn, sound.isVibrationOn }.Index())
        {
            Show(k, isOn);
            infos[3 * k + 2].transform.localPosition = new Vector3(isOn ? -Off : Off, 0, 0);
        }
    }

    void Show(int k, bool isOn)
    {
        infos[3 * k].SetActive(!isOn);
        infos[3 * k + 1].SetActive(isOn);
        img1[k].sprite = img2[isOn ? 1 : 0];
    }

    /// <param name="id">The knob's place in the list.</param>
    /// <param name="isToRight">The setting is off now.</param>
    public void ActMove(int id, bool isToRight)
    {
        Log.Info("ActMove" + id + isToRight);
        Show(id / 3, !isToRight);
        Transform knob = infos[id].transform;
        knob.TweenLocalPosition(new Vector3(isToRight ? Off : -Off, knob.localPosition.y, knob.localPosition.z), 0.2f);
    }

    public void BtnClickList(GameObject button)
    {
        sound.Play(SoundId.UIBtn);
        switch (button.name)
        {
            case "ClostBtn":
                Leave(anim, () => UIManager.instance.HideDlg<SetDlg>(false));
                break;
            case "BtnSound":
                sound.isMusicOn = !sound.isMusicOn;
                ActMove(2, !sound.isMusicOn);
                break;
            case "BtnEffect":
                sound.isEffectOn = !sound.isEffectOn;
                ActMove(5, !sound.isEffectOn);
                break;
            case "BtnShake":
                sound.isVibrationOn = !sound.isVibrationOn;
                ActMove(8, !sound.isVibrationOn);
                break;
            case "BtnQuit":
                Application.Quit();
                break;
        }
    }
}
