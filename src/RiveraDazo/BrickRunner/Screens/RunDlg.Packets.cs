/*
 * Flies packets from the runner's place on the screen to the money bar, each with its price as
 * text. AddScore calls PlayWoodRedPacket for each board, and Send does the flight. The stack holds
 * the packets that have landed, ready for the next one.
 */
using System.Collections;

namespace BrickRunnerEnter;

/// <summary>Red packets that fly to the money bar, where they are switched on.</summary>
public partial class RunDlg
{
    const float Flight = 1;
    const int Packets = 10;

    public GameObject woodRedPacket;
    public int woodRedPacketPrice = 1;
    readonly Stack<GameObject> _woodRedPacketPool = new();

    public void PlayWoodRedPacket()
    {
        if (!App.IsShowRedPacket() || woodRedPacketPrice <= 0) return;
        Vector2 place = Camera.main.WorldToScreenPoint(PlayerControl.instance.moveObj.position);
        Log.Info("screenPos=" + place);
        Send(OverRunner.OnCanvas(place), woodRedPacketPrice);
    }

    /// <summary>Ten packets that share a price. Nothing calls it.</summary>
    public IEnumerator PlayGetAct(int price)
    {
        for (int i = 0; i < Packets; i++)
        {
            // Whole division drops the rest: a price of 25 sends ten packets of 2, and one below
            // 10 sends zeros.
            Send(new Vector2(0, 640), price / Packets);
            yield return Wait.Seconds(0.02f);
        }
    }

    void Send(Vector2 from, int price)
    {
        // A packet is on the stack only after its flight, so those sent within the same second
        // each need a copy of their own.
        if (!_woodRedPacketPool.TryPop(out GameObject packet)) packet = Copy(woodRedPacket, woodRedPacket.transform.parent);
        packet.SetActive(true);
        var place = (Rectangle)packet.transform;
        place.anchoredPosition = from;
        place.TweenAnchoredPosition(TopMoney.instance.GetPosOfRedPacketOnButtom(), Flight).OnEnd(() =>
        {
            _woodRedPacketPool.Push(packet);
            packet.SetActive(false);
        });
        place.Find("GameObject/Text").GetComponent<Label>().text = price.ToString();
    }
}
