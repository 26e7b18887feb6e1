namespace Engine;

/// <summary>Turns everything down while many sounds together are much louder than one: a heap of coins, a chain of explosions.</summary>
sealed class Leveler
{
    // Of the mean square of the samples: what is left as it is, and how fast it is followed up and down, a block of five milliseconds.
    const float Free = 0.04f, Rise = 0.3f, Fall = 0.03f;

    float power, turned = 1;

    public void Apply(Span<float> block)
    {
        float now = 0;
        foreach (float sample in block) now += sample * sample;
        now /= block.Length;
        power += (now - power) * (now > power ? Rise : Fall);
        // Four decibels too much become one.
        float to = power > Free ? MathF.Pow(Free / power, 0.375f) : 1;
        if (turned == 1 && to == 1) return;
        // Evenly over the block, so that nothing clicks.
        for (int i = 0; i < block.Length; i++) block[i] *= turned + (to - turned) * i / block.Length;
        turned = to;
    }
}
