using System.Collections;
using RiveraDazo.ZadeDud.Vorrik;

namespace RiveraDazo.ZadeDud.EatFish;

public partial class EatFishGameMgr
{
    /// <summary>The enemies that the lesson shows, by their places in the level's list.</summary>
    const int First = 1, Last = 3;
    const float EndCheck = 0.1f;

    /// <summary>Around the fish that the lesson shows, in the world.</summary>
    const float Room = 0.5f;

    [NotStored] public bool isInTut;
    public GameObject TutGo;
    [NotStored] public GameObject currentTut;
    [NotStored] public int currentTutIndex;

    static List<CEatFishFish> enemies => ((EatFishVorqLevel)Managers.levels.curLevel).listEnemy;

    /// <summary>All enemies stand still, and a pointer asks for three taps.</summary>
    public void StartTut()
    {
        currentTutIndex = First;
        player.isInTut = true;
        if (currentTut == null)
        {
            currentTut = Copy(TutGo, Managers.ui.screenCanvas.transform);
            Label text = currentTut.GetComponentInChildren<Label>(true);
            text.text = VorqGame.GetMgr<VorqLocalizeMgr>().GetTranslate("click");
            text.gameObject.SetActive(true);
        }
        foreach (CEatFishFish enemy in enemies)
        {
            enemy.GetComponent<CEatFishAI>().StopSearch();
            (enemy.speed, enemy.canMove, enemy.destination) = (0, false, enemy.transform.position);
        }
        InitTut();
        isInTut = true;
        StartTask(CheckEnd(enemies[Last].transform));
    }

    public void InitTut()
    {
        Transform target = enemies[currentTutIndex].transform;
        currentTut.GetComponent<ZadeDudUIFollow>().Init(target);
        currentTut.SetActive(true);
        VorqGame.GetMgr<EatFishInputMgr>().tutTargetPos = target.position;
    }

    /// <summary>The lesson wants a tap there: all of the fish counts, and a ring around it.</summary>
    public bool IsTaught(Vector2 point) =>
        Vector2.Distance(point, VorqGame.GetMgr<EatFishInputMgr>().tutTargetPos) <= Room || Vector2.Distance(point, enemies[currentTutIndex].GetComponent<Collider2D>().ClosestPoint(point)) <= Room;

    /// <summary>Somebody was eaten.</summary>
    public void StepTut()
    {
        if (currentTutIndex++ >= Last) CloseTut();
        else InitTut();
    }

    IEnumerator CheckEnd(Transform end)
    {
        while (isInTut)
        {
            if (player.transform.position.x >= end.position.x) CloseTut();
            yield return Wait.Seconds(EndCheck);
        }
    }

    public void CloseTut()
    {
        VorqGame.DestroyVorq(currentTut);
        currentTut = null;
        player.isInTut = isInTut = false;
    }
}
