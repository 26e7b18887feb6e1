/*
 * Offers the next level of each value, priced by the table row whose id is that level. Start hooks
 * up the buttons and fills the view; a click goes through Buy, and only a paid one raises the
 * level and calls FreshView. The costs that FreshView stores are the ones the next click pays.
 */
using System.Globalization;
using TinyStaticData;

namespace RirizidOriduv;

/// <summary>Sells hit points and speed before the level begins.</summary>
public class Upgrade : Component
{
    public GameObject btn_Hp, btn_Speed;
    public Animator ani_Hp, ani_Speed;
    public Label lv_Speed, cost_Speed, lv_Hp, cost_Hp;
    /// <summary>
    /// Written only while a next level exists; at the top they keep the last price, and the button
    /// is hidden.
    /// </summary>
    [NotStored] public int CurCostHp, CurCostSpeed;
    BattleData battleData;
    Color price;

    static readonly Color affordable = new(0.27f, 0.76f, 0.4f), tooDear = new(0.66f, 0.7f, 0.77f);

    public override void Start()
    {
        battleData = DataPool.Get<BattleData>();
        // Kept so that a successful purchase can take back the red of a failed one.
        price = cost_Hp.color;
        btn_Hp.GetComponent<Button>().onClick.AddListener(UpHp);
        btn_Speed.GetComponent<Button>().onClick.AddListener(UpSpeed);
        FreshView();
    }

    /// <summary>
    /// Refreshes both offers after either purchase, because the diamonds spent on one may put the
    /// other out of reach.
    /// </summary>
    public void FreshView()
    {
        RoleUpgradeStatic table = RirizidOriduvEnter.Instance.root.Find("TableData").GetComponent<TableData>().roleUpgrade;
        RoleUpgradeStaticItem next = Show(table, battleData.HpLV + 1, lv_Hp, btn_Hp);
        if (next is not null) cost_Hp.text = (CurCostHp = next.HpCost).ToString(CultureInfo.InvariantCulture);
        next = Show(table, battleData.SpeedLV + 1, lv_Speed, btn_Speed);
        if (next is not null) cost_Speed.text = (CurCostSpeed = next.SpeedCost).ToString(CultureInfo.InvariantCulture);
        btn_Hp.GetComponent<Image>().color = battleData.diamond < CurCostHp ? tooDear : affordable;
        btn_Speed.GetComponent<Image>().color = battleData.diamond < CurCostSpeed ? tooDear : affordable;
    }

    static RoleUpgradeStaticItem Show(RoleUpgradeStatic table, int level, Label shown, GameObject button)
    {
        // Relies on ids running from 1 to Count. With 10 rows, level 9 offers row 10, while level
        // 10 asks for 11, which hides the button and returns null.
        bool isMost = level > table.Count;
        button.SetActive(!isMost);
        shown.text = isMost ? TinyLang.Get(19010005) : TinyLang.Get(19010004) + level.ToString(CultureInfo.InvariantCulture);
        return isMost ? null : table.GetByKey(level);
    }

    bool Buy(int cost, Label shown, Animator animator)
    {
        bool isPaid = battleData.SubDiamond(cost);
        shown.color = isPaid ? price : Color.red;
        if (!isPaid) return false;
        // Time 0 starts the animation from its beginning, even when the previous purchase is still
        // playing it.
        animator.Play("up", 0, 0);
        AudioManager.Instance.audioPlay().AS_UpGrade.Play();
        return true;
    }

    public void UpHp()
    {
        if (!Buy(CurCostHp, cost_Hp, ani_Hp)) return;
        // Raised before FreshView, which reads the level to find the next offer.
        battleData.HpLV++;
        FreshView();
    }

    public void UpSpeed()
    {
        if (!Buy(CurCostSpeed, cost_Speed, ani_Speed)) return;
        battleData.SpeedLV++;
        FreshView();
    }
}
