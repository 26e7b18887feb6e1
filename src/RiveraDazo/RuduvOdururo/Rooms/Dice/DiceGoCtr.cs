namespace RuduvOdururoEnter;

/// <summary>The die. All its faces show what was thrown.</summary>
public class DiceGoCtr : Component
{
    public ClipPlayer ani;
    public DiceItem diceItem;
    public Material mat;

    /// <summary>From one to six.</summary>
    public List<Texture> DiceSprites = new();

    /// <param name="num">From 1.</param>
    /// <param name="act">Runs when it lies still.</param>
    public void DiceRotateAni(int num, Action act)
    {
        mat.mainTexture = DiceSprites[num - 1];
        mat.SetTexture("_EmissionMap", DiceSprites[num - 1]);
        diceItem.DiceItemDis();
        ani.Play("DiceRotate");
        StartTask(UIManager.Instance.AnimListener(ani, "DiceRotate", act));
    }

    /// <summary>Its clip calls this.</summary>
    public void PlayThrowAudio() => SoundManager.Instance.Play(SoundId.DiceThrow);
}
