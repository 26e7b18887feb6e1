using System.Collections;

namespace vuskPimzoDTZEnter;

/// <summary>Level 1 waits once, until the player throws something or closes the hint.</summary>
public class Tutorial : LevelPart<Tutorial>
{
    /// <summary>Seconds in which the hint shows the whole move; then it can be closed without one, too.</summary>
    public float delayShow = 3;
    public GameObject tutContainer, closeBtn;

    /// <summary>The hint waits for its moment, or is shown.</summary>
    [NotStored] public bool isWorking;

    public override void Start()
    {
        if (GlobalValue.levelPlaying != 1) return;
        isWorking = true;
        tutContainer.SetActive(false);
        closeBtn.SetActive(false);
        StartTask(Show());
    }

    IEnumerator Show()
    {
        FuelBarController fuel = FuelBarController.Instance;
        while (!fuel.canUseGrenade && !fuel.canUseFlameBottle) yield return null;
        yield return MenuManager.Instance.Hint(isShown =>
        {
            tutContainer.SetActive(isShown);
            if (isShown) StartTask(OfferClose());
            else Close();
        }, () => !isWorking);
    }

    IEnumerator OfferClose()
    {
        yield return Wait.RealSeconds(delayShow);
        if (isWorking) ShowCloseButton();
    }

    public void ShowCloseButton() => closeBtn.SetActive(true);

    /// <summary>Time goes on with it.</summary>
    public void Close()
    {
        tutContainer.SetActive(false);
        closeBtn.SetActive(false);
        isWorking = false;
    }
}
