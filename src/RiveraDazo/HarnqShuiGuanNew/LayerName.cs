namespace HarnqShuiGuanNew;

/// <summary>Layers by what is on them.</summary>
public static class LayerName
{
    public const string Enemy = "L12", EnemyHome = "L13", PlayerActor = "L14", MainPlayer = "L15";
}
