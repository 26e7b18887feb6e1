/*
 * Places the first men of both camps, keeps four lists of men by camp and half, and starts the
 * taunts. Start takes the men from the pool and lists them; StartCharacterMove must come later,
 * since it finds them through those lists and calls Init on each. A man who looks for a rival then
 * asks GetOtherNearestCharacterPos, which takes the chosen one off his list, and
 * CharacterController.Withdraw puts him back if the runner gives up. CharacterTuant runs beside
 * all this and reads the same lists.
 */
using System.Collections;

namespace DiceMan;

/// <summary>Lines up the first men, knows who stands where, and lets pushers talk.</summary>
[ClassOrder(-1)]
public class CharacterManager : MonoSingleton<CharacterManager>
{
    /// <summary>
    /// Values of x, used in order: three men on the default ground stand at 0, 1.5 and -1.5.
    /// </summary>
    static readonly float[] spawnPositions = [0, 1.5f, -1.5f, 3, -3, 4.5f, -4.5f, 6, -6, 7.5f, -7.5f],
        spawnPositions2 = [-11, -9.5f, -8, 11.5f, 10, 8.5f],
        spawnPositions3 = [-8, -6.5f, -5, 8.5f, 7.5f, 6],
        spawnPositions4_1 = [-8, -6.5f, -5, -3.5f, -2],
        spawnPositions4_2 = [8, 6.5f, 5, 3.5f, 2],
        spawnPositions5 = [-6.5f, -5, -3.5f, 7.5f, 6, 4.5f];

    /// <summary>Of seven: a pusher stays silent.</summary>
    public int characterTauntProbablity = 2;
    /// <summary>
    /// Read in Start, so they must be set before it; at 0 nobody lines up.
    /// </summary>
    public int startPlayerCharacterCount, startAICharacterCount;
    public int startPlayerCharacterPosZ = -4, startAICharacterPosZ = 32;

    /// <summary>Men by camp and half, without those whom a rival runs at.</summary>
    public List<GameObject> PlayercharacterInPlayerAreaList = new(), PlayercharacterInAIAreaList = new(), AIcharacterInPlayerAreaList = new(), AIcharacterInAIAreaList = new();

    static DiceManManager manager => DiceManManager.Instance;

    public override void Start()
    {
        CreateStartCharacter();
        StartTask(CharacterTuant());
    }

    List<GameObject> Men(DiceCamp diceCamp, AreaState areaState) => diceCamp == DiceCamp.Player
        ? areaState == AreaState.PlayerArea ? PlayercharacterInPlayerAreaList : PlayercharacterInAIAreaList
        : areaState == AreaState.PlayerArea ? AIcharacterInPlayerAreaList : AIcharacterInAIAreaList;

    /// <summary>Where the first men stand, so that none begins in a hole.</summary>
    public static (float[] player, float[] ai) StartPlaces(GroundType ground) => ground switch
    {
        GroundType.YiGeDong or GroundType.LiangGeDong or GroundType.LiangGeYuanzhu or GroundType.X or GroundType.NewDiXing9 => (spawnPositions2, spawnPositions2),
        GroundType.NewX or GroundType.NewDiXing3 or GroundType.NewDiXing5 => (spawnPositions3, spawnPositions3),
        GroundType.NewDiXing6 or GroundType.NewDiXing8 => (spawnPositions4_1, spawnPositions4_2),
        GroundType.NewDiXing10 => (spawnPositions5, spawnPositions5),
        _ => (spawnPositions, spawnPositions),
    };

    public void CreateStartCharacter()
    {
        (float[] own, float[] rival) = StartPlaces(manager.groundType);
        // The index wraps round: with 11 places, man 11 gets x = 0 again, the same spot as man 0.
        for (int i = 0; i < startPlayerCharacterCount; i++) LineUp(DiceCamp.Player, AreaState.PlayerArea, own[i % own.Length], startPlayerCharacterPosZ, 0);
        for (int i = 0; i < startAICharacterCount; i++) LineUp(DiceCamp.AI, AreaState.AIArea, rival[i % rival.Length], startAICharacterPosZ, 180);
    }

    void LineUp(DiceCamp camp, AreaState half, float x, float z, float turn)
    {
        GameObject man = PoolManager.Instance.GetCharacter(camp);
        man.transform.localScale = Vector3.one * 1.9f;
        man.transform.SetPose(new Vector3(x, 4, z), Rotation.Euler(0, turn, 0));
        // Listed before Init has run, because StartCharacterMove looks for him there.
        AddCharacterToList(man, camp, half);
    }

    /// <summary>
    /// The game must already be Playing: Init ends in Seek, which returns at once in any other
    /// state and does not ask again.
    /// </summary>
    public void StartCharacterMove()
    {
        foreach ((DiceCamp camp, AreaState half) in new[] { (DiceCamp.Player, AreaState.PlayerArea), (DiceCamp.AI, AreaState.AIArea) })
            foreach (GameObject man in Men(camp, half).ToArray()) man.GetComponent<CharacterController>().Init(half, CharacterType.Normal, camp);
    }

    public void AddCharacterToList(GameObject go, DiceCamp diceCamp, AreaState areaState)
    {
        List<GameObject> men = Men(diceCamp, areaState);
        // A double entry would outlast a single Remove, and two men could then run at the same
        // rival.
        if (!men.Contains(go)) men.Add(go);
    }

    /// <summary>
    /// Needs the camp and half under which he was listed; with others he stays where he is.
    /// </summary>
    public void RemoveCharacterToList(GameObject go, DiceCamp diceCamp, AreaState areaState) => Men(diceCamp, areaState).Remove(go);

    /// <summary>The nearest rival who stands in this half. Nobody else can run at him then.</summary>
    public CharacterController GetOtherNearestCharacterPos(DiceCamp diceCamp, CharacterController character, AreaState areaState)
    {
        List<GameObject> rivals = Men(diceCamp == DiceCamp.Player ? DiceCamp.AI : DiceCamp.Player, areaState);
        // Men who run or fall are no targets. MinBy gives null when nobody is left, and the caller
        // then turns to the board.
        CharacterController nearest = rivals.Where(man => man.activeInHierarchy).Select(man => man.GetComponent<CharacterController>())
            .Where(man => man.characterState is not (CharacterState.Run or CharacterState.Fall))
            .MinBy(man => Vector3.Distance(man.transform.position, character.transform.position));
        // Asking changes the list: the caller has to run at this man or hand him back through
        // AddCharacterToList. Until then he is also left out of the taunts.
        if (nearest != null) rivals.Remove(nearest.gameObject);
        return nearest;
    }

    public IEnumerator CharacterTuant()
    {
        // Nobody pushes before, and the same throws then give the same game.
        while (!manager.playerIsStart) yield return null;
        // Any other state, Pause too, ends the task, and only Start begins it.
        while (manager.diceManGameState == DiceManGameState.Playing)
        {
            foreach ((List<GameObject> men, int back) in new[] { (PlayercharacterInPlayerAreaList, -1), (AIcharacterInAIAreaList, 1) })
            {
                if (men.Count == 0)
                {
                    // With both lists empty, the loop would otherwise turn without ever yielding
                    // and hang the game.
                    yield return null;
                    continue;
                }
                for (int i = 0; i < 2; i++)
                {
                    yield return Wait.Seconds(Chance.Range(1f, 3f));
                    LetOneTalk(men, back);
                }
            }
        }
    }

    /// <summary>One of the last row, whom no other hides. Kept: it is counted there and taken from the head of the list.</summary>
    void LetOneTalk(List<GameObject> men, int back)
    {
        // The sign makes the rearmost row the largest value in either half: for the player, z of
        // -4 and -2 become 4 and 2, so 4 is last.
        List<float> pushers = [.. men.Where(man => man.GetComponent<CharacterController>().characterState == CharacterState.Push).Select(man => man.transform.position.z * back)];
        if (pushers.Count == 0) return;
        float last = pushers.Max();
        // The value of last comes from a man in this list, so the count is at least 1 and the
        // index stays inside the list.
        var man = men[Chance.Range(0, men.Count(man => man.transform.position.z * back == last))].GetComponent<CharacterController>();
        // With 2, the throws 0 to 2 stay silent and 3 to 6 speak.
        if (man.characterTauntText == null) man.CharacterTaunt(characterTauntProbablity);
    }
}
