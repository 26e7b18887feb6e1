/*
 * Dresses the rider and ties his legs to the ladder's. ChangeSkin, which Spawn calls for each run,
 * shows the chosen figure, hooks up its animator and then fetches a ladder through SetStick. After
 * that each pose calls AnimatorIKAction, which spreads the thighs by the ladder's present angle.
 * The thighs and their angles belong to one figure, so they are forgotten before the next is put
 * on.
 */
namespace StackLadderEnter;

// What he wears, and how his legs follow the ladder's.
public partial class StackRollerPlayer
{
    public override void ChangeSkin()
    {
        base.ChangeSkin();
        boneEulerL = boneEulerR = Vector3.zero;
        thighL = thighR = null;
        // Wear adds the handler again, so without this a figure worn twice would call it twice for
        // each pose. If Reset has taken it off already, nothing happens.
        if (animIK != null) animIK.action -= AnimatorIKAction;
        string id = SkinMgr.Instance.GetCurUseSkin(GameType.StackRoller, SkinType.Player).ToString();
        foreach (Transform skin in human)
        {
            // The figures below human are named by their skin's number.
            skin.gameObject.SetActive(skin.name == id);
            if (skin.name == id) Wear(skin.gameObject);
        }
        human.gameObject.SetActive(SkinMgr.Instance.GetCurUseSkin(GameType.StackRoller, SkinType.Item) != LonelyWheels);
        SetStick();
    }

    void Wear(GameObject skin)
    {
        // He is out of sight while wheels ride alone.
        m_anim = skin.GetComponentInChildren<Animator>(true);
        // Dying switches the animator off.
        m_anim.enabled = true;
        animIK = Util.AddMissingComponent<AnimIKProxy>(m_anim.gameObject);
        animIK.action += AnimatorIKAction;
        ragdollProxy = Util.AddMissingComponent<RagdollProxy>(m_anim.gameObject);
        // Takes back the fall as well: the clips lead the bodies again and their colliders are
        // off.
        ragdollProxy.SetRig(true);
        m_anim.SetBool("Win", false);
        m_anim.SetFloat("Blend", 0);
    }

    public void SetStick()
    {
        if (rollerStickProxy != null)
        {
            // Cut off before it returns to the pool, so that it no longer reports hits to this
            // rider.
            rollerStickProxy.triggerAction = null;
            rollerStickProxy.Reset();
            ObjectPool.Instance.Reclaim(rollerStickProxy.gameObject, false);
            // Stays null if the new one can't be had; the other methods then do without a ladder.
            rollerStickProxy = null;
        }
        int id = SkinMgr.Instance.GetCurUseSkin(BattleCtrl.Instance.curGameType, SkinType.Item);
        GameObject made = ObjectPool.Instance.GetObj("StackRoller/RollerStick" + id);
        if (made == null) return;
        rollerStickProxy = Util.AddMissingComponent<RollerStickProxy>(made);
        made.transform.SetParent(itemParent, false);
        made.transform.SetLocalPose(Vector3.zero, Rotation.identity);
        rollerStickProxy.Init();
        rollerStickProxy.triggerAction ??= HitAction;
        rollerStickProxy.Spawn();
    }

    /// <summary>After each pose: the thighs go apart as far as the ladder's legs.</summary>
    public void AnimatorIKAction(int layer)
    {
        if (rollerStickProxy == null) return;
        // Only on a figure's first pose, before its thighs are turned. Later poses start from
        // these stored angles, so the spread does not add up.
        if (thighL == null)
        {
            (thighL, thighR) = (m_anim.transform.Find("hips/leg_left"), m_anim.transform.Find("hips/leg_right"));
            (boneEulerL, boneEulerR) = (thighL.localEulerAngles, thighR.localEulerAngles);
        }
        // This figure's legs part around z.
        float half = rollerStickProxy.curRot / 2;
        // Each thigh takes half: at 60 degrees between the ladder's legs, the left one turns by
        // -30 and the right one by 30.
        thighL.localEulerAngles = boneEulerL - new Vector3(0, 0, half);
        thighR.localEulerAngles = boneEulerR + new Vector3(0, 0, half);
    }
}
