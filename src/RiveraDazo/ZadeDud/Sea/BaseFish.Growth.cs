namespace RiveraDazo.ZadeDud;

public partial class BaseFish
{
    /// <summary>What each growth adds to the room before the player.</summary>
    const float MoreRoom = 0.4f;
    const float Turning = 0.1f, Zooming = 0.2f;

    /// <summary>Bubbles that come so soon after one another sound higher and higher.</summary>
    const float Thirst = 0.5f;
    const int Highest = 24;
    float lastSip;
    int sips;

    public int currentBasicFight => _data.BasicFight;
    public int nextBasicFight => _data.evoluteNum;
    public int GetCurrentFight() => _data.BasicFight;
    public bool CompareFightNum(int otherFightNum) => otherFightNum < _data.BasicFight;

    /// <summary>It has drunk a bubble. Enemies grow by that, too.</summary>
    public void AddFightWithBubble()
    {
        _data.currentDisplayFight = ++_data.BasicFight;
        currentfight.SetNumWithOne(_data.BasicFight);
        if (FishType == FishType.Player)
        {
            referee.UpdateProgress(_data.currentDisplayFight);
            Plip();
        }
        if (_data.BasicFight >= _data.evoluteNum) Evolute();
    }

    void Plip()
    {
        float since = Clock.time - lastSip;
        // Of two in one moment only one is heard.
        if (since < 0.04f) return;
        sips = since > Thirst ? 0 : Math.Min(sips + 1, Highest);
        lastSip = Clock.time;
        Managers.sounds.PlaySfxForAWhile("Bubble_plip", 0.4f, 1 + sips * 0.035f);
    }

    public void AddFightNum(int num)
    {
        SetFightNum(_data.BasicFight + num);
        if (num == 1) currentfight.SetNumWithOne(_data.BasicFight);
    }

    public void SetFightNum(int num)
    {
        _data.BasicFight = num;
        if (FishType == FishType.Player && num >= _data.evoluteNum) Evolute();
    }

    public void UpdateDisplayFight()
    {
        _data.currentDisplayFight = _data.BasicFight;
        // Who has eaten the player has earned no coin.
        currentfight.SetNum(_data.BasicFight, FishType == FishType.Player);
        if (FishType == FishType.Player) referee.UpdateProgress(_data.currentDisplayFight);
    }

    /// <summary>It bursts into the next body, or into a later one if its number is high enough.</summary>
    public void Evolute()
    {
        if (_data.NextID == 0 || isBossProgress) return;
        level++;
        BubbleConfig next = referee.GetFishDataByID(_data.NextID);
        for (; _data.BasicFight > next.evoluteNum && next.NextID != 0; level++) next = referee.GetFishDataByID(next.NextID);
        SetData(next.ID);
        bool isPlayer = FishType == FishType.Player;
        if (isPlayer)
        {
            Managers.Feel(HapticType.RigidImpact);
            Managers.Play("Bubble_FishGrow");
            transform.TweenRotation(Vector3.zero, Turning);
        }
        int before = stops;
        body.transform.TweenScale(_data.Scale, Turning).OnEnd(() =>
        {
            // Enemies grow where they are: only the player's growth moves the camera.
            if (!isPlayer || isBossProgress) return;
            Managers.cameras.ZoomWith2D(referee.GetCurrenLevelZoomSize(level), Zooming, () => { if (before == stops) SwitchToMove(); });
            Managers.cameras.follower.follow_offSet.x += MoreRoom;
        });
        TakeSizes();
    }
}
