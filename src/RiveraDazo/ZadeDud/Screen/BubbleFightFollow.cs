namespace RiveraDazo.ZadeDud;

/// <summary>The number over a fish.</summary>
public class BubbleFightFollow : Follower
{
    const float Counting = 3, EffectTime = 1.5f;
    static readonly Color danger = new(1, 0.55f, 0.5f);

    [NotStored] public Label num_Tex;
    [NotStored] public int currentNum, cacheNum;
    bool isInit;

    /// <summary>It counts.</summary>
    [NotStored] public bool isEffect;
    Tween t;

    public void Init(Transform t)
    {
        num_Tex = GetComponentInChildren<Label>(true);
        Bind(t, new Vector2(0.05f, 0.05f));
    }

    /// <summary>Who would eat the player has a red number.</summary>
    public void ShowDanger(bool isOn) => num_Tex.color = isOn ? danger : Color.white;

    /// <summary>Counts to a number; the first one shows at once.</summary>
    public void SetNum(int num, bool needEffect)
    {
        if (!isInit)
        {
            isInit = true;
            SetNumWithOne(num);
            return;
        }
        t?.Stop();
        StopTasks();
        currentNum = num;
        isEffect = true;
        // Nearly there in the first half second: who looks for his next dinner needs the true number.
        t = Tweens.To(() => cacheNum, shown => num_Tex.text = (cacheNum = shown).ToString(), num, Counting).Ease(Ease.ExpoOut).TiedTo(gameObject).OnEnd(() => isEffect = false);
        if (needEffect) Celebrate();
    }

    /// <summary>At once. A count that runs ends here: it would go back to an older number and stay there.</summary>
    public void SetNumWithOne(int num)
    {
        t?.Stop();
        isEffect = false;
        currentNum = cacheNum = num;
        num_Tex.text = num.ToString();
    }

    void Celebrate()
    {
        Vector3 place = mainCam.ViewportToWorldPoint(cam.WorldToViewportPoint(transform.position));
        place.z = 0;
        if (Managers.levels.GameType == ZadeDudGameType.PullRope)
        {
            Tweens.Sequence().Append(transform.TweenLocalRotation(new Vector3(0, 0, 15), 0.5f)).Append(transform.TweenLocalRotation(Vector3.zero, 0.2f)).TiedTo(gameObject);
            Pop(0.5f, 70, 0.2f);
            Managers.Play("PullRope_Get_Score");
            Managers.effects.PlayVfxForAWhile("EF_ZadeDud_PullRope_defen", EffectTime, place, Rotation.identity, Vector3.one * 0.25f);
        }
        else
        {
            Pop(0.25f, 60, 0.25f);
            Managers.Play("EatFish_Get_Score");
            Managers.effects.PlayVfxForAWhile("Defen_EatFish", EffectTime, place, Rotation.identity);
        }
        Log.Info("Play defen!");
    }

    void Pop(float grow, float rest, float shrink)
    {
        ValueTween<float> Size(float to, float seconds) => Tweens.To(() => num_Tex.fontSize, size => num_Tex.fontSize = size, to, seconds);
        Tweens.Sequence().Append(Size(80, grow)).Append(Size(rest, shrink)).TiedTo(gameObject);
    }
}
