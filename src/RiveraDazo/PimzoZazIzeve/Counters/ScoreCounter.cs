/*
 * Behaves as a plain GUICounter and exists so that its class name can be looked up.
 */
namespace ZAZIzeves.Scripts.GameGUI;

public class ScoreCounter : GUICounter;
