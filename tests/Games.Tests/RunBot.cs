using Engine.Testing;
using RunAndShootEnter;
using static RunAndShootEnter.PlayerController;
using Obstacle = RunAndShootEnter.Obstacle;

namespace Games.Tests;

/// <summary>Plays the runner as a person does: strikes what stands in the way, steps back from raised arms and swinging hammers, turns the arena's floor. Its hand is late, sometimes more, sometimes less.</summary>
sealed class RunBot(HeadlessHost host, Action tap, Action stepBack, Action<int> turn, int seed)
{
    /// <summary>Of a hammer, radians a second.</summary>
    const float Swing = 2 * MathF.PI / 3;

    readonly Random chance = new(seed);
    readonly Dictionary<Obstacle, (float x, float speed)> hammers = [];

    /// <summary>Where the floor of the arena was turned last, and whether it was for the present blow.</summary>
    int side = -1;
    bool isTurned;

    static PlayerController hero => Instance;

    public void Move()
    {
        Watch();
        if (hero == null || !hero.GetControllable())
        {
            host.Step();
            return;
        }
        Monster monster = Next<Monster>(50, one => !one.isDie);
        if (hero.isAttackBossMode && monster is MonsterBoss { isAttacking: true } && !isTurned)
        {
            isTurned = true;
            // A short fan is left by a step back, a long one turns away with the floor.
            if (((MonsterBoss)monster).attackId == 0) After(8, 18, stepBack);
            else After(8, 18, () => turn(side = -side));
            return;
        }
        isTurned &= monster is MonsterBoss { isAttacking: true };
        // He does not come back into a blow that is still on its way.
        bool waits = isTurned && ((MonsterBoss)monster).attackId == 0;
        if (waits || hero.forwardMode is not (ForwardMode.Run or ForwardMode.Idle))
        {
            host.Step();
            return;
        }
        Obstacle hammer = Next<Obstacle>(hero.forwardMode == ForwardMode.Run ? 10 : 17, one => one.name == "Head");
        if (monster != null && (monster is MonsterThrower || Ahead(monster) < 12) && RunAndShootDuelTests.IsThreatened(monster)) After(8, 18, stepBack);
        else if (hammer != null && IsInTheWay(hammer, hero.forwardMode == ForwardMode.Run ? 2.5f : 3.6f))
        {
            if (hero.forwardMode == ForwardMode.Run && Ahead(hammer) > 4) After(0, 3, stepBack);
            else host.Step();
        }
        else if (monster != null) After(2, 8, tap);
        else if (hammer != null && hero.forwardMode == ForwardMode.Idle) After(0, 3, tap);
        else host.Step();
    }

    void After(int least, int most, Action move)
    {
        for (int i = chance.Next(least, most); i >= 0; i--)
        {
            host.Step();
            Watch();
        }
        move();
    }

    static float Ahead(Component one) => one.transform.position.z - hero.mTrans.position.z;

    static T Next<T>(float within, Func<T, bool> counts) where T : Component =>
        FindObjects<T>().Where(one => Ahead(one) > 0 && Ahead(one) < within && counts(one)).MinBy(Ahead);

    void Watch()
    {
        foreach (Obstacle one in FindObjects<Obstacle>())
        {
            float x = one.transform.position.x;
            if (one.name == "Head") hammers[one] = (x, hammers.TryGetValue(one, out var before) ? (x - before.x) * 60 : 0);
        }
    }

    /// <summary>He would arrive together with it.</summary>
    /// <param name="near">Metres to the side: who stands waits for a better moment than who runs already.</param>
    bool IsInTheWay(Obstacle hammer, float near)
    {
        (float x, float speed) = hammers[hammer];
        for (float z = Ahead(hammer) - 2.5f; z <= Ahead(hammer) + 2; z += 0.5f)
        {
            float t = Swing * Math.Max(z, 0) / hero.runSpeed;
            if (Math.Abs(x * MathF.Cos(t) + speed / Swing * MathF.Sin(t)) < near) return true;
        }
        return false;
    }
}
