/*
 * Publishes the board through a static Instance, by which buttons and dialogs such as GunButton,
 * MergeDlg and UpgradeDlg reach it.
 */
namespace RuduvOdururoEnter;

/// <summary>The board on which guns are merged, and what falls onto it.</summary>
public class AirportManager : Component
{
    public static AirportManager Instance;

    public LayoutBox layoutBox;
    public Box boxItem;
    public float elapse, airdropTime;

    public LayoutBox layoutBoxes => layoutBox;

    /// <summary>
    /// Those callers use Instance without a null check, so this must run before the first of them.
    /// </summary>
    public override void Awake() => Instance = this;

    public void LoadAirportInfo() { }
    public Box GetAirport(int index) => null;
    public void CreateGiftBox() { }
    public void CreateAirdrop() { }
    public void BuyPlaneGiftBox(int level) { }
    public bool CreatePlane(int level) => true;
    public List<Box> CanMergePlane() => null;
    public void SaveAirInfo() { }
    public void OutTime1() { }
    public void ShowEffectNewPlane() { }
}
