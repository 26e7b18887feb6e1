/*
 * Sends each touch on the main screen to its work by the name of the touched object, so renaming
 * an object cuts its button off. The upgrade buttons lead to Up or SkillAd, the three tabs share
 * ShowTab, and the switches for sound and vibration write to AppData and then redraw their signs
 * through SetType.
 */
namespace DovoriDozezoriEnter;

/// <summary>Its buttons, by the names of their objects.</summary>
public partial class MainLayer
{
    /// <summary>No row.</summary>
    const int None = 99;

    public void OnBtnListener(GameObject btn)
    {
        AppData data = ThisAppData;
        UIManager manager = UIManager.instance;
        SoundManager sounds = SoundManager.instance;
        sounds.Play(SoundId.UIBtn);
        switch (btn.name)
        {
            case "AddAtkBtn": Up(UpType.atk); break;
            case "AddHPBtn": Up(UpType.hp); break;
            case "AddOffLineBtn": Up(UpType.offLine); break;
            case "AtkNo": SkillAd(UpType.atk); break;
            case "HpNo": SkillAd(UpType.hp); break;
            case "OffLineNo": SkillAd(UpType.offLine); break;
            case "HeroBtn": ShowTab(0, () => HeroItemLockSelect(None)); break;
            case "WeaponBtn": ShowTab(1, () => WeaponItemLockSelect(None)); break;
            case "EffectBtn":
                ShowTab(2, () => EffectItemLockSelect(None));
                // Comes after ShowTab, which has by then turned the stage to the effects.
                RewardPlayer.instance.ShowTrialList(data.tailId);
                break;
            case "BuyBtn":
                // No purchase is set when nothing is chosen to buy, so this only leaves a note in
                // the log.
                if (buyAct is null) Log.Info("空...");
                else buyAct();
                break;
            case "SkinBtn": manager.ShowDlg<SkinDlg>(new Dictionary<string, object> { ["signIn"] = false }); break;
            case "SignInBtn": manager.ShowDlg<SignInDlg>(null); break;
            case "StarBtn":
                // The dialog is shown first because the next line reaches it through its static
                // instance.
                manager.ShowDlg<TopLevelsDlg>(null);
                TopLevelsDlg.instance.Init(false);
                manager.HideLayer<MainLayer>(false);
                manager.ShowDlg<RunDlg>(null);
                PlayerControl.instance.Recovery();
                manager.firstBool = false;
                break;
            case "SetBtn":
                // The signs are brought up to date before the panel moves, and the clip alternates
                // with each touch.
                SetType();
                setAnim.Play(setAnimName = setAnimName == Hidden ? Shown : Hidden);
                break;
            case "SoundBtn":
                // Asks for the state before the flip: if sound is on now, the music must stop.
                if (data.isEffectOn) sounds.PauseMusic();
                else sounds.UnPauseMusic();
                // Both follow the effects, so they can't drift apart: effects on and music off
                // become both off.
                data.isMusicOn = data.isEffectOn = !data.isEffectOn;
                SetType();
                break;
            case "VibrationBtn":
                data.isVibration = !data.isVibration;
                SetType();
                break;
            case "ExitGameBtn": App.instance.OnClose(); break;
        }
    }

    /// <summary>
    /// The numbers go back to the hero and weapon in use, and the look at another row is forgotten
    /// before the new list appears. Tab 2 alone uses stage 1.
    /// </summary>
    void ShowTab(int id, Action forgetLook)
    {
        RefreshAtkHp(ThisAppData.nowPlayerId, ThisAppData.weaponId);
        forgetLook();
        ShowStage(id == 2 ? 1 : 0);
        ShowHeroEffectList(id);
        ShowUpAndBuy(MainBtnType.up);
    }

    void SetType()
    {
        Switch(soundType, ThisAppData.isEffectOn);
        Switch(vibrationType, ThisAppData.isVibration);
    }

    /// <summary>
    /// Needs two signs, on first and off second; one of them shows at a time.
    /// </summary>
    static void Switch(List<GameObject> signs, bool on)
    {
        signs[0].SetActive(on);
        signs[1].SetActive(!on);
    }
}
