/*
 * Shows one level's number on an icon and marks whether the player has come that far; the present
 * level itself counts as reached.
 */
namespace StackLadderEnter;

public class LevelIconProxy(GameObject go)
{
    public GameObject go = go;
    public GameObject imgArrive = go.transform.Find("arrive").gameObject, imgNotArrive = go.transform.Find("notArrive").gameObject;
    public Label txtLv = Util.GetChildControl<Label>(go, "Text");
    public int m_lv;

    /// <summary>Of the present level.</summary>
    public float selectScale = 1.25f;

    public void Refresh(int lv, int curLv)
    {
        m_lv = lv;
        txtLv.text = lv.ToString();
        txtLv.gameObject.SetActive(true);
        imgArrive.SetActive(curLv >= lv);
        imgNotArrive.SetActive(curLv < lv);
        // Set on every refresh, so an icon that was the present level shrinks back to 1.
        Util.SetScale(go.transform, lv == curLv ? selectScale : 1);
    }
}
