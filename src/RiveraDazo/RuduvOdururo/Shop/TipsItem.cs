/*
 * Shows a picture of praise for 1.1 seconds, with a number beside it for index 2. Info sets it up
 * after it leaves the pool, and OnUpdate counts the time down and gives it back.
 */
namespace RuduvOdururoEnter;

/// <summary>Praises a hit and counts those on heads; it goes by itself.</summary>
public class TipsItem : Pooled_BehaviorUnit
{
    const float Shown = 1.1f;

    public Image sprite_Tips;
    public Label text_X, text_Num;
    public float timer = Shown;

    protected override void OnInitFirst()
    {
        sprite_Tips = transform.GetChild(0).GetComponent<Image>();
        text_X = transform.GetChild(1).GetComponent<Label>();
        text_Num = transform.GetChild(2).GetComponent<Label>();
    }

    protected override void OnInitSecond() { }

    /// <param name="fontIndex">Of the praises; 2 counts.</param>
    public void Info(int fontIndex, int num)
    {
        // Pooled items are used again, so the time run down by the last showing has to be filled
        // up.
        timer = Shown;
        bool counts = fontIndex == 2;
        text_X.gameObject.SetActive(counts);
        text_Num.gameObject.SetActive(counts);
        if (counts)
        {
            text_X.font = text_Num.font = RunLayer._instance.TipFonts[2];
            text_Num.text = num.ToString();
        }
        sprite_Tips.sprite = GameInfo._instance.headSprites[fontIndex];
    }

    protected override void OnUpdate()
    {
        timer -= Clock.deltaTime;
        if (timer >= 0) return;
        // It leaves the list of shown tips before it goes back to the pool, so the list does not
        // keep an item that is out of use.
        UIPool.instance.tipsItemList.Remove(this);
        restore();
    }
}
