namespace ruvezuzezir;

/// <summary>A job that runs beside the frame, and those who wait for its results.</summary>
public interface IJobProxy
{
    JobHandle CreateJobHandle();
    void OnJobCompleted();
}
