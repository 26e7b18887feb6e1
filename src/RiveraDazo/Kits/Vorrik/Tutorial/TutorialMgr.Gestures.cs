using RiveraDazo.Kits.Vorrik.Fsm;

namespace RiveraDazo.Kits.Vorrik.Tutorial;

public partial class TutorialMgr<C>
{
    /// <summary>Seconds: to a drag, then on the target to a long press, and between the taps of a double one.</summary>
    const float ToDrag = 0.3f, ToPress = 1.1f, BetweenTaps = 0.35f;

    const string Default = "default", Down = "down", DoubleDown = "doubleDown", Holding = "holding1", DragEnd = "dragEnd", Move = "move", MoveEnd = "moveEnd";
    const string ClickDown = "tClickDown", ClickUp = "tClickUp", ClickDouble = "tClickDouble", Hold1 = "tHold1", Hold2 = "tHold2", Done = "tNext";

    NFsm<string, string> fsm;

    /// <summary>Of the last press; all gestures are judged by its position.</summary>
    [NotStored] public PointerEvent eventData;

    /// <summary>1 while a second tap would make a double one.</summary>
    int clickCount;
    float clickTimer, timer, totalTimer, moveFromStartTimer;

    public override void Start() => Restart();

    void Restart()
    {
        (timer, totalTimer, clickTimer, moveFromStartTimer, clickCount) = (0, 0, 0, 0, 0);
        fsm = new NFsm<string, string>(Default);
        fsm.Configure(Default).Permit(ClickDown, Down);
        fsm.Configure(Down).Permit(ClickUp, Default).Permit(Hold1, Holding).Permit(ClickDouble, DoubleDown);
        fsm.Configure(DoubleDown).Permit(Done, Default);
        fsm.Configure(Holding).Permit(ClickUp, DragEnd).Permit(Hold2, Move);
        fsm.Configure(DragEnd).Permit(Done, Default);
        fsm.Configure(Move).Permit(ClickUp, MoveEnd);
        fsm.Configure(MoveEnd).Permit(Done, Default);
        fsm.OnTransitioned(OnTran);
        fsm.Activate();
    }

    public override void OnPointerDown(PointerEvent e)
    {
        eventData = e;
        fsm?.TryFire(ClickDown);
        totalTimer = 0;
    }

    public override void OnPointerUp(PointerEvent e)
    {
        fsm?.TryFire(ClickUp);
        totalTimer = 0;
    }

    // Taken, or whatever lies above in the scene would get them, and a drag there ends the press here.
    public override void OnPointerClick(PointerEvent e) { }
    public override void OnBeginDrag(PointerEvent e) { }
    public override void OnDrag(PointerEvent e) { }
    public override void OnEndDrag(PointerEvent e) { }

    public override void Update()
    {
        if (curState == Down && (timer += Clock.deltaTime) > ToDrag)
        {
            fsm.TryFire(Hold1);
            timer = clickCount = 0;
        }
        if (clickCount == 1)
        {
            if (clickTimer > 0) clickTimer -= Clock.deltaTime;
            else clickTimer = clickCount = 0;
        }
        if (curState == Holding && CampareWucha(eventData.position, targetUvPos, size) && (moveFromStartTimer += Clock.deltaTime) > ToPress)
        {
            moveFromStartTimer = 0;
            fsm.TryFire(Hold2);
        }
        if (curState is Down or Holding or DoubleDown) totalTimer += Clock.deltaTime;
        curStep?.onActionIng?.Invoke(totalTimer);
    }

    public void OnTran(Stateless.StateMachine<string, string>.Transition obj)
    {
        switch (obj.Destination)
        {
            case Down: Pressed(); break;
            case Holding:
                moveFromStartTimer = 0;
                CompareCore(TutorialActonTpe.DragBegin);
                break;
            case Move: CompareCore(TutorialActonTpe.PressBegin); break;
            case DragEnd: Ended(TutorialActonTpe.DragEnd); break;
            case MoveEnd: Ended(TutorialActonTpe.PressEnd); break;
            case DoubleDown: fsm.TryFire(Done); break;
            case Default:
                timer = 0;
                // Kept: also after a success. But a finished tutorial, which is switched off, must not come back.
                if (isActiveAndEnabled) curStep?.Fail();
                break;
        }
        Log.Info(obj.Source + " -> " + obj.Destination + "  t:" + obj.Trigger + string.Format(" {0}", eventData?.position));
    }

    void Pressed()
    {
        timer = 0;
        clickTimer = BetweenTaps;
        if (clickCount == 1)
        {
            clickCount = 0;
            CompareCore(TutorialActonTpe.DoubleClick);
            fsm.TryFire(ClickDouble);
            return;
        }
        clickCount = 1;
        CompareCore(TutorialActonTpe.Click);
        CompareCore(TutorialActonTpe.Next);
    }

    void Ended(TutorialActonTpe gesture)
    {
        CompareCore(gesture);
        fsm.TryFire(Done);
    }

    /// <summary>Judges a gesture by what the present step waits for.</summary>
    public void CompareCore(TutorialActonTpe t)
    {
        if (!VorqGame<C>.Running || curStep is not { } step || t != step.actionType) return;
        if (t == TutorialActonTpe.Next || CampareWucha(eventData.position, targetUvPos, step.size)) step.Complete();
        else step.Fail();
    }

    /// <summary>Whether a point in pixels is so near to one in shares of the screen.</summary>
    public bool CampareWucha(Vector2 screenPos, Vector2 targetUvPos, float wucha) =>
        Vector2.Distance(new Vector2(screenPos.x / Screen.width, screenPos.y / Screen.height), targetUvPos) <= wucha;
}
