/*
 * Tells apart the props that CProps carries in its propsType.
 */
namespace RiveraDazo.ZadeDud.EatFish;

public enum EPropsType { Magnet }
