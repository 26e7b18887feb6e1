using System.Collections;
using RiveraDazo.Kits;

namespace MischievousDog;

/// <summary>The rules of a level: one bird after the other, until no dog or no bird is left.</summary>
public partial class MischievousDogBehaviour : MonoSingleton<MischievousDogBehaviour>
{
    const float Poll = 0.5f, StillSpeed = 0.2f, SlowSpeed = 0.6f;

    /// <summary>Birds that the panel and the places of the aiming tip are made for.</summary>
    const int MostBirds = 5;

    public BulletType bulletType;

    /// <summary>Birds not yet launched.</summary>
    public int bulletCount = MostBirds;

    /// <summary>Where the band rests.</summary>
    public Transform startPos;

    /// <summary>Those that are still out of the water.</summary>
    public List<Dog> dogs = new();

    /// <summary>A template for each type.</summary>
    public Bird[] bird = [];

    /// <summary>The one in the band, and the one launched last.</summary>
    public Bird currentBird, lastBird;
    public MischievousDogLevelEnter mischievousDogLevelEnter;
    public Stick stick;

    /// <summary>The parent of the birds.</summary>
    public Transform bulletTransform;

    /// <summary>The parent of what is shown besides: trail, finger, effects.</summary>
    public Transform toolTransform;

    /// <summary>The level is decided: whatever moves stands still.</summary>
    public Action pause;

    /// <summary>At the start; the card at the end counts by them.</summary>
    int allDogs, allBirds;

    /// <summary>When the last bird was launched.</summary>
    int dogsBefore;

    public SoundClip mockClip;

    public bool isSingleScreen => camLimitX == 0;

    public int GetLevelNum() => MischievousDogEnter.Instance.currentLevelId;

    protected override void OnAwake()
    {
        Input.multiTouchEnabled = false;
        m_camera = transform.parent.GetChild(0).GetComponent<Camera>();
        // The opening pan begins at the far end.
        PlaceCamera(camLimitX);
        (leftPos, rightPos, ropeNode, ropeTipNode) = (stick.leftPos, stick.rightPos, stick.ropeNode, stick.ropeTipNode);
        (lr_l, lr_r, lr_tipL, lr_tipR, tipShadow) = (stick.lr_l, stick.lr_r, stick.lr_tipL, stick.lr_tipR, stick.tipObj);
        (allDogs, allBirds) = (dogs.Count, bulletCount);
    }

    public override void OnEnable() => pause += HideGuildFinger;
    public override void OnDisable() => pause -= HideGuildFinger;

    public override void Start()
    {
        FitScreen();
        mischievousDogLevelEnter = GetComponentInParent<MischievousDogLevelEnter>();
        MakeBird(isSingleScreen);
        trailObj = Copy(trailObj, toolTransform);
        trailObj.SetActive(false);
        dragFinger = Copy(dragFinger, toolTransform);
        dragFinger.gameObject.SetActive(false);
        tipShadow.transform.parent.gameObject.SetActive(false);
        MainPanel.Instance.Init();
        MainPanel.Instance.ShowBirds(allBirds);
        MainPanel.Instance.RefreshHealthImg(bulletCount, (int)bulletType);
        camDragger = m_camera.GetComponent<CamDragger>();
        TeachPull();
        StartTask(Pan());
    }

    void MakeBird(bool canMove)
    {
        currentBird = Copy(bird[(int)bulletType], bulletTransform);
        currentBird.CanMove = canMove;
    }

    /// <summary>A bird has left the band.</summary>
    public void BirdFly()
    {
        lastBird = currentBird;
        if (lastBird is Bomb) camDragger.Active(false);
        bulletCount--;
        dogsBefore = dogs.Count;
        MainPanel.Instance.RefreshHealthImg(bulletCount, (int)bulletType);
        ClearTips();
        // A bomb that lies there may still be tapped.
        if (bulletCount == 0 && lastBird is not Bomb) StartTask(Mocked());
    }

    /// <summary>The last bird lies there and nothing falls any more: nobody has to wait until it is gone.</summary>
    IEnumerator Mocked()
    {
        Bird last = lastBird;
        for (int still = 0; still < 2; still = last.flying || last.rg.velocity.magnitude > SlowSpeed || CheckDogMove() ? 0 : still + 1)
        {
            yield return Wait.Seconds(Poll);
            if (last == null) yield break;
        }
        if (dogs.Count == 0) yield break;
        if (dogs.Count == dogsBefore) Mock();
        dogsBefore = 0;
        AgainButton.Remind();
    }

    public void NextBird()
    {
        if (bulletCount <= 0) return;
        MakeBird(true);
        camDragger.Active(true);
    }

    /// <returns>False while the level goes on.</returns>
    public bool CheckFinish(bool isDogDie)
    {
        if (!isDogDie && dogs.Count > 0 && dogs.Count == dogsBefore) Mock();
        if (dogs.Count > 0 && bulletCount != 0)
        {
            StartTask(SettleAndReturn());
            return false;
        }
        if (dogs.Count > 0) StartTask(Lose());
        else if (isDogDie) StartTask(Win());
        return true;
    }

    /// <summary>The bird has missed.</summary>
    void Mock()
    {
        foreach (Dog dog in dogs) dog.Mock();
        AudioManager.Instance.PlaySeSound(mockClip, 0.7f);
    }

    public bool CheckDogMove() => dogs.Any(static d => d.rb.velocity.magnitude > StillSpeed);

    IEnumerator Settled()
    {
        yield return Wait.Seconds(1);
        while (CheckDogMove() || lastBird != null) yield return Wait.Seconds(Poll);
    }

    IEnumerator SettleAndReturn()
    {
        yield return Settled();
        // The feast stands where the camera is.
        if (dogs.Count == 0) yield break;
        yield return null;
        if (isOpenTip) ShowTips();
        if (!camDragger.isClickDown) MoveCamera(0, 1.5f);
    }

    IEnumerator Lose()
    {
        yield return Settled();
        // The last dog may have gone under meanwhile.
        if (dogs.Count == 0) yield break;
        GameFinish();
        mischievousDogLevelEnter.OnFail();
    }

    IEnumerator Win()
    {
        MischievousDogEnter.Instance.Celebrate();
        yield return Wait.Seconds(1);
        GameFinish();
        mischievousDogLevelEnter.OnWin();
    }

    public void GameFinish()
    {
        camDragger.Active(false);
        MainPanel.Instance.HideSlider();
        StopCamera();
        MischievousDogEnter game = MischievousDogEnter.Instance;
        (game.reached, game.goal, game.moves) = (allDogs - dogs.Count, allDogs, allBirds - bulletCount);
    }
}
