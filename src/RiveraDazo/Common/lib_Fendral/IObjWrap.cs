/*
 * Lets JsonToValue and ValueToJson use a wrapper without knowing its type argument.
 */
namespace RiveraDazo.lib_Fendral;

public interface IObjWrap
{
    object GetObj();
    void SetObj(object value);
}
