using System.Collections;

namespace AttackHole;

/// <summary>Weapons fly out of the hole at the giant. It has a child for each kind, and that one its model, hidden.</summary>
public class Throweapon : Component
{
    const float FlightTime = 1.5f;

    /// <summary>Seconds from the throw to the hit.</summary>
    internal const float TurnTime = 1.1f;

    static GameManager game => GameManager.Getinstance;

    public override void Awake() => game.throweapon = this;

    /// <summary>Throws so many of a kind, in two batches.</summary>
    public void ThrowBullet(int kind, int count)
    {
        if (count > 0) SoundManager.Ins.PlayShot();
        if (count > 1) StartTask(Test(kind, count / 2));
        StartTask(Test(kind, count > 1 ? count - count / 2 : count));
    }

    IEnumerator Test(int kind, int count)
    {
        for (int i = 0; i < count; i++) Launch(kind);
        yield return null;
    }

    void Launch(int kind)
    {
        Vector3 aim = transform.InverseTransformPoint(game.monster.transform.GetChild(0).GetChild(0).position);
        Vector3 start = transform.InverseTransformPoint(game.transPlayer.GetChild(0).position);
        Transform shot = Copy(transform.GetChild(kind).GetChild(0).gameObject, transform.GetChild(kind)).transform;
        shot.gameObject.SetActive(true);
        shot.localPosition = start;
        float aside = RandomPath() * 0.125f, up = RandomPath() / 10;
        Vector3[] path =
        [
            new(start.x, start.y + (aim.y - start.y) * 0.25f, start.z),
            new(start.x + aside, aim.y + up + 0.1f, aim.z - MathF.Abs((aim.z - start.z) * 0.75f)),
            new(aim.x + aside, aim.y + up + 0.175f, aim.z - MathF.Abs((aim.z - start.z) * 0.375f)),
            new(aim.x + aside, aim.y + up + 0.125f, aim.z - 0.3f),
        ];
        shot.TweenRotation(new Vector3(90, 0, 0), TurnTime).Ease(Ease.QuadOut).OnEnd(() => Hit(shot));
        shot.TweenPath(path, FlightTime, local: true).OnEnd(() => shot.TweenRotation(Vector3.zero, 0.5f).OnEnd(() => DestroyNow(shot.gameObject)));
    }

    static void Hit(Transform shot)
    {
        shot.GetChild(1).gameObject.SetActive(true);
        SoundManager.Ins.PlaySoundByType(SoundType.Attack, false);
        shot.GetChild(0).gameObject.SetActive(false);
        shot.GetChild(2).gameObject.SetActive(false);
    }

    /// <summary>How far a throw strays: at most half a metre to either side.</summary>
    public float RandomPath() => Chance.value * (Chance.Range(0, 10) % 2 == 1 ? 0.5f : -0.5f);
}
