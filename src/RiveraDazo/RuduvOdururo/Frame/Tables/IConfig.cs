/*
 * Contract for tables that are refilled from headings and rows of text cells.
 */
namespace RuduvOdururoEnter;

public interface IConfig
{
    void ReSetData(List<string> headContents, List<List<string>> data);
}
