namespace RiveraDazo.Kits.Vorrik;

/// <summary>When a class has its turn among others.</summary>
public class ScrptsOrderAttribute(EScriptsOrder order, int plus = 0) : ClassOrderAttribute((int)order + plus);
