/*
 * Solves the level when pinching has brought both x and y of the scale to MaxScale.
 */
namespace vuskVuduzUzizo.Scripts.Level;

/// <summary>Something has to become as large as it can.</summary>
public class ScaleLevelBehavior1 : LevelBehavior
{
    public TouchToScale Target;

    public override void Start()
    {
        base.Start();
        Target.ScaleBack = Judge;
    }

    void Judge()
    {
        Vector3 size = Target.transform.localScale;
        // Exact comparison works because TouchToScale clamps to these same values.
        if (size.x != Target.MaxScale.x || size.y != Target.MaxScale.y) return;
        Target.ScaleBack = null;
        Target.enabled = false;
        Solve();
    }
}
