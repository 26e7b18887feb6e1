// Shared classes that the game with the dolls has in a way of its own.
using Board = RiveraDazo.Kits.ZivaraRurizu;

namespace ZivaraRurizuMiniGame;

public class GameConfig : Board.GameConfig;
public class Hanger : Board.Hanger;
public class HangerManager : Board.HangerManager;
public class RopePlugger : Board.RopePlugger;
public class RopeChecker : Board.RopeChecker;
public class MenuAddHanger : Board.MenuAddHanger;
public class MenuEditor : Board.MenuEditor;
