/// <summary>What decides how much a machine can do. Frequency in megahertz, memory in megabytes.</summary>
public readonly record struct DeviceFacts(int frequency, int processors, int memory, int graphicsMemory, int shaderLevel, bool hasAllFeatures)
{
    // A desktop's card has what a phone's best ones have; its memory cannot be asked. Without a card there is none.
    const int CardMemory = 2048, CardShaders = 45;

    public static DeviceFacts Read() => new(Device.processorFrequency, Device.processorCount, Device.totalMemory,
        Device.drawsInSoftware ? 0 : CardMemory, CardShaders, hasAllFeatures: true);

    public eDeviceLevel Rate() =>
        frequency == 0 ? eDeviceLevel.Unknow
        : hasAllFeatures && Has(2500, 8, 6144, 2048, 30) ? eDeviceLevel.High
        : Has(2000, 4, 4096, 1024, 20) ? eDeviceLevel.Medium
        : Has(1500, 2, 2048, 512, 10) ? eDeviceLevel.Low
        : eDeviceLevel.VeryLow;

    bool Has(int frequency, int processors, int memory, int graphicsMemory, int shaderLevel) =>
        this.frequency >= frequency && this.processors >= processors && this.memory >= memory && this.graphicsMemory >= graphicsMemory && this.shaderLevel >= shaderLevel;
}
