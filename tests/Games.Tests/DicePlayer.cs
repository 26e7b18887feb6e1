using DiceMan;
using Engine.Testing;

namespace Games.Tests;

/// <summary>Plays a level of the dice push, one throw as soon as the other is over.</summary>
sealed class DicePlayer(HeadlessHost host, int seed)
{
    const int AimFrames = 20;

    /// <summary>From where a die touches the ground to where it comes to rest.</summary>
    static readonly Vector2[] rolls = [new(1, 3.5f), new(-1, 6.5f), new(-2.5f, 5), new(1.5f, 4.5f), new(0, 2), new(2.5f, 3), new(-0.5f, 4), new(0.5f, 5.5f)];

    static readonly Vector2 finger = new(540, 500);
    readonly Random random = new(seed);

    static DiceManManager manager => DiceManManager.Instance;
    static float board => Board.Instance.transform.position.z;

    public int throws { get; private set; }

    /// <summary>Drags the mark to a place on the ground, and lets go.</summary>
    public void Throw(Vector2 mark)
    {
        throws++;
        Vector2 to = finger + new Vector2(mark.x, mark.y - 4) / 0.08f;
        new Hand(host).Drag(finger, to, frames: 1);
    }

    /// <param name="aim">Where the die shall touch the ground; asked before each throw.</param>
    /// <returns>Seconds from the first throw to the end.</returns>
    public float Play(Func<Vector2> aim, float longest = 120, Action look = null)
    {
        Dice die = FindObjects<Dice>().First(die => die.diceCamp == DiceCamp.Player);
        int frames = 0;
        for (; frames < longest * 60 && manager.diceManGameState == DiceManGameState.Playing; frames += AimFrames)
        {
            if (die.isCanShoot) Throw(aim());
            host.Step(AimFrames);
            if (manager.diceManGameState == DiceManGameState.Playing) look?.Invoke();
        }
        return frames / 60f;
    }

    /// <summary>Where most men come out, missed by so many metres.</summary>
    public Vector2 Best(float miss)
    {
        // Found once: more than a thousand places are weighed.
        CountArea[] signs = Open<CountArea>();
        BigArea[] big = Open<BigArea>();
        Vector2 best = default;
        float most = float.MinValue;
        for (float z = -6; z < 28; z += 2)
        {
            // Against the board a die bounces anywhere.
            if (z > board - 6 && z < board + 4) continue;
            for (float x = -10; x <= 10; x += 2)
            {
                // All else alike the middle before the board is best: nobody runs far, and nothing rolls away.
                float men = Men(new Vector2(x, z), signs, big) - 0.02f * (MathF.Abs(x) + MathF.Abs(z - 4));
                if (men > most) (best, most) = (new Vector2(x, z), men);
            }
        }
        return best + new Vector2(random.NextSingle() * 2 - 1, random.NextSingle() * 2 - 1) * miss;
    }

    static T[] Open<T>() where T : PropArea => [.. FindObjects<T>().Where(area => area.GetComponent<Collider>().enabled)];

    static float Men(Vector2 mark, CountArea[] signs, BigArea[] big) => rolls.Average(roll =>
    {
        Vector2 rest = mark + roll;
        if (!Physics.Raycast(new Vector3(rest.x, 9, rest.y), Vector3.down, out RayHit ground, 6, triggers: false) || ground.point.y < 3) return 0;
        bool Holds(PropArea area) => Vector2.Distance(new Vector2(area.transform.position.x, area.transform.position.z), rest) < 4.2f;
        CountArea sign = Array.Find(signs, Holds);
        float men = (float)Enumerable.Range(1, 6).Average(face => sign == null ? face : DiceFaces.Count(face, sign.countAreaType, sign.count));
        return Array.Exists(big, Holds) ? men * 3 : men;
    });
}
