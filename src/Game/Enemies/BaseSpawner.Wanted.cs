namespace Torvane;

public partial class BaseSpawner
{
    /// <summary>Sent into a running battle, beside its waves.</summary>
    public bool isAdditionalWave;
}
