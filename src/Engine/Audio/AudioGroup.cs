namespace Torvane.Engine;

/// <summary>Sources that share a volume.</summary>
public sealed class AudioGroup(string name)
{
    const float Silence = -80;

    public string Name => name;

    /// <summary>0 is silent, 1 as loud as it was made.</summary>
    public float Volume = 1;

    /// <summary>The same in decibels: 0 as it was made, -80 and below silent.</summary>
    public float Decibels
    {
        get => Volume <= 0.0001f ? Silence : 20 * MathF.Log10(Volume);
        set => Volume = value <= Silence ? 0 : MathF.Pow(10, value / 20);
    }
}
