/*
 * Lists kinds of person; Man is zero, so PersonTypeData starts with it.
 */
namespace vusk.DidoVizAze;

public enum PersonType { Man, Woman, PoliceMan, PoliceWoMan, White, Player, Other }
