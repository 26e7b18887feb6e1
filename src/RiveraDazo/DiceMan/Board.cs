namespace DiceMan;

/// <summary>What both sides push: it slides towards the weaker one and carries the places where men stand.</summary>
public class Board : MonoSingleton<Board>
{
    /// <summary>Places in a row. The one before place i is i - 16.</summary>
    const int Row = 16;

    /// <summary>So many pushers can't be stopped any more.</summary>
    const int Overwhelming = 48;
    const float OverwhelmingSpeed = 5, Far = 50;

    /// <summary>Its first child holds the player's places, the second the rival's.</summary>
    public Transform characterPosParent;
    public Transform playerTransPosParent, aiTransPosParent;
    public Body rb;

    /// <summary>Places of a side.</summary>
    public int count;

    /// <summary>Whether a place is taken, and by what kind of man.</summary>
    public readonly Dictionary<Transform, (bool isUse, CharacterType type)> playerEmptyPosDic = new(), AIEmptyPosDic = new();

    int playerArearPushForce, playerArearPullForce, aIArearPushForce, aIArearPullForce;

    public int PlayerArearPushForce { get => playerArearPushForce; set => playerArearPushForce = Math.Max(0, value); }
    public int PlayerArearPullForce { get => playerArearPullForce; set => playerArearPullForce = Math.Max(0, value); }
    public int AIArearPushForce { get => aIArearPushForce; set => aIArearPushForce = Math.Max(0, value); }
    public int AIArearPullForce { get => aIArearPullForce; set => aIArearPullForce = Math.Max(0, value); }

    /// <summary>How many push for each side, in either half.</summary>
    public int ownForce => PlayerArearPushForce + AIArearPullForce;
    public int rivalForce => AIArearPushForce + PlayerArearPullForce;

    static DiceManManager manager => DiceManManager.Instance;

    Dictionary<Transform, (bool isUse, CharacterType type)> Places(AreaState areaState) => areaState == AreaState.PlayerArea ? playerEmptyPosDic : AIEmptyPosDic;
    Transform PlacesParent(AreaState areaState) => areaState == AreaState.PlayerArea ? playerTransPosParent : aiTransPosParent;

    public void Init()
    {
        manager.DiceManGameOver += OnDiceManGameOver;
        rb = GetComponent<Body>();
        (playerTransPosParent, aiTransPosParent) = (characterPosParent.GetChild(0), characterPosParent.GetChild(1));
        count = playerTransPosParent.childCount;
        for (int i = 0; i < count; i++)
        {
            foreach (AreaState half in new[] { AreaState.PlayerArea, AreaState.AIArea })
            {
                Transform place = PlacesParent(half).GetChild(i);
                Places(half)[place] = (false, CharacterType.Normal);
                place.gameObject.AddComponent<EmptyPos>().Init(i);
            }
        }
        PlayerArearPushForce = PlayerArearPullForce = AIArearPushForce = AIArearPullForce = 0;
    }

    /// <summary>The free places of a half, front row first, and in a row the nearest first.</summary>
    IEnumerable<Transform> Free(Vector3 pos, AreaState areaState) => Places(areaState).Where(place => !place.Value.isUse).Select(place => place.Key)
        .OrderBy(place => areaState == AreaState.PlayerArea ? -place.localPosition.z : place.localPosition.z).ThenBy(place => Math.Abs(place.position.x - pos.x));

    /// <summary>Gives a man a place near a point; null when none is free.</summary>
    public Transform GetEmptyPos(Vector3 pos, AreaState areaState, CharacterController characterController)
    {
        if (characterController.characterType == CharacterType.Big) return FindBigTypeCharacterTargetTrans(pos, areaState, characterController);
        Transform place = Free(pos, areaState).FirstOrDefault(place => place.childCount == 0);
        if (place != null) Take(place, characterController);
        return place;
    }

    /// <summary>Two neighbouring places, for a big man: he stands between them.</summary>
    public Transform FindBigTypeCharacterTargetTrans(Vector3 pos, AreaState areaState, CharacterController characterController)
    {
        List<Transform> free = [.. Free(pos, areaState)];
        for (int i = 0; i < free.Count; i++)
            for (int j = i + 1; j < free.Count && free[j].localPosition.z == free[i].localPosition.z; j++)
                if (Math.Abs(free[i].position.x - free[j].position.x) < 2) return Between(free[i], free[j], characterController);
        return null;
    }

    Transform Between(Transform first, Transform second, CharacterController man)
    {
        Transform middle = new GameObject("Between").transform;
        middle.SetParent(first.parent);
        middle.SetPose((first.position + second.position) / 2, first.rotation);
        Take(first, man);
        Take(second, man);
        (man.occupyOriginTransform1, man.occupyOriginTransform2) = (first, second);
        return middle;
    }

    void Take(Transform place, CharacterController man)
    {
        Places(man.areaState)[place] = (true, man.characterType);
        place.GetComponent<EmptyPos>().characterController = man;
    }

    /// <summary>The free place nearest to the board beyond a point. Kept; nothing asks for it.</summary>
    public Transform GetEmptyPosInZ(Vector3 pos, AreaState areaState, CharacterType characterType)
    {
        Transform place = Free(pos, areaState).FirstOrDefault(place => areaState == AreaState.PlayerArea ? place.position.z > pos.z : place.position.z < pos.z);
        if (place != null) Places(areaState)[place] = (true, characterType);
        return place;
    }

    /// <summary>Does nothing for what is no place.</summary>
    public void SetTransformIsEmpty(Transform _transform, AreaState areaState, bool isUse)
    {
        if (_transform == null || !Places(areaState).ContainsKey(_transform)) return;
        Places(areaState)[_transform] = (isUse, CharacterType.Null);
        _transform.GetComponent<EmptyPos>().characterController = null;
    }

    /// <summary>A man keeps the place on which he stands.</summary>
    public void Keep(CharacterController man)
    {
        foreach (Transform place in man.places)
            if (Places(man.areaState).ContainsKey(place)) Take(place, man);
    }

    /// <summary>Slides on with the forces of now.</summary>
    public void BoardMove()
    {
        Log.Info("PlayerArearPushForce:+++" + PlayerArearPushForce + "------AIArearPushForce:+++" + AIArearPushForce);
        Tweens.Stop(transform);
        int net = ownForce - rivalForce;
        if (PlayerArearPushForce >= Overwhelming) Slide(manager.playerWinNumber + 1, OverwhelmingSpeed);
        else if (AIArearPushForce >= Overwhelming) Slide(manager.aiWinNumber - 1, OverwhelmingSpeed);
        else if (net != 0) Slide(Far * Math.Sign(net), manager.boardMoveCoefficient * Math.Abs(net));
    }

    void Slide(float z, float speed) => transform.TweenPositionAxis(2, z, speed).BySpeed().Ease(Ease.Linear);

    /// <summary>Whoever has a free place before him goes there: one row for each call.</summary>
    public void NewMoveForward(AreaState _areaState)
    {
        Dictionary<Transform, (bool isUse, CharacterType type)> places = Places(_areaState);
        Transform parent = PlacesParent(_areaState);
        Transform Ahead(Transform place) => parent.GetChild(place.siblingIndex - Row);
        for (int i = 0; i < count; i++)
        {
            Transform place = parent.GetChild(i);
            CharacterController man = place.GetComponent<EmptyPos>().characterController;
            if (!places[place].isUse || man == null) continue;
            if (man.characterType == CharacterType.Big)
            {
                (Transform first, Transform second) = (man.occupyOriginTransform1, man.occupyOriginTransform2);
                // Kept: place 16 counts as the front.
                if (first.siblingIndex <= Row)
                {
                    first.GetComponent<EmptyPos>().characterController = second.GetComponent<EmptyPos>().characterController = null;
                    if (_areaState == AreaState.AIArea) Log.Info("???????");
                }
                else if (!places[Ahead(first)].isUse && !places[Ahead(second)].isUse) CBig_Move(first, second, Ahead(first), Ahead(second), man);
                continue;
            }
            if (_areaState == AreaState.PlayerArea) Log.Info("-----------------------");
            if (i >= Row && !places[Ahead(place)].isUse) CNormal_Move(place, Ahead(place), man);
        }
    }

    void CBig_Move(Transform lastOccupyOriginTransform1, Transform lastOccupyOriginTransform2, Transform targetOccupyOriginTransform1, Transform targetOccupyOriginTransform2, CharacterController ch)
    {
        SetTransformIsEmpty(lastOccupyOriginTransform1, ch.areaState, false);
        SetTransformIsEmpty(lastOccupyOriginTransform2, ch.areaState, false);
        ch.CharacterToBoard(Between(targetOccupyOriginTransform1, targetOccupyOriginTransform2, ch), ch.areaState, false);
    }

    void CNormal_Move(Transform nowParent, Transform targetT, CharacterController _ch)
    {
        SetTransformIsEmpty(nowParent, _ch.areaState, false);
        Take(targetT, _ch);
        _ch.CharacterToBoard(targetT, _ch.areaState, false);
    }

    /// <summary>The losers sink with the board; the winners' places stay.</summary>
    public void OnDiceManGameOver(DiceManGameState diceManGameState)
    {
        Tweens.Stop(transform);
        if (diceManGameState == DiceManGameState.Pause) return;
        (diceManGameState == DiceManGameState.Win ? playerTransPosParent : aiTransPosParent).SetParent(transform.parent);
        transform.TweenPositionAxis(1, -20, 1);
    }

    public override void OnDestroy()
    {
        foreach (Transform moving in new[] { transform, playerTransPosParent, aiTransPosParent }) Tweens.Stop(moving);
        manager.DiceManGameOver -= OnDiceManGameOver;
    }
}
