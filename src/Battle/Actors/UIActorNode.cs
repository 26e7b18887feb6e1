using System.Collections;

namespace Ostrel.Battle;

/// <summary>A place for an actor on a screen outside battles, perhaps with a companion. It turns and sways.</summary>
[ScriptSlots]
public class UIActorNode : ActorNodeBase
{
    /// <summary>Degrees it sways to either side; all 0 stands still.</summary>
    public float maxAngleX, maxAngleY, maxAngleZ;

    /// <summary>Of the swaying; by default it takes 4 seconds.</summary>
    public float speed = MathF.PI / 2;
    public float angleY_offset = 180;

    /// <summary>The node sets its rotation in each frame.</summary>
    public bool allowRotate = true;
    public List<GameObject> Backgrounds = new();

    /// <summary>The companion.</summary>
    public Card summonCard;

    /// <summary>While a show effect with a timeline plays, the stand effect is away.</summary>
    public bool isApplyOffset;

    /// <summary>Seconds before the timeline's end at which the stand effect returns.</summary>
    public float showEndOffset = 0.1f;

    float AngleY_Rotate;
    bool isRotaDirty = true;

    /// <summary>Turns the actor; for scripts.</summary>
    public float angleY_Rotate
    {
        get => AngleY_Rotate;
        set
        {
            if (AngleY_Rotate == value) return;
            AngleY_Rotate = value;
            isRotaDirty = true;
        }
    }

    public override void Update()
    {
        if (card == null || !allowRotate) return;
        Vector3 turn = default;
        if (maxAngleX != 0 || maxAngleY != 0 || maxAngleZ != 0)
        {
            turn = new Vector3(maxAngleX, maxAngleY, maxAngleZ) * MathF.Sin(Clock.time * speed);
            isRotaDirty = true;
        }
        // Kept: it stays dirty, so whatever else turns the node is put right in the next frame.
        if (isRotaDirty) transform.localRotation = Rotation.Euler(turn.x, turn.y + angleY_offset + AngleY_Rotate, turn.z);
    }

    public void SetBackgroudActive(bool enable)
    {
        allowRotate = enable;
        if (!enable) transform.rotation = Rotation.identity;
    }

    /// <param name="index">Shows this one too; below 0 hides all.</param>
    public void SetBackgroundActive(int index)
    {
        if (index >= 0) Backgrounds[index].SetActive(true);
        else foreach (GameObject background in Backgrounds) background.SetActive(false);
    }

    public override void AttachActor(GameObject actor, bool needLoadEffect, bool useMeshSimplify)
    {
        base.AttachActor(actor, needLoadEffect, useMeshSimplify);
        card.SetupShadow(-1, -1, 0);
        if (BattlePlayer.Instance != null && BattlePlayer.Instance.lightController != null) BattlePlayer.Instance.lightController.SwitchLight(2);
    }

    public virtual void AttachSummonActor(GameObject actor, bool needLoadEffect)
    {
        summonCard = CardOf(actor);
        summonCard.SetupTransform(aligmentBounds, transform, order);
        if (needLoadEffect) summonCard.LoadStandEffect();
    }

    public override void AttackTrigger(string animStr, bool loop, string loopStr)
    {
        base.AttackTrigger(animStr, loop, loopStr);
        Trigger(summonCard, animStr, loop, loopStr);
    }

    public override void InitAnimatior()
    {
        base.InitAnimatior();
        Calm(summonCard);
    }

    public override void Reset()
    {
        base.Reset();
        if (summonCard != null) summonCard.Reset();
    }

    public override void DettachActor()
    {
        StopTasks();
        base.DettachActor();
        DettachSummon();
    }

    public void DettachSummon()
    {
        LetGo(summonCard);
        summonCard = null;
    }

    public override void PlayShowUIEffect(GameObject effectObjdect)
    {
        base.PlayShowUIEffect(effectObjdect);
        // The stand effect comes this way too, and would take itself away.
        if (card != null && effectObjdect == card.standEffectObject) return;
        if (!isApplyOffset || !effectObjdect.TryGetComponent(out TimelineDirector director)) return;
        if (card != null) card.UnloadStandEffect();
        StartTask(PlayTimeline(director));
    }

    /// <summary>Brings the stand effect back shortly before the timeline ends. A shorter timeline leaves it away.</summary>
    public IEnumerator PlayTimeline(TimelineDirector director)
    {
        director.Play();
        if (director.timeline == null) yield break;
        double maxDuring = director.duration, curDuring = director.time;
        if (maxDuring <= double.Epsilon || showEndOffset <= 0 || maxDuring - curDuring <= showEndOffset) yield break;
        while (maxDuring - curDuring > showEndOffset)
        {
            // After the end, which a long frame may jump to, the time is back at the start.
            if (director == null || !director.isPlaying || director.time < curDuring) break;
            curDuring = director.time;
            yield return null;
        }
        if (card != null) card.LoadStandEffect();
    }

    public void SetMaskScale(Vector2 scale) => Log.Error("UIActorNode.SetMaskScale() function is abandoned！");
    public void SetMaskEnable(bool enable) => Log.Error("UIActorNode.SetMaskEnable() function is abandoned！");
    public void SetEffectEnable(bool enable) => Log.Error("UIActorNode.SetEffectEnable() function is abandoned！");
    public void RealesTexure() { }
}
