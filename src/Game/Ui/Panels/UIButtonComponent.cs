namespace Torvane;

/// <summary>
/// What changes about a <see cref="UIButton"/> from state to state. Each table has an entry for each state; one that is too short changes nothing.
/// </summary>
public abstract class UIButtonComponent : Component
{
    static readonly Color off = new(1 / 3f, 1 / 3f, 1 / 3f);

    public static Color[] StateColors => [off, Color.White, Color.White, Color.White];

    public abstract void SetState(UIButton.STATE state);

    /// <summary>Hands on the entry of a state, where there is one.</summary>
    protected static void Pick<T>(T[] table, UIButton.STATE state, Action<T> use)
    {
        if (table != null && (int)state < table.Length)
            use(table[(int)state]);
    }
}

/// <summary>Changes pictures.</summary>
public class ImageStateButtonComponent : UIButtonComponent
{
    public record ImageState(Image Image, Picture[] Sprites = null, bool[] RaycaseTargets = null,
        Color[] Colors = null, ImageKind[] Types = null, bool[] PreserveAspects = null);

    public ImageState[] Data = [];

    public Image GetImage(int index) => Data.ElementAtOrDefault(index)?.Image;

    public override void SetState(UIButton.STATE state)
    {
        foreach (var data in Data)
        {
            Pick(data.Sprites, state, picture => data.Image.Picture = picture);
            Pick(data.RaycaseTargets, state, takes => data.Image.TakesPresses = takes);
            Pick(data.Colors, state, color => data.Image.Tint = color);
            Pick(data.Types, state, kind => data.Image.Kind = kind);
            Pick(data.PreserveAspects, state, keeps => data.Image.KeepAspect = keeps);
        }
    }
}

/// <summary>Signs on a button that come and go apart from its state.</summary>
public class Type4ButtonComponent : UIButtonComponent
{
    public Image IndicatorImage, LockingImage, BlockRaycastImage;

    public override void SetState(UIButton.STATE state) { }

    public void SetIndicator(bool isShown) => IndicatorImage.Host.SetActive(isShown);

    public void SetLocking(bool isShown) => LockingImage.Host.SetActive(isShown);

    /// <summary>Keeps presses from the button.</summary>
    public void SetBlockRaycast(bool isShown) => BlockRaycastImage.Host.SetActive(isShown);
}
