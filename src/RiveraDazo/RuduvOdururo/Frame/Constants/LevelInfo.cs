/*
 * Holds one level's row; its texts are null until filled.
 */
namespace RuduvOdururoEnter.Constants;

[Serializable]
public class LevelInfo
{
    public int id;
    public string target, describe, tip;
    public int sceneId, tipGun, bullet, runBullet, killPeople, overTime;
}
