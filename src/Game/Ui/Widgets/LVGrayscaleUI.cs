namespace Torvane;

/// <summary>Takes the colours from a part of the interface, as from something that the player does not own.</summary>
public class LVGrayscaleUI : Component
{
    static readonly Color dim = new(0.65f, 0.65f, 0.65f);

    /// <summary>0 leaves all as it is, 1 is grey.</summary>
    public float _Amount;

    /// <summary>The parts below it turn grey as well.</summary>
    public bool haveChild = true;

    /// <summary>Texts are dimmed besides.</summary>
    public bool haveText;

    public float GetValue() => _Amount;

    public void SetValue(float amount)
    {
        _Amount = amount;
        var look = amount == 0 ? null : new Look { Grey = amount };
        foreach (var image in Parts<Image>())
            image.Look = look;
        foreach (var label in Parts<Label>())
        {
            label.Look = look;
            if (haveText && amount > 0)
                label.Tint = dim;
        }
    }

    protected override void OnWake() => SetValue(_Amount);

    List<T> Parts<T>() where T : Component
    {
        var parts = new List<T>();
        if (haveChild)
            InChildren(parts);
        else if (Get<T>() is { } own)
            parts.Add(own);
        return parts;
    }
}
