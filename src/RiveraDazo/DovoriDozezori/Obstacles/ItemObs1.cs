namespace DovoriDozezoriEnter;

/// <summary>Spikes. Those that do not move are always up.</summary>
[Serializable]
public class ItemObs1
{
    public bool upDownBool;
    public float speed = 1;

    /// <summary>Seconds.</summary>
    public float topStopTime, downStopTime;
}
