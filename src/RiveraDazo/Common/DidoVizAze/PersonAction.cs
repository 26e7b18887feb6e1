/*
 * Lists what a person may be doing; PersonTypeData starts with stand.
 */
namespace vusk.DidoVizAze;

public enum PersonAction { stand, walking, run, other }
