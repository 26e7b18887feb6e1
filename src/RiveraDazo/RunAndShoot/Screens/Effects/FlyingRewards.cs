/*
 * Sprays copies of a prefab from a start point to a counter. The named sprays pick a sound and a
 * UIAnimItemInfo and go through Spray to CreateEffect, which takes idle objects from the info's
 * storage; Create gets its number and target from the caller and destroys what has landed. A
 * flight has two legs, out to a circle and on to the counter, and ends in Arrive, which pulses the
 * counter, calls back and puts the object away.
 */
namespace RunAndShootEnter;

/// <summary>Coins and bolts spring out in a circle, then fly to their counter, which pulses.</summary>
public abstract class FlyingRewards : Component
{
    const float SpringSeconds = 0.33f;

    public GameObject endPositionGo;

    /// <summary>On their way.</summary>
    public List<UIAnimItem> uiAnimItemList = new();

    /// <summary>A counter pulses.</summary>
    public bool isScaleCoin;

    /// <summary>Gold in general, of a monster, of the result; and power. (The names are fixed.)</summary>
    public UIAnimItemInfo mianWindowInfo, killEnemyInfo, resultDlgInfo, getPowNumInfo;
    public Canvas canvas;

    public override void Awake()
    {
        // Subclasses that override Awake have to call this one, or a canvas left unset stays null
        // and WorldToScreen fails.
        if (canvas == null) canvas = GetComponentInParent<Canvas>();
    }

    Vector3 home => ((Rectangle)mianWindowInfo.itemPrefab.transform).anchoredPosition;

    public void CreateGoldEffect() => Spray(SoundType.GoldEffect, mianWindowInfo, home);
    public void CreateGoldEffect(Vector3 startPos) => Spray(SoundType.ShootGold, killEnemyInfo, startPos);
    public void ResultCreateGoldEffect(Vector3 startPos) => Spray(SoundType.ShootGold, resultDlgInfo, startPos);
    public void CreatePowNumEffect() => Spray(SoundType.GoldEffect, getPowNumInfo, home);

    protected void Spray(SoundType sound, UIAnimItemInfo info, Vector3 startPos)
    {
        SoundSys.Instance.PlaySoundByType(sound);
        CreateEffect(info, startPos);
    }

    /// <summary>From the middle of the canvas.</summary>
    public Vector3 WorldToScreen(Transform trans)
    {
        Vector3 at = canvas.transform.InverseTransformPoint(trans.position);
        return new Vector3(at.x, at.y, 0);
    }

    public void CreateEffect(UIAnimItemInfo info, Vector3 startPos, Action ac = null)
    {
        // Taken once for the whole spray, so a counter that moves meanwhile isn't followed. It is
        // used as a local position under this object, whose frame therefore has to match the
        // canvas's.
        Vector3 end = WorldToScreen(info.endPositionGo.transform);
        for (int i = 0; i < info.num; i++)
        {
            // recycleObject needs a filled storage, so the count is checked first; a copy is made
            // only when nothing is idle.
            GameObject one = info.storage.Count > 0 ? info.recycleObject() : Copy(info.itemPrefab, transform);
            ((Rectangle)one.transform).anchoredPosition = startPos;
            Spin(one);
            // The start is set as an anchored position, but the tweens move the local one, so it
            // is read back after placing.
            Vector3 from = one.transform.localPosition;
            Vector3 spread = Around(i, info.num, Chance.Range(info.radiusMin, info.radiusMax));
            Tweens.Sequence()
                .Append(one.transform.TweenLocalPosition(new Vector3(from.x + spread.x, from.y + spread.y, 0), SpringSeconds))
                .Append(one.transform.TweenLocalPosition(end, FlightSeconds()).Ease(Ease.SineIn))
                .Call(() => Arrive(one, info.endPositionGo, ac, info.DisableObject));
            SendOff(one);
        }
    }

    /// <param name="_id">0 to 2 spin and fly, 5 flies, others stay where they are.</param>
    public void Create(int _id, Vector3 startPos, GameObject endPos, int count, double coin = 0, Action ac = null, bool addreliveCoin = false)
    {
        for (int i = 0; i < count; i++)
        {
            GameObject one = Copy(mianWindowInfo.itemPrefab, transform);
            // World positions are used here, unlike in CreateEffect, so the spread of 50 to 200 is
            // in world units too.
            one.transform.position = startPos;
            if (_id is 0 or 1 or 2) Spin(one);
            if (_id is 0 or 1 or 2 or 5)
                Tweens.Sequence()
                    .Append(one.transform.TweenPosition(startPos + Around(i, count, Chance.Range(50f, 200f)), SpringSeconds))
                    .Append(one.transform.TweenPosition(endPos.transform.position, FlightSeconds()).Ease(Ease.SineIn))
                    .Call(() => Arrive(one, endPos, ac, Destroy));
            SendOff(one);
        }
    }

    static float FlightSeconds() => Chance.Range(0.55f, 1.05f);

    /// <summary>The first straight up, the others clockwise.</summary>
    static Vector3 Around(int i, int count, float radius)
    {
        // With 4 objects and a radius of 100 they go to (0, 100), (100, 0), (0, -100) and (-100,
        // 0).
        float angle = 2 * MathF.PI / count * i;
        return new Vector3(radius * MathF.Sin(angle), radius * MathF.Cos(angle), 0);
    }

    static void Spin(GameObject one) => one.transform.TweenLocalRotation(new Vector3(0, 180, 0), Chance.Range(0.25f, 0.35f)).Ease(Ease.Linear).Loop(-1);

    void SendOff(GameObject one)
    {
        uiAnimItemList.Add(one.GetComponent<UIAnimItem>());
        one.SetActive(true);
    }

    void Arrive(GameObject one, GameObject counter, Action ac, Action<GameObject> putAway)
    {
        // Objects land close together; while one pulse of 0.2 seconds runs, later ones start no
        // second tween on the same scale.
        if (!isScaleCoin)
        {
            isScaleCoin = true;
            Tweens.Sequence().Append(counter.transform.TweenScale(1.5f, 0.1f)).Append(counter.transform.TweenScale(1, 0.1f)).Call(() => isScaleCoin = false);
        }
        // Runs once for each object that lands, not once for the spray.
        ac?.Invoke();
        // The spin loops without end, and would go on in a stored object and be joined by another
        // at its next use.
        Tweens.Stop(one.transform);
        if (uiAnimItemList.Count > 0) uiAnimItemList.RemoveAt(0);
        putAway(one);
    }
}
