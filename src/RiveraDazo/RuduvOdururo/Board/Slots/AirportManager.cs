using RiveraDazo.Kits;
using System.Collections;

namespace RuduvOdururoEnter;

/// <summary>The board on which guns are merged, and what falls onto it.</summary>
public class AirportManager : LevelPart<AirportManager>
{
    /// <summary>Seconds between two gifts, and between two of a shower.</summary>
    const float GiftPause = 90, AirdropPause = 0.25f;

    public LayoutBox layoutBox;

    /// <summary>Copied for each further place.</summary>
    public Box boxItem;

    /// <summary>Seconds since the last gift, and since the last one of a shower.</summary>
    public float elapse, airdropTime;

    public LayoutBox layoutBoxes => layoutBox;

    public override void Update()
    {
        AppData data = AppData.Instance;
        airdropTime += Clock.deltaTime;
        if (data.airdropCount > 0 && airdropTime > AirdropPause)
        {
            airdropTime = 0;
            CreateAirdrop();
        }
        // Kept: it grows until the player has learnt to merge, so that the first gift comes at once.
        elapse += Clock.deltaTime;
        if (elapse <= GiftPause || !BaseGuide.IsDone(GuideId.SynthesisTank)) return;
        elapse = 0;
        CreateGiftBox();
    }

    /// <summary>Builds the board as it was kept.</summary>
    public void LoadAirportInfo()
    {
        // Gifts that arrive write the list anew.
        List<int> kept = new(AppData.Instance.airIds);
        for (int i = 0; i < kept.Count; i++)
        {
            Box box = GetAirport(i);
            box.gameObject.SetActive(true);
            box.SetId(kept[i]);
        }
        layoutBox.RefreshLayout();
    }

    /// <param name="index">One beyond the last at most: that place is made.</param>
    public Box GetAirport(int index)
    {
        if (index >= layoutBox.boxes.Count) CreateAirport();
        Box box = layoutBox.boxes[index];
        box.gameObject.name = "Box" + index;
        return box;
    }

    void CreateAirport() => layoutBox.boxes.Add(Copy(boxItem.gameObject, layoutBox.transform).GetComponent<Box>());

    public void CreateGiftBox() => Deliver(box => box.SetId(-1));

    public void CreateAirdrop() => Deliver(box =>
    {
        box.SetAirdropId(-1);
        AppData.Instance.airdropCount--;
    });

    /// <summary>Callers have looked for a free place.</summary>
    public void BuyPlaneGiftBox(int level) => Deliver(box => box.SetBuyPlaneId(level));

    void Deliver(Action<Box> gift)
    {
        Box box = layoutBox.GetEmptyBox();
        if (box == null) return;
        gift(box);
        SaveAirInfo();
    }

    /// <summary>A gun without a wrapping. Kept: true also when there is no place.</summary>
    public bool CreatePlane(int level)
    {
        Box box = layoutBox.GetEmptyBox();
        if (box != null) box.SetId(level);
        SoundManager.Instance.Play(SoundId.BuyTank);
        OutTime1();
        return true;
    }

    public List<Box> CanMergePlane()
    {
        List<Box> taken = layoutBox.GetNotEmptyBox();
        if (taken is null) Log.Info("空1..");
        return taken;
    }

    public void SaveAirInfo()
    {
        AppData.Instance.airIds = layoutBox.boxes.Select(b => b.kept).ToList();
        MainLayer._instance.OnRefresh();
    }

    /// <summary>Saves in the next frame: what was destroyed in this one still lies in its place.</summary>
    public void OutTime1() => StartTask(OutTime2());

    IEnumerator OutTime2()
    {
        yield return null;
        SaveAirInfo();
    }

    public void ShowEffectNewPlane() { }
}
