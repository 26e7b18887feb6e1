namespace CrazyEraser;

/// <summary>A picture of the riddle. What one stroke does not finish comes back.</summary>
public class Erase : Rubbing
{
    const float Recount = 0.2f;

    UITip uiTip;
    VirtoryFlag virtoryFlag;
    bool flag;

    public override void Awake()
    {
        base.Awake();
        uiTip = FindObject<UITip>();
        virtoryFlag = FindObject<VirtoryFlag>();
        Log.Info("CrazyEraser Awake" + mainCamera.name);
    }

    public override void Start()
    {
        Log.Info("CrazyEraser Start==");
        base.Start();
    }

    internal void Restore()
    {
        Init();
        tempPercent = 0;
    }

    public override void Update()
    {
        ErasePoint(Input.mousePosition);
        if (Input.GetMouseButtonDown(0))
        {
            flag = true;
            // It may still count what the last stroke took.
            RefreshErasePercent();
            eraserImg.SetActive(true);
            if (uiTip != null) uiTip.Guide(false);
        }
        if (Input.GetMouseButtonUp(0)) EndStroke();
    }

    /// <summary>This stroke takes nothing more of it.</summary>
    internal void Spare() => flag = false;

    internal void EndStroke()
    {
        flag = false;
        eraserImg.SetActive(false);
        if (tempPercent >= finishPercent)
        {
            isFinish = true;
            virtoryFlag.winFlag();
            return;
        }
        Init();
        // Until then the others see what this stroke took.
        CallLater(nameof(RefreshErasePercent), Recount);
    }

    public override void ErasePoint(Vector2 screenPos) { if (flag) base.ErasePoint(screenPos); }
}
