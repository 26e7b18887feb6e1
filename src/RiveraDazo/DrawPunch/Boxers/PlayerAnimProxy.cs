/*
 * Plays a special blow on a copy of the boxer while his own body is unseen. SetData switches the
 * copy on, dresses it like him and starts the animation, and Update keeps it on animTR. The
 * animation reports back through OnAnimCallBackEvent, which runs the action for the hit and the
 * one for the end. Zones from skillList pass on whoever is in them through OnTriggerStaty, until
 * ClearData switches the copy off.
 */
using System.Collections;

namespace DrawPunchEnter;

/// <summary>The animated copy of the player's boxer. It is seen only during his special blows.</summary>
public class PlayerAnimProxy : Component
{
    /// <summary>Where a special blow hits.</summary>
    public List<GameObject> skillList = new();

    public List<Transform> boxList = new();

    [NotStored] public Action<GameObject> OnTriggerStaty;
    [NotStored] public Transform animTR, rootRT;

    Animator animator;
    AnimCallBack animCallBack;
    SkinnedMeshRenderer mr;
    Action atkAction, completeAction;

    public override void Awake()
    {
        animator = Util.GetChildControl<Animator>(gameObject, "char");
        rootRT = animator.transform;
        mr = Util.GetChildControl<SkinnedMeshRenderer>(gameObject, "char/body01");
        animCallBack = Util.AddMissingComponent<AnimCallBack>(animator.gameObject);
        animCallBack.OnAnimCallBack += OnAnimCallBackEvent;
    }

    public override void OnEnable()
    {
        // Zones start switched off; SkillProxy.ShowSkill switches one on when the hit comes.
        // OnDisable takes the subscription back, so a second enabling does not report contacts
        // twice.
        foreach (GameObject zone in skillList)
        {
            zone.GetComponent<TriggerSkill>().TriggerStay += OnTriggerStayEvent;
            zone.SetActive(false);
        }
    }

    public override void OnDisable()
    {
        foreach (GameObject zone in skillList)
            if (zone != null) zone.GetComponent<TriggerSkill>().TriggerStay -= OnTriggerStayEvent;
    }

    /// <summary>
    /// Set animTR before, since Follow reads it unchecked here. The object goes on first because
    /// the task of PlayAnim runs on it.
    /// </summary>
    public void SetData(float boxSize, Material material, string animName, Action atkAction, Action completeAction)
    {
        gameObject.SetActive(true);
        mr.sharedMaterial = material;
        (this.atkAction, this.completeAction) = (atkAction, completeAction);
        foreach (Transform box in boxList) Util.SetScale(box, boxSize);
        Follow();
        Send.SendMsg(SendType.SkillStart);
        PlayAnim(animName);
    }

    void PlayAnim(string animName) => StartTask(CoDelayPlay(animName));

    /// <summary>A plan that has just been switched on takes no trigger yet.</summary>
    IEnumerator CoDelayPlay(string animName)
    {
        yield return null;
        animator.SetTrigger(animName);
    }

    void Follow() => transform.SetPose(animTR.position, animTR.rotation);

    public override void Update()
    {
        if (animTR != null) Follow();
    }

    public void OnAnimCallBackEvent(string text)
    {
        if (text == "ATK") atkAction?.Invoke();
        if (text != "Complete") return;
        // After a blow from Play, ClearSkill has already put his own body back when the message
        // goes out.
        completeAction?.Invoke();
        Send.SendMsg(SendType.SkillComplete);
    }

    public void OnTriggerStayEvent(GameObject hit) => OnTriggerStaty?.Invoke(hit);

    public void ClearData()
    {
        (atkAction, completeAction) = (null, null);
        // SkillTriangleDown aims its wave by this root, so a turn left by one animation must not
        // carry over into the next.
        rootRT.localRotation = Rotation.identity;
        gameObject.SetActive(false);
    }
}
