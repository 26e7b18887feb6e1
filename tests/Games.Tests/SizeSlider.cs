using DazidAzu;

namespace Games.Tests;

/// <summary>Plays the size-switch runner as a person does: sees what comes next, and a moment later pulls the slider about to where it should be.</summary>
/// <param name="late">Frames between seeing and moving.</param>
/// <param name="free">His size on free road: the larger, the slower.</param>
/// <param name="giant">So many frames he shows off as a giant before he runs.</param>
sealed class SizeSlider(int late = 12, float free = 0.02f, int giant = 0)
{
    /// <summary>What needs which size, how many metres ahead one begins, and whether the size is kept until it lies behind.</summary>
    static readonly (string what, float size, float ahead)[] needs =
    [
        (ConfigMgr.Tag6, 0.78f, 5), ("bars", 0.03f, 5), (ConfigMgr.Tag3, 0.02f, 4), (ConfigMgr.Tag4, 0.08f, 4), (ConfigMgr.Tag11, 0.1f, 6), (ConfigMgr.Tag8, 0.06f, 4),
        (ConfigMgr.Tag15, 0.86f, 5), (ConfigMgr.Tag9, 0.35f, 4), (ConfigMgr.Tag12, 0.78f, 13), (ConfigMgr.Tag1, 0.9f, 9), (ConfigMgr.Tag13, 0.12f, 4),
    ];

    readonly Queue<float> thoughts = new();
    readonly Random random = new(3);
    PlayerController runner;
    List<(float from, float to, float size)> course = new();
    float shown, error;

    public Fingers Touch(int frame)
    {
        if (runner == null) Look();
        if (frame < 20 || LevelMgr.Instance.GetGameState() is GameState.Pause or GameState.Complete) return null;
        if (frame < 20 + giant) return At(shown = 1);
        float here = -runner.transform.position.z, size = free;
        foreach ((float from, float to, float best) in course)
        {
            if (here > to) continue;
            if (here > from) size = best;
            break;
        }
        thoughts.Enqueue(size);
        if (thoughts.Count <= late) return At(shown);
        float wanted = thoughts.Dequeue();
        if (frame % 40 == 0) error = (random.NextSingle() - 0.5f) * 0.05f;
        shown += Math.Clamp(Math.Clamp(wanted + error, 0, 1) - shown, -0.12f, 0.12f);
        return At(shown);
    }

    void Look()
    {
        runner = Array.Find(FindObjects<DazidAzuMgr>(), lane => !lane.IsAi).Player;
        shown = FindObject<Joystick>().JoystickSlider.value;
        course.Clear();
        foreach (Collider one in runner.transform.parent.GetComponentsInChildren<Collider>())
        {
            int need = Array.FindIndex(needs, n => n.what == one.tag || n.what == one.name);
            if (need >= 0) course.Add((-one.bounds.max.z - needs[need].ahead, -one.bounds.min.z + 0.5f, needs[need].size));
        }
        course.Sort();
    }

    internal static Vector2 At(float value)
    {
        var line = (Rectangle)FindObject<Joystick>().JoystickSlider.handle.parent;
        Vector3 place = line.TransformPoint(new Vector3(line.rect.center.x, Maths.Lerp(line.rect.yMin, line.rect.yMax, value), 0));
        return new Vector2(place.x, place.y);
    }
}
