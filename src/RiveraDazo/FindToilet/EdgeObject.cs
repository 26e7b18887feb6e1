namespace FindToilet;

/// <summary>Here he climbs down, with his hands on whatever there is.</summary>
public class EdgeObject : ObjectBase
{
    public override void OnTriggerEnter2D(Collider2D other)
    {
        if (Meeting.With(other, Meeting.Held)) walker.SetPlayerDown();
    }
}
