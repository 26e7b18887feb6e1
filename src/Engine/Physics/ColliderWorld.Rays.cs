namespace Engine;

partial class ColliderWorld
{
    /// <summary>The last rays that workers cast, and with them all before. Whoever changes a tree or a shape waits for them.</summary>
    JobHandle rays;

    struct RayJob : IParallelJob
    {
        public ColliderWorld world;
        public RayQuery[] rays;
        public RayHit[] hits;

        public void Run(int index)
        {
            RayQuery ray = rays[index];
            var caster = new Caster { origin = ray.origin, direction = ray.direction.normalized, layers = ray.layers, triggers = ray.triggers };
            world.Cast(ref caster, ray.length);
            hits[index] = caster.best.entry is null ? default : new RayHit(caster.best);
        }
    }

    public JobHandle RaycastLater(RayQuery[] queries, RayHit[] hits, int count, int batchSize)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThan(count, Math.Min(queries.Length, hits.Length));
        Refresh();
        return rays = Jobs.Schedule(new RayJob { world = this, rays = queries, hits = hits }, count, batchSize, rays);
    }
}
