namespace DiceMan;

/// <summary>The board groans as it is pushed along.</summary>
public class Groan : Component
{
    /// <summary>Metres from one groan to the next.</summary>
    const float Far = 0.9f;

    public SoundSource voice;
    float last;

    public override void Start() => last = transform.position.z;

    public override void Update()
    {
        float z = transform.position.z;
        if (MathF.Abs(z - last) < Far || DiceManManager.Instance.diceManGameState != DiceManGameState.Playing) return;
        last = z;
        voice.Play();
    }
}
