using System.Collections;
using vusk.DozevuZer;

namespace vuskDaroRavuve.Scripts.UI;

/// <summary>Arrows at the edge of the screen that point to the last stalks, where they are out of sight.</summary>
public class RemainCropsArrowView : MsgBehaviour
{
    /// <summary>The area for the arrows.</summary>
    public Rectangle tipContent;
    public Transform arrowTmp, arrowParent;

    /// <summary>Seconds.</summary>
    public float updateDuration = 0.025f;

    /// <summary>While more stalks stand, the arrows stay as they are.</summary>
    public int maxArrowCount = 100;

    /// <summary>Directions within so many degrees share an arrow.</summary>
    public int angleStep = 20;

    /// <summary>Added to the turn of each arrow, whose picture points up.</summary>
    public float angleOffset = 180;

    StepCtrl currentStep;
    EdgeArrows arrows;
    RunningTask refresh;
    object waitForSeconds;

    public override void Awake()
    {
        waitForSeconds = Wait.Seconds(updateDuration);
        tipContent.gameObject.SetActive(false);
        AddMsg(GameEvent.STEP_GAME_INIT, onStepGameStart);
    }

    public void onStepGameStart(object[] senders)
    {
        currentStep = (StepCtrl)senders[0];
        InitUI();
    }

    public void InitUI()
    {
        arrows = new EdgeArrows(tipContent, LevelCameraCtrl.Instance.wCamera);
        // Those of the last field would point at nothing.
        tipContent.gameObject.SetActive(false);
        StopTask(refresh);
        refresh = StartTask(KeepPointing());
    }

    IEnumerator KeepPointing()
    {
        while (true)
        {
            yield return waitForSeconds;
            if (currentStep != null) UpdateStatus();
        }
    }

    public void UpdateStatus()
    {
        if (currentStep.allCropCount - currentStep.allHarvestCount > maxArrowCount) return;
        tipContent.gameObject.SetActive(true);
        IEnumerable<Transform> hidden = currentStep.crops.Where(child => child.TryGetComponent(out Crop crop) && !crop.isVisible);
        arrows.Point(currentStep.player.transform.position, hidden.Select(crop => crop.position), arrowParent, arrowTmp, angleStep, angleOffset);
    }
}
