using static IslandVaz.GameDefine;

namespace IslandVaz;

/// <summary>Sends something after his target; where that is gone, to where it stood.</summary>
public abstract class RangedSolider : SoliderBehaviour
{
    /// <summary>Shots leave from here.</summary>
    public Transform mFireTrans;

    protected Vector3 mTargetWhenAtkPos;

    protected abstract void PlaySound();

    public override void OnTriggerAtkEvent()
    {
        base.OnTriggerAtkEvent();
        PlaySound();
        if (Target is { } target) mTargetWhenAtkPos = target.Position;
    }

    /// <summary>Where the shot goes.</summary>
    protected Vector3 Aim() => Target is { IsDead: false } target ? target.Position : mTargetWhenAtkPos;
}
