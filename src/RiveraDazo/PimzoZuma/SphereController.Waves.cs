using System.Collections;

namespace vuskPimzoZadiEnter;

// Where balls come from.
public partial class SphereController
{
    const int Colors = 5;

    /// <summary>Of all balls on the paths, in the order in which their colours came up.</summary>
    public static readonly List<SphereType> currentTypes = new();

    /// <summary>The colour that chance made last, and how often in a row.</summary>
    static int lastSphere, sameSpheres;

    /// <summary>When the present wave began to wait.</summary>
    static float beginDelayTime;

    static void Count(Sphere.Type type, int change)
    {
        SphereType entry = currentTypes.Find(one => one.type == type);
        if (entry is null)
        {
            if (change > 0) currentTypes.Add(new SphereType { type = type, number = change });
            return;
        }
        entry.number += change;
        if (entry.number <= 0) currentTypes.Remove(entry);
    }

    /// <summary>Adds a ball to the number of its colour, or takes it off. A hidden one has its colour already.</summary>
    static void Count(Sphere ball, int change)
    {
        if (ball.isNormal) Count(ball.type, change);
        else if (ball.type == Sphere.Type.Hidden) Count(ball.hiddenType, change);
    }

    /// <summary>The next colour of a chain that chance makes: runs, but no endless ones.</summary>
    public static Sphere.Type GetNormalRandom(int sameBallCoef, int maxSameBalls)
    {
        int step = CUtils.ChooseRandomWithProbs([sameBallCoef, 100, 100, 100, 100]);
        sameSpheres = step == 0 ? sameSpheres + 1 : 1;
        if (sameSpheres > maxSameBalls) (sameSpheres, step) = (1, Chance.Range(1, Colors));
        lastSphere = (lastSphere + step) % Colors;
        return (Sphere.Type)lastSphere;
    }

    static Sphere.Type NextColor() => GetNormalRandom(attacks.sameBallCoef, attacks.maxSameBalls);

    /// <summary>A ball of a kind; without one, of a colour that is still on the paths.</summary>
    public static Sphere Spawn(Sphere.Type? type)
    {
        MonoUtils all = MonoUtils.instance;
        type ??= currentTypes.Count > 0 ? currentTypes[Chance.Range(0, currentTypes.Count)].type : (Sphere.Type)Chance.Range(0, Colors);
        int color = type == Sphere.Type.Color ? Chance.Range(0, Colors) : 0;
        Sphere ball = Copy(type switch
        {
            Sphere.Type.MultiColor => all.multiColor,
            Sphere.Type.Bomb => all.bomb,
            Sphere.Type.Pusher => all.pusher,
            Sphere.Type.Black => all.black,
            Sphere.Type.Color => all.sphereColors[color],
            Sphere.Type.Hidden => all.hidden,
            _ => all.spheres[(int)type],
        });
        ball.type = type.Value;
        ball.colorIndex = color;
        if (type == Sphere.Type.Hidden) ball.hiddenType = NextColor();
        ball.gameObject.tag = "Sphere";
        return ball;
    }

    /// <summary>A ball at the start of the path, linked to the last one unless it begins a part of its own.</summary>
    public Sphere Spawn(bool isLeader, Sphere.Type? type)
    {
        Sphere ball = Spawn(type ?? NextColor());
        ball.transform.SetParent(transform);
        ball.controller = this;
        ball.transform.position = Waypoints[0];
        if (!isLeader)
        {
            ball.leader = spheres[^1];
            ball.CopyMotion(spheres[^1]);
        }
        ball.onDestroyed += OnSphereDestroyed;
        ball.status = Sphere.Status.Moving;
        spheres.Add(ball);
        if (ball.type == Sphere.Type.Pusher) listPushers.Add(ball);
        else spawned++;
        Count(ball, 1);
        return ball;
    }

    IEnumerator SpawnWaves()
    {
        GameObject trace = Copy(MonoUtils.instance.trace[attacks.numPaths - 1].gameObject);
        MainController.instance.Place(trace);
        trace.GetComponent<Trace>().Init(this);
        yield return Wait.Seconds(3);

        foreach ((int i, Attack attack) in attacks.attacks.Index())
        {
            beginDelayTime = Clock.time;
            yield return Wait.Until(() => MainController.instance.GetTotalBalls() == 0 || attack.delay < Clock.time - beginDelayTime);
            if (i == 0 && index == 1) yield return Wait.Seconds(Chance.Range(4, 8));
            yield return Wait.While(() => GameState.pauseByItem && spheres.Count > 0);
            while (GameState.IsBackwarding() || (spheres.Count > 0 && DistanceToLast() < Sphere.Room)) yield return Wait.Seconds(1);
            foreach (string token in Tokens(attack))
                while (!TrySpawn(token)) yield return null;
        }
        completeSpawning = true;
    }

    /// <summary>The balls of a wave, one word each. The last one pushes.</summary>
    public static List<string> Tokens(Attack attack)
    {
        List<string> tokens;
        if (!string.IsNullOrWhiteSpace(attack.listBalls)) tokens = [.. attack.listBalls.Split((char[])null, StringSplitOptions.RemoveEmptyEntries)];
        else
        {
            lastSphere = Chance.Range(0, Colors);
            int count = Chance.Range(attack.ballFrom, attack.ballTo + 1);
            tokens =
            [
                .. Enumerable.Repeat("h", attack.numHidden),
                .. Enumerable.Repeat("b", attack.numBlack),
                .. Enumerable.Range(0, attack.numIce).Select(_ => "i" + Chance.Range(1, 4)),
            ];
            while (tokens.Count < count) tokens.Add("-");
            tokens.Shuffle();
        }
        tokens.Add("p");
        return tokens;
    }

    /// <returns>False while the start is not free.</returns>
    bool TrySpawn(string token)
    {
        int known = Array.IndexOf(Const.ballTypeStrings, token[..1]);
        Sphere.Type? type = known >= 0 ? Const.ballTypes[known] : token.Contains('-') ? (Sphere.Type)Chance.Range(0, Colors) : null;
        if (type == Sphere.Type.Pusher && spheres.Count > 0 && spheres[^1].type == Sphere.Type.Pusher) return true;

        float distance = DistanceToLast();
        if (distance < Sphere.Apart) return false;
        bool isLeader = distance >= Sphere.Room, isFirst = spheres.Count == 0;
        Sphere ball = Spawn(isLeader, type);
        if (isLeader) ball.speed = isFirst ? leaderBeginSpeed : 2;
        int ice = token.IndexOf('i');
        ball.iceLayer = ice >= 0 && ice + 1 < token.Length ? Math.Clamp(token[ice + 1] - '0', 0, 3) : 0;
        return true;
    }
}
