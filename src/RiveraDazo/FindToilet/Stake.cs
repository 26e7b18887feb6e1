namespace FindToilet;

/// <summary>Always sharp: also for someone who is put onto it.</summary>
public class Stake : ObjectBase
{
    public override void OnTriggerEnter2D(Collider2D other)
    {
        if (Meeting.With(other, Meeting.TaughtOrOver)) Catch();
    }

    public override void OnTriggerStay2D(Collider2D other) => OnTriggerEnter2D(other);
}
