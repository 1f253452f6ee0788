namespace Torvane.Engine;

/// <summary>Fades everything below it together, and may keep presses from all of it.</summary>
public sealed class CanvasGroup : Component, ITinted
{
    CanvasGroup above;
    int aboveSeen = -1;

    /// <summary>Grows with each group that comes or goes.</summary>
    internal static int Version { get; private set; }

    public float Alpha { get; set; } = 1;

    Color ITinted.Tint
    {
        get => Color.White.Fade(Alpha);
        set => Alpha = value.A;
    }

    /// <summary>Off, presses pass through everything below it.</summary>
    public bool TakesPresses { get; set; } = true;

    /// <summary>Off, its buttons and other controls do not answer and look so.</summary>
    public bool Interactable { get; set; } = true;

    public float TotalAlpha => Above is null ? Alpha : Alpha * Above.TotalAlpha;

    internal bool AllTakePresses => TakesPresses && (Above?.AllTakePresses ?? true);

    internal bool AllInteractable => Interactable && (Above?.AllInteractable ?? true);

    CanvasGroup Above
    {
        get
        {
            if (aboveSeen != Version + Scenes.TreeVersion)
            {
                aboveSeen = Version + Scenes.TreeVersion;
                above = Transform.Parent?.Host.InParents<CanvasGroup>();
            }
            return above;
        }
    }

    protected internal override void OnWake() => Version++;

    protected internal override void OnDestroyed() => Version++;
}
