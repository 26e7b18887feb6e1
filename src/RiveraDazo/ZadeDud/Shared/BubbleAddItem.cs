namespace RiveraDazo.ZadeDud;

/// <summary>A pickup with a number, such as "+20" or "x2".</summary>
public class BubbleAddItem : BaseItem
{
    const float SignAt = 0.25f, DigitAt = 0.75f, Width = 1.2f;

    /// <summary>By digit, and by <see cref="AddItemType"/>.</summary>
    public List<Sprite> numbersSps = new(), otherSps = new();

    /// <summary>The first one shows the sign, the others the digits.</summary>
    public List<SpriteRenderer> SpriteRenderers = new();
    public AddItemType type;
    public int Count;

    public override void Start() => Refresh();

    public void GetData(out int count, out AddItemType type) => (count, type) = (Count, this.type);

    /// <summary>Shows kind and number as they are now.</summary>
    public void Refresh()
    {
        SpriteRenderers[0].sprite = otherSps[(int)type];
        string digits = Count.ToString();
        int shown = LeftSprCount(digits.Length, out List<SpriteRenderer> renderers);
        for (int i = 0; i <= shown; i++)
        {
            if (i > 0) SetNumSp(renderers[i], digits[i - 1] - '0');
            float x = shown == 1 ? i == 0 ? SignAt : DigitAt : Width / shown * i;
            renderers[i].transform.localPosition = new Vector3(x, renderers[i].transform.localPosition.y, 0);
        }
    }

    /// <summary>Shows the sign and so many digits, and hides the rest.</summary>
    public int LeftSprCount(int count, out List<SpriteRenderer> renderers)
    {
        for (int i = 0; i < SpriteRenderers.Count; i++) SpriteRenderers[i].gameObject.SetActive(i <= count);
        renderers = SpriteRenderers.GetRange(0, count + 1);
        return count;
    }

    public void SetNumSp(SpriteRenderer renderer, int targetNum) => renderer.sprite = numbersSps[targetNum];
}
