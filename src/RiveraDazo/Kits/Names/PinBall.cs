// Shared classes under the names that this game knows them by.
using RiveraDazo.Kits;

namespace PinBall;

public class CsvUtil : CsvUtil<PublicFields>;

public interface IStatic : RiveraDazo.Kits.IStatic;
