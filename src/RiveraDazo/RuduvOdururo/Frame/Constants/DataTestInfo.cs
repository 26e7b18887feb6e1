/*
 * Holds one row of plain data; s stays null until filled.
 */
namespace RuduvOdururoEnter.Constants;

[Serializable]
public class DataTestInfo
{
    public int id, t;
    public List<string> s;
}
