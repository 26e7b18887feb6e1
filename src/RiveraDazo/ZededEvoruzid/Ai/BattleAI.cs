namespace ZizedOzoziru.QoppGame;

/// <summary>One step of a target's script.</summary>
public abstract class BattleAI
{
    protected bool _isRepeat, _isDone;

    /// <summary>Seconds that it has run.</summary>
    protected float _elapsed;

    /// <summary>None before its first run.</summary>
    protected GameObject _target;

    public virtual void Step(float dt) => _elapsed += dt;

    /// <summary>The script begins anew.</summary>
    public virtual void Reset() => (_elapsed, _isDone) = (0, false);

    /// <summary>Only before its first run.</summary>
    public virtual void StartWithTarget(GameObject target) => _target = target;

    /// <summary>A knife has hit the target, and it lives.</summary>
    public virtual void ToBeHitted() { }

    public bool IsDone() => _isDone;
    public GameObject GetTarget() => _target;

    /// <summary>Where the target first stood, in its parent's space.</summary>
    protected Vector3 SpawnPlace() => _target.GetComponent<BattleTargetConfig>().Exists(out BattleTargetConfig config) ? config.targetItem.position : Vector3.zero;

    /// <summary>Shows something beside the target for two seconds.</summary>
    /// <param name="at">In the world.</param>
    protected void ShowEffect(string template, Vector3 at)
    {
        if (template.Length > 0) KnifeHits.ShowEffect(_target.transform.parent, at, template, 2);
    }
}
