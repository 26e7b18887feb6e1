namespace ZorarEve;

/// <summary>What floats above a fighter: flag, name and health.</summary>
public class CharacterUI : Component
{
    /// <summary>Health bars of the colours 1, 2 and 3.</summary>
    public Sprite yellowHp, redHp, blueHp;

    /// <summary>Of the same colours.</summary>
    public Sprite nationalFlag1, nationalFlag2, nationalFlag3;
    public Image nationalFlag;
    public Label characterName, residualBloodVolumeText;
    public Image hp;

    public void Init(int team, string name)
    {
        (Sprite bar, Sprite flag) = team switch { 1 => (yellowHp, nationalFlag1), 2 => (redHp, nationalFlag2), 3 => (blueHp, nationalFlag3), _ => (null, null) };
        if (bar != null)
        {
            (hp.sprite, nationalFlag.sprite) = (bar, flag);
            characterName.color = GameManager.Instance.GetTeamColor(team);
        }
        ChangeCharacterName(name);
    }

    /// <param name="rate">A share of the full bar.</param>
    public void ChangeHp(float rate, int residualBloodVolume)
    {
        hp.fillAmount = rate;
        residualBloodVolumeText.text = residualBloodVolume.ToString();
    }

    public void ChangeCharacterName(string name) => characterName.text = name;
}
