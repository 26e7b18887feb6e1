namespace DovoriDozezoriEnter;

/// <summary>The panel with what money can raise: what there is, what the next level adds, its price, and the level last shown.</summary>
[Serializable]
public class UpInfo
{
    public Label nowAtk, addAtk, upAtkMoneyText;
    public int upAtkMoney;

    /// <summary>For money, and for a film.</summary>
    public List<GameObject> upAtkBtnList = new();
    public int _atkLv;

    public Label nowHp, addHp, upHpMoneyText;
    public int upHpMoney;
    public List<GameObject> upHpBtnList = new();
    public int _hpLv;

    public Label nowOffLine, upOffLineMoneyText;
    public List<GameObject> upOffLineBtnList = new();
    public int upOffLineMoney, _offLineLv;
    public ClipPlayer upAnim;
}
