/*
 * Leads the hint button from CountDown through Readying to Ready, with seconds, presses and tries
 * kept per level in GameData. LevelEnter picks the start with UnlockAfterTries or
 * HintBtnEntercountdownBG, and its Update ends the countdown through HintBtnEnterReadying.
 * PressHint then counts presses until UnlockHintBtn opens the button, after which each press shows
 * the solution. UpgradeReadyingProgress restores this stage from stored presses.
 */
using vusk.MiniGameBase;

namespace DedoDaDazu;

/// <summary>The hint button: first it counts seconds, then presses, then it shows the solution.</summary>
public partial class UIManager
{
    static GameData data => GameManager.Instance.gameData;
    static GameConfigCSVType config => CSVManager.Instance.gameConfig;
    /// <summary>
    /// Levels count from 1, the arrays of GameData from 0.
    /// </summary>
    static int level => DedoDaDazuEnter.Instance.levelId - 1;

    /// <summary>What is left to press, from 1 to 0. Where none are asked for, the first press will do.</summary>
    public static float HintShare(long presses) => presses == 0 ? 1 : 1 - presses / (float)config.unlockHintMouseDownNumber;

    /// <summary>Whoever has tried often enough need not wait.</summary>
    public bool UnlockAfterTries()
    {
        if (data.failNumber[level] < config.failNumber) return false;
        // Marks the countdown as fully run, so LevelEnter has no seconds left to show.
        data.countdownTime[level] = config.unlockHintTime;
        UnlockHintBtn();
        return true;
    }

    /// <summary>(The name is fixed.)</summary>
    public void HintBtnEntercountdownBG()
    {
        hintBtnState = HintBtnState.CountDown;
        hintBtn.interactable = false;
    }

    public void HintBtnEnterReadying(bool isTween)
    {
        // LevelEnter calls this every frame; only the first call after the countdown stage gets
        // through.
        if (hintBtnState != HintBtnState.CountDown) return;
        hintBtnState = HintBtnState.Readying;
        if (!countdownBG.gameObject.activeSelf) return;
        if (!isTween)
        {
            EndCountdown();
            return;
        }
        foreach ((int i, Image part) in countdownBG.GetComponentsInChildren<Image>().Index())
        {
            ValueTween<float> fade = part.TweenAlpha(0, 0.2f);
            // Only one of the fades carries the ending, so it runs once however many images there
            // are.
            if (i == 0) fade.OnEnd(EndCountdown);
        }
    }

    void EndCountdown()
    {
        // Freed while it faded, the bulb stays full.
        if (hintBtnState == HintBtnState.Ready) return;
        countdownBG.gameObject.SetActive(false);
        hintBtn.interactable = true;
        readyBG.fillAmount = 0;
    }

    public void HintBtnEnterReady()
    {
        countdownBG.gameObject.SetActive(false);
        readyingBG.gameObject.SetActive(false);
    }

    public void UnlockHintBtn()
    {
        Transform button = hintBtn.transform;
        // Running movements end and the pose is reset first, or the punches below would start from
        // a tilted or swollen button.
        Tweens.Stop(button, true);
        (button.localRotation, button.localScale) = (Rotation.identity, Vector3.one);
        hintBtnState = HintBtnState.Ready;
        HintBtnEnterReady();
        readyBG.gameObject.SetActive(true);
        readyBG.fillAmount = 1;
        button.PunchScale(Vector3.one * 0.2f, 0.05f);
        hintBtn.interactable = true;
        // One more than asked for, so the level stays open. With 10 asked for, 11 are stored: the
        // share is -0.1, which unlocks again on loading, and the next press is already above 10.
        data.downBtnTime[level] = config.unlockHintMouseDownNumber + 1;
        button.PunchRotation(new Vector3(0, 0, 100), 0.2f, 1000);
    }

    public void UpgradeReadyingProgress(float rate)
    {
        readyingBG.fillAmount = rate;
        // Stored presses that reach the number open the button: 10 of 10 leave a share of 0.
        if (rate <= 0) UnlockHintBtn();
    }

    void PressHint()
    {
        MiniVibration.PlayPreset(MiniVibration.PresetType.Selection);
        long presses = ++data.downBtnTime[level];
        Tweens.Stop(readyBG, true);
        Tweens.Stop(hintBtn.transform, true);
        hintBtn.transform.localScale = Vector3.one;
        hintBtn.transform.PunchScale(Vector3.one * 0.2f, 0.05f);
        // With 3 asked for, the first two presses leave 2/3 and 1/3, the third empties the fill
        // and unlocks, and the next one shows the solution.
        if (presses > config.unlockHintMouseDownNumber)
        {
            hintPanel.Show();
            return;
        }
        readyingBG.TweenFill(HintShare(presses), 0.05f).OnEnd(() =>
        {
            // Each press has its own count here, so only the one that reached the number unlocks.
            if (presses != config.unlockHintMouseDownNumber) return;
            HintBtnEnterReady();
            UnlockHintBtn();
        });
    }
}
