namespace RunAndShootEnter;

/// <summary>A box with dice in it: the run stands still while the player throws them.</summary>
public class MonsterBoxDice : MonsterBox
{
    public override void InitData()
    {
        base.InitData();
        CrossFadeAnimation("show");
    }

    public override void Die(GameObject dieEffect, Action cb, float waitTimer)
    {
        if (isDie) return;
        base.Die(dieEffect, cb, waitTimer);
        SoundSys.Instance.PlaySoundByType(SoundType.BoxExplosion);
        UIMgr.Instance.ShowDlg(UIDlgId.DiceAwardDlg);
        GameMgr.Instance.isPlaying = false;
        SceneControl.Instance.curRank = GameMgr.Instance.CurLevel + 1;
        hero.StopControl();
        // Kept: all monsters are as good as new.
        ActionMgr.Instance.OnUpdateMonsterHpAction?.Invoke();
    }
}
