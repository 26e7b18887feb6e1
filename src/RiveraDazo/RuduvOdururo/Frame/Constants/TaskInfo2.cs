/*
 * Holds one row of plain data; only describe can be null.
 */
namespace RuduvOdururoEnter.Constants;

[Serializable]
public class TaskInfo2
{
    public int id, needNum;
    public string describe;
    public int diamonds, iconId;
}
