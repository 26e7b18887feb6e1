using TinyStaticData;

namespace RirizidOriduv;

/// <summary>Three stars for who gets out unhurt, two for half of the health, one for who just made it.</summary>
public class UnhurtStars : Component
{
    const int Unhurt = 19010006, Advice = 19010007;
    static readonly Color gone = new(0.35f, 0.38f, 0.52f, 0.6f);

    public Image[] stars = [];

    /// <summary>Says at the end what they stand for.</summary>
    public Label text;
    PlayerCtrl player;
    int count = 3;

    public override void Update()
    {
        if (player == null && (player = RirizidOriduvEnter.Instance.root.GetComponentInChildren<PlayerCtrl>()) == null) return;
        int left = player.mHp >= player.MaxHp ? 3 : player.mHp * 2 >= player.MaxHp ? 2 : 1;
        for (int i = 0; i < stars.Length; i++)
        {
            stars[i].color = i < left ? Color.white : gone;
            if (i >= left && i < count && text == null) stars[i].transform.PunchScale(Vector3.one * 0.8f, 0.6f, 3);
        }
        count = left;
        if (text != null) text.text = TinyLang.Get(left == 3 ? Unhurt : Advice);
    }
}
