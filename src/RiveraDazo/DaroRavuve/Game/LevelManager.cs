using System.Globalization;
using vuskDaroRavuve.Scripts.UI;

namespace vuskDaroRavuve.Scripts;

/// <summary>Plays the fields of a level one after the other, and pays for each that is won.</summary>
public partial class LevelManager : Component
{
    public static LevelManager Instance;

    Transform stepsGo;

    /// <summary>Templates; what is played is a copy.</summary>
    readonly List<StepCtrl> steps = new();
    public int currentStepIndex = -1;
    public StepCtrl currentStep;

    /// <summary>What the last field brought, in crops.</summary>
    public int allGetCropCount;

    /// <summary>Which field of how many.</summary>
    public string progress => currentStepIndex + 1 + "/" + steps.Count;

    static PlayerData playerData => DataManager.Instance.playerData;

    public override void Awake()
    {
        Instance = this;
        Light light = (transform.parent == null ? transform : transform.parent).GetComponentInChildren<Light>(true);
        if (light == null) return;
        light.gameObject.SetActive(true);
        light.enabled = true;
        (light.shadows, light.intensity) = (ShadowKind.None, 0.5f);
    }

    public override void Start() => Init();

    public void Init()
    {
        stepsGo = transform.Find("Steps");
        steps.Clear();
        foreach (Transform child in stepsGo)
        {
            if (!child.TryGetComponent(out StepCtrl step)) throw new InvalidOperationException("step 必须挂载StepCtrl组件！");
            child.gameObject.SetActive(false);
            steps.Add(step);
        }
        if (steps.Count > 0) CoroutineHelper.Instance.Delay(0.01f, BeginFirst);
    }

    void BeginFirst()
    {
        SetUp(0);
        LevelCameraCtrl.Instance.SetTarget(currentStep.player.transform, currentStep.farPoint);
        LevelCameraCtrl.Instance.SmoothToTarget(currentStep.player.transform, null, false, 1);
        StartStep(currentStep);
    }

    void SetUp(int index)
    {
        currentStepIndex = index;
        currentStep = CopyStep(steps[index]);
        currentStep.gameObject.SetActive(true);
        currentStep.Init();
    }

    public void Reset()
    {
        if (currentStep != null)
        {
            currentStep.RolesDecouplingUI();
            // It would count as one more template.
            DestroyNow(currentStep.gameObject);
        }
        Init();
    }

    public StepCtrl CopyStep(StepCtrl step) => Copy(step.gameObject, step.transform.parent).GetComponent<StepCtrl>();

    public void StartStep(StepCtrl step) => step.StartGame();

    /// <summary>The running field has ended: pays for it and goes on, unless others cut at least as much.</summary>
    public void NextStartStep()
    {
        StepCtrl ended = currentStep;
        if (ended.enemyCropCount >= ended.playerCropCount)
        {
            OnLose();
            return;
        }
        ended.isWon = true;
        AnalyticsEventType.Send(AnalyticsEventType.event_finish_level, playerData.levelStep);
        string id = GetCurrentStepId();
        AchievementUpdate(ended);
        // From now on nothing can take the level away from a player who leaves.
        if (currentStepIndex + 1 == steps.Count) ZevaDevaraRizid.Instance.Celebrate();
        GameEndView.instance.ShowStepWin(id, () => GoOn(ended));
    }

    void GoOn(StepCtrl won)
    {
        if (currentStepIndex + 1 == steps.Count)
        {
            Reward(ZevaDevaraRizid.Instance.Success);
            return;
        }
        SetUp(currentStepIndex + 1);
        LookAt(currentStep, () =>
        {
            StartStep(currentStep);
            won.Dispose();
        }, true, 3);
    }

    void Reward(Action shown)
    {
        currentStepIndex++;
        GameEndView.instance.ShowLevelWin(allGetCropCount, shown);
    }

    /// <summary>The last field is won, and its reward is yet to be shown: who leaves now gets it all the same.</summary>
    public void Settle()
    {
        if (currentStep != null && currentStep.isWon && currentStepIndex + 1 == steps.Count) Reward(null);
    }

    /// <summary>A field that is won already stays won.</summary>
    public void OnLose()
    {
        if (currentStep.isWon) return;
        AnalyticsEventType.Send(AnalyticsEventType.event_failed_level, playerData.levelStep);
        currentStep.GameFail();
        // For the card at the end, in hundredths like the bar above the field.
        (ZevaDevaraRizid.Instance.reached, ZevaDevaraRizid.Instance.goal) = (100 * currentStep.allHarvestCount / Math.Max(1, currentStep.allCropCount), 100);
        ZevaDevaraRizid.Instance.Lose();
    }

    public string GetCurrentStepId() => playerData.levelStep.ToString(CultureInfo.InvariantCulture);
    public StepCtrl getCurrentStep() => currentStep;

    public void LookAt(StepCtrl step, Action action, bool isRaiseCamera, float duration) =>
        LevelCameraCtrl.Instance.SmoothToTarget(step.player.transform, action, isRaiseCamera, duration);
}
