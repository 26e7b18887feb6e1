using System.Collections;

namespace NumberDuelEnter;

/// <summary>Things that happen after some seconds, as tasks for <see cref="CoDelegator"/>.</summary>
public class InvokeProxy : Singleton<InvokeProxy>
{
    static IEnumerator After(float time, Action act)
    {
        yield return Wait.Seconds(time);
        act();
    }

    public IEnumerator AttackAnimOver(float time) => After(time, PlayerMgr.Instance.AttackAnimOverTemp);
    public IEnumerator LevelClear(float time) => After(time, () => Send.SendMsg(SendType.LevelClear));
    public IEnumerator AttackEnemy(float time) => After(time, PlayerMgr.Instance.AttackEnemy);
    public IEnumerator PlayerDown(float time) => After(time, PlayerMgr.Instance.PlayerDown);
    public IEnumerator OpenChest(float time) => After(time, PlayerMgr.Instance.OpenChest);
}
