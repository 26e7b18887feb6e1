/// <summary>One of the world's systems. Each frame it may hand work on the scripts' tables to other processors.</summary>
public class SystemBase
{
    public virtual void Dispose() { }
    public virtual void Start() { }
    public virtual void OnEnable() { }
    public virtual void OnDisable() { }

    /// <param name="dependOn">What the systems before it have under way.</param>
    /// <returns>What the systems after it must wait for.</returns>
    public virtual JobHandle ScheduleUpdate(JobHandle dependOn) => default;

    public virtual void OnDestroy() { }

    public EntityManager GetEntityManager() => World.Instance.entityManager;
}
