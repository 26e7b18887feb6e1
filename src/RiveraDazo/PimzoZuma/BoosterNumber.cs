/*
 * Keeps a label at the count of one booster, written at the start and again when a change of its
 * id is reported.
 */
using vuskPimzoZadiEnterHallimore;

namespace vuskPimzoZadiEnter;

public class BoosterNumber : Component
{
    public int boosterID;

    public override void Start()
    {
        Utils.onBoosterNumberChanged += Changed;
        Changed(boosterID);
    }

    void Changed(int id)
    {
        if (id == boosterID) gameObject.SetText(Utils.GetBoosterNumber(id).ToString());
    }

    public override void OnDestroy() => Utils.onBoosterNumberChanged -= Changed;
}
