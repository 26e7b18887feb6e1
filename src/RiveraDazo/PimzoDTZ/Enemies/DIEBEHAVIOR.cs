/*
 * Chooses whether a dying enemy plays out, vanishes or explodes.
 */
namespace vuskPimzoDTZEnter;

public enum DIEBEHAVIOR { NORMAL, DESTROY, BLOWUP }
