namespace DadorevUvurazEnter;

public class Target
{
    /// <summary>Rescued so far, and to rescue.</summary>
    public int target_count, total_target_count;

    public virtual void AddTargetCount(int inc) => target_count += inc;
    public virtual bool CheckTargetComplete() => target_count >= total_target_count;
}
