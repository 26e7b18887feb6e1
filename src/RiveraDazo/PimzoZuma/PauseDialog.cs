/*
 * Stops the clock while the level is paused and offers three ways out, each of which sets the
 * clock running before it calls the game entry. Menu and continue also store the two switches
 * through Keep; replay leaves the stored settings as they are.
 */
namespace vuskPimzoZadiEnter;

public class PauseDialog : Dialog
{
    public Toggle music, sound;

    public override void Start()
    {
        base.Start();
        music.isOn = Music.IsEnabled();
        sound.isOn = Sound.IsEnabled();
        // The client may have resumed already.
        if (isShowing) Clock.timeScale = 0;
    }

    void Keep()
    {
        Clock.timeScale = 1;
        Music.SetEnabled(music.isOn, true);
        Sound.SetEnabled(sound.isOn);
    }

    /// <summary>Gives the level up.</summary>
    public void OnMenuClick()
    {
        Keep();
        PimzoZadiEnter.Instance.Fail();
    }

    public void OnContinueClick()
    {
        Keep();
        PimzoZadiEnter.Instance.Resume();
    }

    public void OnReplayClick()
    {
        Clock.timeScale = 1;
        Sound.PlayButton(Sound.Button.Default, 0.5f);
        Close();
        if (PimzoZadiEnter.Instance.State() != vusk.GAME_STATE.FINISH) PimzoZadiEnter.Instance.Reset();
    }
}
