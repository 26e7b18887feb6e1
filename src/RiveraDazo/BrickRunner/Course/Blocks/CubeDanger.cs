/// <summary>Who comes to rest before it has lost.</summary>
public class CubeDanger : Component
{
    /// <summary>Where the runner was when he set off towards it.</summary>
    public Vector3 revivePos;

    public Vector3 GetRevivePos() => revivePos;
    public void Play() { }
}
