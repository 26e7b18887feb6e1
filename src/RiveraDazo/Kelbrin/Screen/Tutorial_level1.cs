using RiveraDazo.Kelbrin.Tutorial;
using RiveraDazo.Kelbrin.Vorrik;

namespace RiveraDazo.Kelbrin;

/// <summary>Its one step pulls the first pin.</summary>
public class Tutorial_level1 : Tutorial.Tutorial
{
    public override void Init()
    {
        base.Init();
        KelbrinVorqLevel level = Managers.level;
        this[0].onActionDone = () =>
        {
            ProgressMgr flow = Managers.progress;
            if (flow.state == ProgressMgr.GamePre)
            {
                flow.FireBeginRun();
                flow.qWhenRunning.Enqueue(level.singlePins[0].OnFunc);
            }
            else if (VorqGame.Running) level.singlePins[0].OnFunc();
        };
    }

    // The tutorial judges gestures only while the game runs. The press that begins the run must do, too.
    public override void OnPointerDown(PointerEvent e)
    {
        TutorialMgr runner = VorqGame.GetMgr<TutorialMgr>();
        if (Managers.progress.state == ProgressMgr.GamePre && Managers.progress.isGamePreDone && runner.CampareWucha(e.position, runner.targetUvPos, runner.size)) curStep?.Complete();
    }
}
