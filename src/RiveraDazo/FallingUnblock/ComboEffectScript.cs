namespace FallingUnblock;

public class ComboEffectScript : Component
{
    public Label Number;

    /// <summary>For combos from 1 to 8; longer ones show their number.</summary>
    public List<GameObject> ComboImageList = new();

    public void ShowCombo(int combo)
    {
        for (int i = 0; i < ComboImageList.Count; i++) ComboImageList[i].SetActive(i == combo - 1);
        Number.text = $"Combo x {combo}";
        Number.gameObject.SetActive(combo > 8);
    }
}
