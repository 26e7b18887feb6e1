namespace GoodMiner;

/// <summary>Wakes when a level is won: the hooks that are left fly out of their counter, and are counted where all can see it.</summary>
public class SpareHooks : BaseMonoBehaviour
{
    /// <summary>All are there before the result comes.</summary>
    const float Flight = 0.4f, LongestGap = 0.14f, AllGone = 0.75f;

    /// <summary>In the counter; copies of it fly.</summary>
    public Transform sign;

    /// <summary>Holds the sum, and is where they fly to.</summary>
    public GameObject sum;
    public Label count;
    public ParticleSystem stars;

    int arrived;

    public override void OnEnable()
    {
        arrived = 0;
        int hooks = GI.Data.hookCount;
        for (int i = 0; i < hooks; i++) StartOnceTimer(_ => Fly(), i * MathF.Min(LongestGap, AllGone / hooks));
    }

    public override void OnDisable() => sum.SetActive(false);

    void Fly()
    {
        if (!gameObject.activeInHierarchy) return;
        Transform hook = Copy(sign.gameObject, sign.position, Rotation.identity, sum.transform.parent).transform;
        hook.TweenLocalRotation(new Vector3(0, 0, 180), Flight);
        hook.TweenPosition(sum.transform.position, Flight).Ease(Ease.QuadIn).OnEnd(() =>
        {
            Destroy(hook.gameObject);
            if (gameObject.activeInHierarchy) Count();
        });
    }

    void Count()
    {
        count.text = "+" + ++arrived;
        sum.SetActive(true);
        Tweens.Stop(sum.transform, jumpToEnd: true);
        sum.transform.PunchScale(Vector3.one * 0.3f, 0.3f, 4);
        stars.Emit(3);
        GI.AudioMgr.PlayEffect("spare.mp3");
    }
}
