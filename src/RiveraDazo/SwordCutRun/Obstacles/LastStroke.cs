namespace SwordCutRun;

/// <summary>
/// The feast of a win: switched on, the runner strikes at a tower of fruit. It falls apart as high as his sword reaches, and the
/// rest drops down the pole. Who cuts all of it is praised.
/// </summary>
public class LastStroke : Component
{
    /// <summary>Seconds in which he raises the sword, strikes, and from one fruit to the next.</summary>
    const float Raises = 0.22f, Strikes = 0.13f, Next = 0.05f;

    /// <summary>Seconds in which the sword goes up again: the rest would come down on it.</summary>
    const float Lifts = 0.25f;

    /// <summary>Degrees: how far back he raises it, and down to where he strikes.</summary>
    const float Back = -32, Down = 74;

    /// <summary>Seconds in which a half falls.</summary>
    const float Falls = 0.95f;

    /// <summary>Seconds in which the rest comes down.</summary>
    const float Drops = 0.6f;

    /// <summary>The heap at each side, in metres: how far out it begins, and from one half to the next.</summary>
    const float Apart = 1.5f, Beside = 0.8f, Above = 1.05f;
    const int Row = 4;

    const int PerfectSound = 5;

    /// <summary>From the lowest to the highest.</summary>
    public List<MeshRenderer> fruits = new();
    public Transform pole;
    public Material flesh;

    /// <summary>Is copied to each fruit that is cut.</summary>
    public GameObject splash;

    readonly List<Tween> tweens = new();

    public override void OnEnable()
    {
        PlayerCtrl player = GameMgr.Instance.playerCtrl;
        float tip = player.sword.position.y + player.reach;
        // Even the shortest sword gets one.
        int cut = Math.Max(1, fruits.Count(fruit => fruit.transform.position.y <= tip));
        float done = Raises + Strikes + cut * Next;
        tweens.Add(Tweens.Sequence()
            .Append(player.sword.TweenLocalRotation(new Vector3(Back, 0, 0), Raises).Ease(Ease.QuadOut))
            .Append(player.sword.TweenLocalRotation(new Vector3(Down, 0, 0), Strikes).Ease(Ease.QuadIn))
            .Insert(done, player.sword.TweenLocalRotation(Vector3.zero, Lifts).Ease(Ease.QuadOut)));
        // The blade comes from above.
        for (int i = 0; i < cut; i++)
        {
            int place = i;
            tweens.Add(Tweens.Later(Raises + Strikes / 2 + (cut - 1 - i) * Next, () => Cut(fruits[place], place)));
        }
        tweens.Add(Tweens.Later(done, () => Rest(cut)));
    }

    void Cut(MeshRenderer whole, int place)
    {
        whole.enabled = false;
        (Mesh left, Mesh right) = GameMgr.Instance.GetComponent<Knife>().Cut(whole.sharedMesh);
        Fall(left, -1);
        Fall(right, 1);
        Copy(splash, whole.transform.position, Rotation.identity, transform).GetComponent<ParticleSystem>().Play();
        // It rings like any other cut.
        MainCtxEvtManager.PubEvt(MainEventDefine.CHECK_PERFECT_CUT, null);

        void Fall(Mesh mesh, int side)
        {
            var half = new GameObject("half", typeof(MeshRenderer)).GetComponent<MeshRenderer>();
            (half.sharedMesh, half.sharedMaterials) = (mesh, [.. whole.sharedMaterials, flesh]);
            Transform at = half.transform;
            at.SetParent(whole.transform.parent);
            at.SetLocalPose(whole.transform.localPosition, Rotation.identity);
            at.localScale = whole.transform.localScale;
            // Four lie on the ground, the others on top of them.
            (int row, int column) = (place / Row, place % Row);
            at.TweenLocalPositionAxis(0, side * (Apart + (column + row * 0.5f) * Beside), Falls).Ease(Ease.QuadOut);
            at.TweenLocalPositionAxis(1, fruits[0].transform.localPosition.y + row * Above, Falls).Ease(Ease.BounceOut);
            at.TweenLocalRotation(new Vector3(0, -side * 74, 0), Falls * 0.6f);
        }
    }

    /// <summary>What was too high comes down, and the pole sinks as far.</summary>
    void Rest(int cut)
    {
        float step = fruits[1].transform.localPosition.y - fruits[0].transform.localPosition.y;
        pole.TweenLocalPositionAxis(1, -cut * step, Drops).Ease(Ease.BounceOut);
        if (cut == fruits.Count)
        {
            SoundMgr.Instance.PlayAudio(PerfectSound, 1, false);
            MainCtxEvtManager.PubEvt(MainEventDefine.SHOW_PERFECT_CUT, null);
            return;
        }
        for (int i = cut; i < fruits.Count; i++)
            fruits[i].transform.TweenLocalPositionAxis(1, fruits[i].transform.localPosition.y - cut * step, Drops).Ease(Ease.BounceOut);
    }

    /// <summary>The sword outlives the road.</summary>
    public override void OnDisable()
    {
        foreach (Tween tween in tweens) tween.Stop();
        tweens.Clear();
    }
}
