namespace Torvane;

/// <summary>Other pictures for the parts of a skin, which the player downloads, and colours that he chooses.</summary>
public partial class WKShipSkin
{
    public bool hasVariants;
    public int _dlShip = 1, _dlSkin, _dlVariant, _dlVersion = 1;    // what was asked for last

    /// <summary>The parts by the name of the picture that they show; one variant picture serves all of a name.</summary>
    public Dictionary<string, List<SpriteRenderer>> spriteRendererPairs = [];

    public Dictionary<SpriteRenderer, Picture> oriSkinSprites = [];
    public List<CustomizableSpriteRenderer> customizableSpriteRenderers = [];
    public List<Look> customizableColorChanges = [];

    /// <summary>Light behind the ship, on menus only.</summary>
    public SceneObject backdrop;

    public float customizableHue
    {
        get => customizableColorChanges is [var first, ..] ? first.Hue : 0;
        set
        {
            if (customizableColorChanges.Count > 0)
                ApplyCustomization(value);
        }
    }

    /// <summary>Arguments that make no sense leave what was asked for before.</summary>
    public void LoadSkinSprites(int ship, int skin, int variant, int version, Action<bool> callback)
    {
        if (ship > 0)
            _dlShip = ship;
        if (skin >= 0)
            _dlSkin = skin;
        if (variant >= 0)
            _dlVariant = variant;
        if (version > 0)
            _dlVersion = version;
        GenRendererPairs();
        WKDownloadManager.LoadShipSprites(_dlShip, _dlSkin, _dlVariant, _dlVersion, spriteRendererPairs, callback);
    }

    public void GetBaseSRs()
    {
        baseSRs = [.. Host.AllInChildren<SpriteRenderer>(inactive: true).Where(IsPart)];
        oriSkinSprites = baseSRs.ToDictionary(static sprite => sprite, static sprite => sprite.Picture);
    }

    public void GenRendererPairs()
    {
        if (spriteRendererPairs.Count > 0)
            return;
        if (baseSRs.Count == 0)
            GetBaseSRs();
        foreach (var parts in baseSRs.Where(static sprite => sprite.Picture?.Path != null).GroupBy(static sprite => sprite.Picture.Path))
            spriteRendererPairs.Add(parts.Key, [.. parts]);
    }

    /// <summary>Pictures by the name of those that they replace.</summary>
    public void SetPartVars(Dictionary<string, Picture> partVars)
    {
        foreach (var (name, parts) in spriteRendererPairs)
            if (partVars.TryGetValue(name, out var picture))
                foreach (var part in parts)
                    part.Picture = picture;
    }

    /// <summary>Asks for the pictures of a variant, or puts the skin's own back.</summary>
    /// <param name="variant">0 is the skin itself.</param>
    /// <param name="callback">Hears whether it is there.</param>
    public void LoadVariant(int variant, Action<bool> callback)
    {
        if (variant != 0)
        {
            LoadSkinSprites(shipIndex + 1, skinIndex, variant, 0, callback);
            return;
        }
        if (_dlVariant != 0)
            foreach (var (part, picture) in oriSkinSprites)
                part.Picture = picture;
        _dlVariant = 0;
        callback?.Invoke(true);
    }

    /// <summary>Only its shape is seen, for what is still a secret. Parts with a colour of their own keep it.</summary>
    public void SetAllBlack(bool black)
    {
        var (from, to) = black ? (Color.White, Color.Black) : (Color.Black, Color.White);
        foreach (var sprite in Host.AllInChildren<SpriteRenderer>(inactive: true))
            if (sprite.Color == from)
                sprite.Color = to;
    }

    public void InitializeCustomizables()
    {
        if (customizableColorChanges.Count != customizableSpriteRenderers.Count)
            customizableColorChanges = [.. customizableSpriteRenderers.Select(static one => one.spriteRenderer.OwnLook)];
    }

    /// <param name="hue">A turn round the colour circle; 0 is the skin's own colour.</param>
    public void ApplyCustomization(float hue)
    {
        if (customizableSpriteRenderers.Count == 0)
            return;
        InitializeCustomizables();
        for (var i = 0; i < customizableColorChanges.Count; i++)
        {
            customizableColorChanges[i].Hue = hue;
            customizableColorChanges[i].Grey = 1 - (hue == 0 ? 1 : customizableSpriteRenderers[i].saturation);
        }
    }
}
