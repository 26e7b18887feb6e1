using GoodMiner;

namespace Games.Tests;

/// <summary>Throws the claw by touching the field, when it points at the right thing.</summary>
sealed class MinerHand(HeadlessHost host)
{
    /// <summary>Half the hook, in canvas units.</summary>
    const float Hook = 35;

    const int TNT = 11;

    /// <summary>Frames to and fro.</summary>
    const int Swing = 216;

    static MachineCtrl claw => MachineCtrl.instance;
    public static bool isOver => GI.Data.CurState == CurState.End;
    static bool isReady => claw.CurState is MachineState_Normal;

    readonly Hand hand = new(host);

    /// <summary>What a claw thrown now would catch, or null.</summary>
    public static OreCtrl Aimed() => Way().FirstOrDefault();

    /// <summary>All that lies before the claw, the nearest first.</summary>
    static IEnumerable<OreCtrl> Way()
    {
        Vector2 from = claw.lineRoot.position, way = -claw.lineRoot.up, aside = new(way.y, -way.x);
        return GameManager.Instance.levelManager.oreList
            .Where(ore => ore is not Squirrel)
            .Select(ore => (ore, place: (Vector2)ore.view.transform.position - from, wide: ore.data.Radius * 92 + Hook))
            .Where(one => MathF.Abs(Vector2.Dot(one.place, aside)) < one.wide)
            .OrderBy(one => Vector2.Dot(one.place, way) - one.wide).Select(one => one.ore);
    }

    /// <summary>The most money a throw, if one clears the way from here on.</summary>
    static float Promise()
    {
        float best = 0;
        int money = 0, throws = 0;
        foreach (OreCtrl ore in Way().TakeWhile(ore => ore.data.Type != TNT))
        {
            money += ore.data.Value;
            best = MathF.Max(best, (float)money / ++throws);
        }
        return best;
    }

    public void Touch() => hand.Tap(new Vector2(540, 500));

    /// <summary>Waits for a moment, touches, and waits for the claw. What is not to be had within a few swings is let go.</summary>
    public bool Throw(Func<OreCtrl, bool> wanted, int patience = 600)
    {
        for (; patience > 0 && !(isReady && wanted(Aimed())); patience--) host.Step();
        if (patience == 0) return false;
        Touch();
        for (int i = 0; i < 600 && !isReady; i++) host.Step();
        return true;
    }

    /// <summary>Looks on for a whole swing each time, and then digs where most money lies for a throw. What is left behind a barrel is blown free.</summary>
    public void Dig()
    {
        while (!isOver)
        {
            (float promise, OreCtrl first) best = default;
            for (int i = 0; i < Swing; i++, host.Step())
                if (Promise() > best.promise) best = (Promise(), Aimed());
            if (!Throw(ore => best.first is null ? ore is not null : ore == best.first && Promise() >= best.promise)) return;
        }
    }
}
