namespace Chores;

/// <summary>What has to be cleaned, step by step, and how much of it is.</summary>
public class Level : BaseEntity
{
    public GameObject cleanToolObject;

    /// <summary>In their order; only the present one is seen.</summary>
    public GameObject[] steps = [];
    public Camera levelCamera;

    /// <summary>Seconds in which the bar fills from nothing to its end.</summary>
    public float totalTime = 1;

    /// <summary>Seconds between two passes, and between two moves of the tool; 0 moves it in each frame.</summary>
    public float cleanInterval = 1, toolMoveInterval;

    /// <summary>The bar shows this much more than what is clean.</summary>
    public float realRatio = 1;

    CleanEffectComponent _cleanEffectComponent;
    int _curStepIndex;
    Step _curStep;
    float _totalMaxCleanCount, _totalCurCleanCount, _totalCompleteCount;
    CleanTool _cleanTool;
    bool _isWaitNextStep;
    float realProgress;

    public float RealProgress => realProgress;
    public int CurStepIndex => _curStepIndex;
    public int StepCount => steps.Length;
    public float ToolMoveInterval => toolMoveInterval;
    public float CleanInterval => cleanInterval;

    /// <summary>One step is done, and the next one has not begun.</summary>
    public bool IsWaiting => _isWaitNextStep;

    static bool isPlaying => GameManager.Instance.State == GameState.Playing;

    public override void Awake()
    {
        GameManager.Instance.gameCamera = levelCamera;
        _cleanEffectComponent = GameManager.Instance.CleanEffect;
        _isWaitNextStep = false;
    }

    public override void Start()
    {
        _totalMaxCleanCount = steps.Sum(s => s.GetComponent<Step>().MAXCleanCount);
        _totalCompleteCount = steps.Sum(s => s.GetComponent<Step>().completeProgress);
        _totalCurCleanCount = 0;
        _curStepIndex = 0;
        _cleanTool = cleanToolObject.GetComponent<CleanTool>();
        BeginStep();
    }

    public void BeginStep()
    {
        for (int i = 0; i < steps.Length; i++) steps[i].SetActive(i == _curStepIndex);
        _curStep = steps[_curStepIndex].GetComponent<Step>();
        GetComponent<ToolRack>().Prepare(_curStep.cleanTarget.GetComponent<DirtyRenderComponent>());
    }

    public override void LateUpdate()
    {
        if (!isPlaying) return;
        _totalCurCleanCount = 0;
        for (int i = 0; i <= _curStepIndex; i++)
        {
            Step step = steps[i].GetComponent<Step>();
            _totalCurCleanCount += step.IsComplete ? step.completeProgress / 100f * step.MAXCleanCount : step.CurCleanCount;
        }
        float percent = _totalCurCleanCount / _totalMaxCleanCount * 100;
        realProgress = realRatio * percent;
        GameManager.Instance.UpdateProgress(realProgress);
        if (MathF.Ceiling(realProgress) >= 100) Complete();
        else if (_curStep.IsComplete && !_isWaitNextStep) CompleteStep(percent);
    }

    void CompleteStep(float percent)
    {
        if (_curStepIndex < steps.Length - 1)
        {
            _isWaitNextStep = true;
            // What is left falls off by itself: nothing counts as clean that is not.
            _curStep.UpdateAllPixelAlpha(0);
            GameManager.Instance.OnStepComplete();
            return;
        }
        GameManager.Instance.PlayProgress(1, percent * totalTime / 100);
        Complete();
    }

    void Complete()
    {
        foreach (GameObject step in steps) step.GetComponent<Step>().UpdateAllPixelAlpha(0);
        _cleanTool.OnMouseUp();
        if (_cleanEffectComponent != null)
        {
            _cleanEffectComponent.StopEffect();
            _cleanEffectComponent.PlayEffect();
        }
        GameManager.Instance.State = GameState.End;
        GameManager.Instance.PlayWinEffect();
    }

    public void StartNextStep() => _curStep.OnPlayTween(() =>
    {
        _curStepIndex++;
        BeginStep();
        _curStep.OnPlayTween(null);
        _isWaitNextStep = false;
    });

    public void OnMouseMove(RayHit hit) { if (isPlaying) _cleanTool.OnMouseMove(hit); }

    public override void OnMouseUp() { if (isPlaying) _cleanTool.OnMouseUp(); }

    public void OnClean(RayHit hit)
    {
        if (hit.collider.GetComponent<DirtyRenderComponent>() == null) return;
        _curStep.OnClean(hit);
        if (_curStep.cleanTarget.GetComponent<DirtyRenderComponent>().Resists.Exists(out GameObject tool) || WantedTool().Exists(out tool)) GetComponent<ToolRack>().Offer(tool);
    }

    /// <returns>The tool that this step needs now; null while the one in hand will do.</returns>
    public GameObject WantedTool() => _curStep.IsComplete ? null : _curStep.cleanTarget.GetComponent<DirtyRenderComponent>().Wanted(cleanToolObject);

    /// <summary>Another tool does the work from now on.</summary>
    public void Take(GameObject tool)
    {
        if (tool == cleanToolObject) return;
        _cleanTool.OnMouseUp();
        cleanToolObject = tool;
        _cleanTool = tool.GetComponent<CleanTool>();
    }

    public void OnCleanToolRayCast(int mask) => _cleanTool.RayCast(mask, this);
    public void OnPlayDirty() => _cleanTool.OnCleanDirty();
    public void PlayCleanEffect() { if (_cleanEffectComponent != null) _cleanEffectComponent.PlayEffect(); }
    public Vector3 GetCleanToolPosition() => cleanToolObject.transform.position;

    public override void OnDestroy()
    {
        base.OnDestroy();
        Bundles.FreeUnused();
    }
}
