namespace GoodMiner;

/// <summary>What the swinging claw points at answers: riches glitter, and all else trembles a little.</summary>
public class Aim : Component
{
    /// <summary>Canvas units: half the hook, and of a radius of 1 what can be touched.</summary>
    const float Hook = 37, Touchable = 92;

    const int Riches = 100;

    public ParticleSystem glitter;

    OreCtrl seen;

    public override void Update()
    {
        OreCtrl ore = GI.Data.CurState == CurState.Play && MachineCtrl.instance.CurState is MachineState_Normal ? First() : null;
        if (ore == seen) return;
        seen = ore;
        if (ore is null) return;
        Transform place = ore.view.transform;
        Tweens.Stop(place, jumpToEnd: true);
        place.PunchRotation(new Vector3(0, 0, 9), 0.4f, 8);
        if (ore.data.Value < Riches) return;
        glitter.transform.position = place.position;
        glitter.Emit(5);
    }

    /// <summary>Squirrels move on their own.</summary>
    static OreCtrl First()
    {
        Transform claw = MachineCtrl.instance.lineRoot;
        Vector2 from = claw.position, way = -claw.up, aside = new(way.y, -way.x);
        OreCtrl first = null;
        float nearest = float.MaxValue;
        foreach (OreCtrl ore in GameManager.Instance.levelManager.oreList ?? [])
        {
            Vector2 place = (Vector2)ore.view.transform.position - from;
            float wide = ore.data.Radius * Touchable + Hook, depth = Vector2.Dot(place, way) - wide;
            if (ore is Squirrel || depth >= nearest || MathF.Abs(Vector2.Dot(place, aside)) >= wide) continue;
            (first, nearest) = (ore, depth);
        }
        return first;
    }
}
