/*
 * Ties a delay to one fixed action per method and hands the task back to the caller.
 */
using System.Collections;

namespace NumberDuelEnter;

/// <summary>Things that happen after some seconds, as tasks for <see cref="CoDelegator"/>.</summary>
public class InvokeProxy : Singleton<InvokeProxy>
{
    /// <summary>
    /// PlayerMgr.Instance is read at this call, not when the time is up.
    /// </summary>
    public IEnumerator AttackAnimOver(float time) => CoDelegator.After(time, PlayerMgr.Instance.AttackAnimOverTemp);
    /// <summary>
    /// Goes by message: LevelInfo, registered in its Init, answers with GameState.Clear.
    /// </summary>
    public IEnumerator LevelClear(float time) => CoDelegator.After(time, () => Send.SendMsg(SendType.LevelClear));
    public IEnumerator AttackEnemy(float time) => CoDelegator.After(time, PlayerMgr.Instance.AttackEnemy);
    public IEnumerator PlayerDown(float time) => CoDelegator.After(time, PlayerMgr.Instance.PlayerDown);
    public IEnumerator OpenChest(float time) => CoDelegator.After(time, PlayerMgr.Instance.OpenChest);
}
