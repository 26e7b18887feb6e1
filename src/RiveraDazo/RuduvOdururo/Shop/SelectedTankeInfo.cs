/*
 * Holds four whole-number stats that start at 30, 10, 7 and 70.
 */
namespace RuduvOdururoEnter;

[Serializable]
public class SelectedTankeInfo
{
    public int nowBloodVolume = 30, nowTankeHurt = 10, nowShootingSpeed = 7, nowShootingDistance = 70;
}
