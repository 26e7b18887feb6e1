using System.Collections;

namespace BrickRunnerEnter;

/// <summary>Lets the camera tremble. Nothing in a run does so.</summary>
public class CameraMove : RiveraDazo.Kits.CameraTremble<CameraMove>
{
    public IEnumerator ActExit(Action fn) => After(1.8f, fn);
    public IEnumerator ActExit1(Action fn) => After(1.5f, fn);

    static IEnumerator After(float seconds, Action fn)
    {
        yield return Wait.Seconds(seconds);
        fn();
    }
}
