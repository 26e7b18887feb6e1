namespace RiveraDazo.UlvikVadoDira;

/// <summary>The buttons, as a tutorial names them.</summary>
public enum EUIKey { Back, Up, Down, Left, Right, Nothing }
