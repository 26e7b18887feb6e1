namespace ZoraVurEzororu;

/// <summary>A clock of the battle that strikes again and again.</summary>
public class YTriggerInterval
{
    /// <summary>In seconds of the battle's own time.</summary>
    public float TriggerInterval, CurrentTime;
    public float speed = 1;

    public void YUpdate() => CurrentTime += Clock.deltaTime * GameManager.Instance.YTimeScale * speed;
    public bool CanTrigger() => TriggerInterval <= CurrentTime;

    /// <summary>What was over is lost.</summary>
    public void Trigger() => CurrentTime = 0;
}
