using static IslandVaz.GameDefine;

namespace IslandVaz;

/// <summary>The first blow at a building rings the alarm: it spreads over the island in a ring, and whoever it reaches leaves his post for the nearest attacker.</summary>
public partial class BattleManager
{
    /// <summary>Units a second, and where the last guards must have heard it.</summary>
    const float AlarmSpeed = 45, AlarmReach = 130;

    /// <summary>A ring on the ground, one unit wide.</summary>
    public GameObject mAlarmRes;

    SpriteRenderer mAlarm;
    bool mIsAlarmed;
    float mAlarmRadius;

    public void RingAlarm(Vector3 from)
    {
        if (mIsAlarmed) return;
        mIsAlarmed = true;
        mAlarmRadius = 0;
        if (!HasGuards()) return;
        mAlarm = Copy(mAlarmRes, from + Vector3.up * 0.4f, mAlarmRes.transform.rotation, transform).GetComponent<SpriteRenderer>();
        SoundManager.Instance.PlayAlarm();
    }

    bool HasGuards() => GetCampList(ECampType.Enemy).Exists(u => u is SoliderBehaviour);

    void SpreadAlarm()
    {
        if (mAlarm == null) return;
        mAlarmRadius += AlarmSpeed * Clock.deltaTime;
        mAlarm.transform.localScale = Vector3.one * (2 * mAlarmRadius);
        mAlarm.color = mAlarm.color with { a = Maths.Clamp01(1.2f - mAlarmRadius / 60) };
        foreach (IBattleUnit unit in GetCampList(ECampType.Enemy))
            if (unit is SoliderBehaviour guard && Vector3.Distance(guard.Position, mAlarm.transform.position) < mAlarmRadius) guard.HearAlarm();
        if (mAlarmRadius < AlarmReach) return;
        Destroy(mAlarm.gameObject);
        mAlarm = null;
    }
}
