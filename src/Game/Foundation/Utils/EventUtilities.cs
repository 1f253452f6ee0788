namespace Torvane.Torm.Utilitys;

/// <summary>Announces each press of the pointer, wherever it lands.</summary>
public sealed class EventUtilities : Component
{
    /// <summary>Told the button: 0, as there is just one finger.</summary>
    public static event Action<int> OnMouseClick;

    protected override void OnFrame()
    {
        if (Input.PointerDown)
            OnMouseClick?.Invoke(0);
    }
}
