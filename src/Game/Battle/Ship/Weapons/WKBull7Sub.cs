namespace Torvane;

/// <summary>Gives a side shot of ship 7 the colours of the ship's skin.</summary>
public class WKBull7Sub : Component
{
    public SpriteRenderer ball;
    public TrailRenderer trail;

    // By skin.
    public Picture[] mainColors = [];
    public Color[] trailColors = [];

    int skinIndex = -1;

    static int Skin => ItemManager.GetSpaceshipSkinIndex(7);

    /// <summary>The skin has changed.</summary>
    public static void RefreshAll()
    {
        foreach (var sub in Scenes.FindAll<WKBull7Sub>())
            sub.SetSkin(Skin, false);
    }

    protected override void OnEnabled() => SetSkin(Skin, false);

    public void SetSkin(int index, bool forced)
    {
        if (index == skinIndex && !forced || index < 0 || index >= mainColors.Length)
            return;
        skinIndex = index;
        ball.Picture = mainColors[index];
        trail.Color = trailColors[index];
    }
}
