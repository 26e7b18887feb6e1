namespace Bench.Map;

/// <summary>The same work without help: what reading the scripts' memory in place and checking every value costs.</summary>
sealed class MapJobsAlone : MapJobs
{
    public override string name => "the same jobs on one thread, against the same loop";
    public override double target => 1.4;

    protected override int workers => 0;
}
