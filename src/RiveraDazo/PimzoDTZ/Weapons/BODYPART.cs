/*
 * Names the part of the body that was hit, as TakeDamage is told it; NONE is its default.
 */
namespace vuskPimzoDTZEnter;

public enum BODYPART { NONE, HEAD, BODY, LEG_LEFT, LEG_RIGHT, KNEE_LEFT, KNEE_RIGHT }
