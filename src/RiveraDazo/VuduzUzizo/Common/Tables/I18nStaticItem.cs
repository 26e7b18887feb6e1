/*
 * Turns one line into fields; it needs ten cells, the first a whole number.
 */
namespace vuskVuduzUzizo.Scripts.Common;

public class I18nStaticItem(List<string> cells)
{
    public int Id = int.Parse(cells[0]);
    public string Key = cells[1], ZhCn = cells[2], EnUs = cells[3], ZhTw = cells[4], HiIn = cells[5], EsEs = cells[6], PtPt = cells[9];
}
