/*
 * Fades the background and all actors but one between their normal look and grey. Play picks the
 * actor and the direction; then each call of IsPlaying moves the fade one step and draws it, so it
 * stands still when nobody asks. Stop takes the grey away at once and stops the sub-episode too,
 * while Clear also hands that back to the factory.
 */
namespace Ostrel.Battle;

/// <summary>Greys all but one actor, or ends that.</summary>
[ScriptSlots]
public class EpisodeHighLight : Episode
{
    public bool IsHighLight;
    public uint caster;
    public Role targetRole;

    /// <summary>The grey still moves.</summary>
    public bool isChanging;

    /// <summary>How grey the others are: 0 to 1.</summary>
    public float originGrayRote;
    public float targetGrayRote;

    /// <summary>For scripts.</summary>
    public float GrayColor = 0.3f;
    public Episode onShinningAction;

    public override void Play(bool main)
    {
        targetRole = player.GetRole(caster, true);
        isChanging = targetRole is not null;
        // Without the actor nothing turns grey, and IsPlaying answers false at once.
        if (!isChanging) return;
        if (IsHighLight) ActiveHighLight();
        else DeactiveHighLight();
    }

    public void ActiveHighLight()
    {
        (originGrayRote, targetGrayRote) = (0, 1);
        // The fade's ends are set already, so the others still turn grey when the actor has no
        // node; only the trigger and the camera are left out.
        if (targetRole.node == null) return;
        if (targetRole.node.card != null && targetRole.node.card.animator != null) targetRole.node.card.animator.SetTrigger("SkillStart");
        if (player.cameraGroupController != null) player.cameraGroupController.SkillFouces(targetRole.node);
    }

    public void DeactiveHighLight() => (originGrayRote, targetGrayRote) = (1, 0);

    /// <summary>Fades, so the player asks once a frame.</summary>
    public override bool IsPlaying()
    {
        if (!isChanging) return false;
        // Goes a part of the way that is left. With frames of 0.02 seconds that is a tenth: 0
        // becomes 0.1, then 0.19. The clamp keeps a long frame from overshooting.
        originGrayRote += (targetGrayRote - originGrayRote) * Math.Clamp(5 * Clock.deltaTime, 0, 1);
        // The steps shrink as they near the goal, so the last hundredth is jumped. The final value
        // is still drawn below before the answer is false.
        if (MathF.Abs(originGrayRote - targetGrayRote) < 0.01f) (originGrayRote, isChanging) = (targetGrayRote, false);
        ShowGrey(originGrayRote);
        return isChanging;
    }

    void ShowGrey(float grey)
    {
        foreach (Role role in player.roles.Values)
            if (role != targetRole && role.node != null) SetGrayCard(role.node.card, grey);
        // Full grey leaves the background at 0.3 of its brightness, half grey at 0.65.
        float light = 1 - 0.7f * grey;
        player.backgroundLoader.SetColor(new Color(light, light, light, 1));
    }

    public void SetGrayCard(Card card, float value) { if (card != null) card.SetGrayness(value); }

    /// <summary>Nothing begins before the fade has ended.</summary>
    public override bool ShouldWait() => true;

    public override void Stop()
    {
        ShowGrey(0);
        isChanging = false;
        onShinningAction?.Stop();
    }

    public override void AppendSubEpisode(Episode subEpisode, int segment) => onShinningAction = subEpisode;

    public override void Clear()
    {
        player.backgroundLoader.SetColor(Color.white);
        foreach (Role role in player.roles.Values)
        {
            if (role == targetRole) continue;
            if (role.node != null && role.node.card != null) role.node.card.SetGrayness(0);
            else if (!player.silent) Log.Error(string.Format("找不到对象{0}", role.id)); // A battle that is put away has let its cards go before.
        }
        isChanging = false;
        if (onShinningAction is not null)
        {
            onShinningAction.Clear();
            player.factory.DestroyEpisode(onShinningAction);
        }
        (onShinningAction, targetRole) = (null, null);
        base.Clear();
    }

    public override void CollectLoadingTask(List<LoadingTask> taskList)
    {
        taskList.Add(this);
        onShinningAction?.CollectLoadingTask(taskList);
    }
}
