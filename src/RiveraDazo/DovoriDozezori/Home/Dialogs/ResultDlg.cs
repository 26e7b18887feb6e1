/*
 * Closes a level: it shows win or loss, moves the share towards the next present and leads on to
 * the next level or back to the main screen. OnShow first lets ShowType find the present and put
 * it on the stage of RewardPlayer, then settles the result and adds to the share, and last has
 * ShowReward draw it. At 100 the get button replaces the one that fills the share, and after a
 * film Grant hands the present over and empties the share. What is owned, the share and the level
 * are kept in AppData, so they outlast the dialog.
 */
using System.Collections;

namespace DovoriDozezoriEnter;

/// <summary>How a level ended, and how near the next present is.</summary>
public class ResultDlg : BaseDlg
{
    const int Hero = 1, Weapon = 2, Trail = 3;

    public AppData ThisAppData => AppData.instance;
    public ClipPlayer anim;

    /// <summary>What is on offer: a hero, a weapon, a trail or nothing; and which.</summary>
    public int rewardType, rewardId = 1;
    public string titleStr = "";
    public Label title;

    /// <summary>Of a win, and of a loss.</summary>
    public List<Color> titleColor = new();
    public int showId;
    public GameObject reward, noReward, clostBtn, now100Btn, nextBtn, getBtn, againBtn;
    public Image rawImage;
    public Label rawFilledNum, lv, rewardName;
    public string rewardNameStr = "";

    /// <summary>Under a hero on offer.</summary>
    public GameObject di;

    static PlayerControl player => PlayerControl.instance;
    static RewardPlayer stage => RewardPlayer.instance;

    public override void OnShow(object obj)
    {
        (AppData data, RunDlg run, ScenesInfo scenes, SDKControl sdk) = (ThisAppData, RunDlg.instance, ScenesInfo.instance, SDKControl.Instance);
        bool isEnglish = data.languageType == LanguageType.English;
        if (data.haveInterBool) sdk.ShowAd(AdType.INTERSTITIAL, null);
        di.SetActive(false);
        // Comes before the name is chosen, since it sets rewardType and rewardId.
        rewardType = ShowType();
        // Counts the results shown. Starting from 0, the first three add no share and show no
        // present; the fourth is the first that can.
        data.teaching++;
        lv.text = (isEnglish ? "Level:" : "关卡:") + data.lv_Id;
        rewardNameStr = rewardType switch
        {
            Hero => isEnglish ? "New Hero" : "新角色",
            Weapon => isEnglish ? "New Weapon" : "新武器",
            Trail => isEnglish ? "New Effect" : "新特效",
            _ => rewardNameStr,
        };
        rewardName.text = rewardNameStr;
        data.tryType = TryType.No;
        run.runCountDown.PlayAnim("Idle");
        UIManager.instance.HideDlg<TopLevelsDlg>(false);
        run.comboObj.SetActive(false);
        // A dead hero has lost, whatever gameResult said before.
        if (player.dieBool) player.gameResult = false;
        bool isWon = player.gameResult;
        // The place in titleColor: 0 for a win, 1 for a loss.
        showId = isWon ? 0 : 1;
        title.text = titleStr = isWon ? isEnglish ? "Complete" : "成功" : isEnglish ? "Failure" : "失败";
        title.color = titleColor[showId];
        SoundManager.instance.Play(isWon ? SoundId.win : SoundId.lose);
        // Must precede ShowReward, which draws this number. It may pass 100: 80 and 30 make 110,
        // which counts as full.
        if (isWon && data.teaching > 3) data.rewardNum += DatasInfo.instance.rewardNum;
        if (!isWon)
        {
            sdk.DoStatisticsLevel(1, LevelStatus.Fail);
            if (data.haveInterBool && sdk.showInieBool)
            {
                sdk.ShowAd(AdType.INTERSTITIAL, null);
                sdk.showInieBool = false;
            }
        }
        ShowReward();
        bool isOffered = data.teaching > 3 && rewardType != 0;
        reward.SetActive(isOffered);
        noReward.SetActive(!isOffered);
        // After a scene's last level there is no next one.
        bool again = !isWon || data.scenesLevelOK[scenes.themeIndex] >= data.scenesLevelAll[scenes.themeIndex];
        // Exactly one of the two buttons shows.
        againBtn.SetActive(again);
        nextBtn.SetActive(!again);
        base.OnShow(obj);
    }

    /// <summary>The next thing that is still locked, on the stage: a hero before a weapon, a weapon before a trail.</summary>
    public int ShowType()
    {
        (List<bool> owned, int kind)[] lists = [(ThisAppData.lockPlayerBool, Hero), (ThisAppData.unLockWeaponBool, Weapon), (ThisAppData.unLockTailBool, Trail)];
        (List<bool> list, int found) = lists.FirstOrDefault(l => l.owned.Contains(false));
        // With nothing locked the search yields an empty pair, whose list is null, so this return
        // has to stand before the list is used.
        if (found == 0) return 0;
        // In all three lists true means owned, also in lockPlayerBool. The first false is the
        // present: true, true, false gives 2.
        rewardId = list.IndexOf(false);
        if (found == Weapon)
        {
            stage.ShowType(2);
            stage.ShowWeapon(rewardId);
            return found;
        }
        // A trail needs somebody to wear it, so the present hero goes on the stage for it.
        stage.Init(found == Hero ? rewardId : ThisAppData.nowPlayerId, true);
        stage.ShowType(found == Hero ? 0 : 1);
        if (found == Hero) di.SetActive(true);
        else stage.ShowTrialList(rewardId);
        return found;
    }

    /// <summary>
    /// Also called again after a film has filled the share, to swap the buttons without opening the
    /// dialog anew.
    /// </summary>
    public void ShowReward()
    {
        float share = ThisAppData.rewardNum;
        bool isFull = share >= 100;
        if (!isFull)
        {
            rawFilledNum.text = (int)share + "%";
            // The image covers what is still missing: a share of 30 leaves 0.7 of it and reads
            // "30%".
            rawImage.fillAmount = 1 - share / 100;
        }
        foreach (GameObject part in new[] { rawImage.gameObject, rawFilledNum.gameObject, now100Btn }) part.SetActive(!isFull);
        getBtn.SetActive(isFull);
    }

    public void OnClickList(GameObject button)
    {
        SoundManager.instance.Play(SoundId.UIBtn);
        switch (button.name)
        {
            case "ClostBtn":
                // Bullets still in flight go back to their pool before the board is left.
                AiBulletPool.instance.RestoreAll();
                LoadIngAnimBack2();
                break;
            case "NextBtn" or "AgainBtn": StartTask(StartGame(0)); break;
            case "Now100Btn":
                SDKControl.Instance.ShowAd(AdType.VIDEO, seen =>
                {
                    if (!seen) return;
                    // Only fills the share. The present itself still has to be fetched with
                    // GetBtn.
                    ThisAppData.rewardNum = 100;
                    ShowReward();
                });
                break;
            case "GetBtn":
                SDKControl.Instance.ShowAd(AdType.VIDEO, seen =>
                {
                    if (seen) Grant();
                });
                break;
        }
    }

    /// <summary>
    /// Marks the present as owned and puts it to use in one go: the id becomes the current hero,
    /// weapon or trail. It relies on the rewardType and rewardId that ShowType left.
    /// </summary>
    void Grant()
    {
        AppData data = ThisAppData;
        if (rewardType == Hero)
        {
            stage.PlayAnim();
            stage.Init(rewardId, true);
            data.nowPlayerId = rewardId;
            data.lockPlayerBool[rewardId] = true;
            // The main screen may not exist yet; if it does, its list of heroes is set up again to
            // match.
            if (MainLayer.instance != null) MainLayer.instance.HeroItemInit();
        }
        else if (rewardType == Weapon) data.unLockWeaponBool[data.weaponId = rewardId] = true;
        else if (rewardType == Trail) data.unLockTailBool[data.tailId = rewardId] = true;
        // Follows the new ids, so that the hero is shown with them.
        player.ShowPlayerObj();
        getBtn.SetActive(false);
        now100Btn.SetActive(false);
        // The next present starts from nothing.
        data.rewardNum = 0;
    }

    /// <summary>To the screen before the levels.</summary>
    public void LoadIngAnimBack2()
    {
        ThisAppData.firstMain = false;
        TopLevelsDlg.instance.PlaceInfo();
        Leave(anim, () =>
        {
            // All of this waits for the callback of Leave. The hero is set back before RunDlg is
            // hidden and the main screen comes up.
            UIManager manager = UIManager.instance;
            manager.HideDlg<ResultDlg>(false);
            player.Init(0);
            player.Recovery();
            manager.HideDlg<RunDlg>(false);
            manager.ShowLayer<MainNewLayer>(null);
        });
    }

    /// <summary>The level that the record has now.</summary>
    public IEnumerator StartGame(float delay)
    {
        yield return Wait.Seconds(delay);
        Leave(anim, () =>
        {
            // Main screen and result are both put away before the level starts.
            UIManager.instance.HideLayer<MainLayer>(false);
            UIManager.instance.HideDlg<ResultDlg>(false);
            ScenesInfo.instance.StartGame();
            if (ThisAppData.teachingBool) RunDlg.instance.runCountDown.goTimeBool = true;
        });
    }
}
