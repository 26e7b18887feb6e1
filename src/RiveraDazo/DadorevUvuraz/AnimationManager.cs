/*
 * Switches sound and music on and off, and closes, pauses or restarts by way of the game's
 * singletons. Both settings live in Preferences: OnEnable reads them to set the "off" marks, and
 * the two switches write them back. CloseMenu goes by the name of its own object, so one class can
 * serve different menus.
 */
namespace DadorevUvurazEnter;

/// <summary>What the buttons of the menus do, and the calls in their clips.</summary>
public class AnimationManager : Component
{
    /// <summary>Shown while a sound is off.</summary>
    public GameObject soundOff, musicOff;

    static DadorevUvurazEnter entry => DadorevUvurazEnter.Instance;
    static SoundBase sounds => SoundBase.Instance;

    static SoundSource music => GameObject.Find("Music").Exists(out GameObject found) ? found.GetComponent<SoundSource>() : null;

    public override void OnEnable()
    {
        // With nothing stored, the default 1 counts as on and the mark stays hidden.
        if (soundOff != null) soundOff.SetActive(Preferences.GetInt("Sound", 1) == 0);
        if (musicOff != null) musicOff.SetActive(Preferences.GetFloat("Music", 1) == 0);
    }

    public void Pause() => entry.Pause();

    public void CloseMenu()
    {
        PlaySoundButton();
        // Renaming either object would leave the game state unchanged on closing.
        if (name == "PreFailedBanner") GameEvent.Instance.GameStatus = GameState.GameOver;
        if (name == "MenuPause") GameEvent.Instance.GameStatus = GameState.WaitAfterClose;
        sounds.PlaySound(sounds.swish[1]);
        gameObject.SetActive(false);
    }

    public void SoundOff()
    {
        // The new state, already inverted: if sound was heard, this is false, the mark appears and
        // 0 is stored.
        bool isHeard = !sounds.isHeard;
        sounds.Hear(isHeard);
        soundOff.SetActive(!isHeard);
        Preferences.SetInt("Sound", isHeard ? 1 : 0);
        Preferences.Save();
    }

    public void MusicOff()
    {
        if (music == null) return;
        // The former level is not kept: 0.4 goes to 0, then comes back as 1.
        music.volume = music.volume > 0 ? 0 : 1;
        musicOff.SetActive(music.volume == 0);
        Preferences.SetFloat("Music", music.volume);
        Preferences.Save();
    }

    public void PlaySoundButton() => sounds.PlaySound(sounds.click);

    /// <summary>The banner has said what the level asks for.</summary>
    public void OpenPreTutorial()
    {
        gameObject.SetActive(false);
        GameEvent.canvasRoot.transform.Find("PreTutorial").gameObject.SetActive(true);
    }

    public void Test_Pause() => Test(entry.Pause);
    public void Test_Open() => Test(entry.ReloadLevel);
    public void Test_Fail() => Test(() => entry.Finish(0, false));
    public void Test_Reset() => Test(entry.Reset);

    static void Test(Action action)
    {
        MenuManager.Instance.DebugPanel(false);
        action();
    }
}
