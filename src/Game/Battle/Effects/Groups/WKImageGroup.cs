/*
 * Gives a list of images one alpha or one colour. Setting either property writes to the images at
 * once, while a clip that changes the bare fields is noticed only by UpdateProperties, which runs
 * each frame if autoUpdateProperties is on.
 */
namespace Torvane;

/// <summary>Images that share one colour or one alpha. A clip may drive either.</summary>
public class WKImageGroup : Component
{
    public List<Image> imgs = [];
    public bool useAlpha, useColor, autoUpdateProperties;
    public float alpha = 1;
    public Color color = Color.White;

    public float Alpha
    {
        get => alpha;
        set
        {
            alpha = value;
            foreach (var image in imgs)
                image.SetAlpha(value);
        }
    }

    public Color Color
    {
        get => color;
        set
        {
            color = value;
            foreach (var image in imgs)
                image.Tint = value;
        }
    }

    public void UpdateProperties()
    {
        // The first image stands for the whole list, so a change to another one alone goes
        // unnoticed.
        if (imgs.Count == 0 || imgs[0] == null)
            return;
        if (useColor && imgs[0].Tint != color)
            Color = color;
        // This comes after the colour, whose own alpha would otherwise replace this one.
        if (useAlpha && imgs[0].Tint.A != alpha)
            Alpha = alpha;
    }

    public void GetAllVisibleIMGs() => imgs = Host.AllInChildren<Image>();

    protected override void OnFrame()
    {
        if (autoUpdateProperties)
            UpdateProperties();
    }
}
