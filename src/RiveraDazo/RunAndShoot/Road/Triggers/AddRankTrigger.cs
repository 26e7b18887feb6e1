/*
 * At the hero's first entry, puts CurRank into the floor text and shows it.
 */
namespace RunAndShootEnter;

/// <summary>Tells which floor begins.</summary>
public class AddRankTrigger : OnceTrigger
{
    protected override void Reach() => ShowDynamicTextMgr.Instance.ShowRankHint(string.Format(RunAndShootEnter.Instance.floor, SceneControl.Instance.CurRank));
}
