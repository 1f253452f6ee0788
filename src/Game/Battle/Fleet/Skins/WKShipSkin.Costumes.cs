namespace Torvane;

/// <summary>
/// What a costume, or the golden power of a battle, changes on the skin. Each change
/// begins with the skin as it is by itself, so that nothing of the last one stays behind.
/// </summary>
public partial class WKShipSkin
{
    const string Golden = "golden";

    /// <summary>The parts that a costume colours.</summary>
    public List<SpriteRenderer> sprShip = [];

    /// <summary>By the costume: what only that one has.</summary>
    public WKShipCostume[] costumes = new WKShipCostume[SyncDataUtil.MAX_COSTUME_SHIP + 1];

    /// <summary>Parts that stand elsewhere, and those that lie before or behind others, while a costume is on.</summary>
    public List<PartTransform> costumeTransforms = [];
    public List<CostumeSorting> costumeSortings = [];

    /// <summary>Some costumes are a whole skin, which is shown in this one's place.</summary>
    public WKShipSkin costumeExtension;
    public Dictionary<ShipCostume, WKShipSkin> costumeExtensions = [];
    public bool isCostumeExtension;

    /// <summary>Set by a template that is always shown in one costume.</summary>
    public int forceCostume = -1;

    /// <summary>The last choice, also where it is hidden for now.</summary>
    public int selectedCostume;

    public bool isCostume;

    /// <summary>Null are the usual ones.</summary>
    public LocalCostumeConfig.Ship10BallSprites ship10ballsprites;

    readonly Dictionary<SpriteRenderer, Picture> cacheBaseSprite = [];
    readonly List<Action> putBack = [];
    Animator oriAnim;
    List<Animator> oriAnims;

    static UIHexPower GoldenPower => UIGameplay.instance is { uiZarozedPower: { Host.Active: true } power } ? power : null;

    /// <summary>Those that fly beside ship 13 in a battle.</summary>
    static BladeShip13[] Blades =>
        Player.Instance != null && MiniShipManager.instance is { blade13Left: { } left, blade13Right: { } right } ? [left, right] : [];

    /// <summary>The skins of the hangar are shown as they are.</summary>
    static bool ShowsPlainSkins => UIUpgradeShip.instance is { uiMainSkin: { Active: true } };

    /// <param name="forcedCostumeIndex">-1 is the costume that the player has chosen.</param>
    public void SetCostume(bool isUI, int forcedCostumeIndex)
    {
        TakeOffCostume();
        var costume = forcedCostumeIndex >= 0 ? forcedCostumeIndex : forceCostume >= 0 ? forceCostume : ChosenCostume();
        var look = CostumeLook.Of(shipIndex + 1, costume);
        var isGolden = GoldenPower is { levelPower: > 0 };
        if (shipIndex == Ship13 && !isUI)
            Array.ForEach(Blades, blade => blade.ChangeGolden(isGolden));
        if (isGolden && look is not { HasOwnPictures: true })
        {
            Paint(Golden);
            return;
        }
        selectedCostume = costume;
        if (look != null && !(isUI && ShowsPlainSkins))
        {
            PutOn(look);
            if (isGolden)
                costumeExtension?.Paint(Golden);
        }
        SetCostumeSpecialParts(isCostume ? costume : 0);
        if (spriteGlowGroup != null)
            spriteGlowGroup.BrightnessMult = evolveLevel == ShiningLevel && canShine ? GlowBrightness : 0;
    }

    /// <summary>The balls of ship 10 and the blades of ship 13 are no pictures of their skin, and follow the costume too.</summary>
    void SetCostumeSpecialParts(int costumeSelect)
    {
        if (shipIndex == Ship13)
        {
            foreach (var blade in Host.AllInChildren<UIBladeShip13>(inactive: true))
                blade.SetCostume(costumeSelect);
            Array.ForEach(Blades, blade => blade.SetCostume(costumeSelect));
        }
        if (shipIndex != Ship10)
            return;
        ship10ballsprites = LocalCostumeConfig.instance.ship10BallSprites.Find(balls => (int)balls.costume == costumeSelect);
        if (Player.Instance is { ship10Controller: { } controller })
            controller.UpdateBallImages();
    }

    /// <summary>The costume on trial, but not in the hangar, or the one in use.</summary>
    int ChosenCostume()
    {
        var (ship, costume) = ItemManager.costumeTryNow;
        return IconPickUpgrade.instance == null && ship == shipIndex + 1 && costume != 0 ? costume : ItemManager.GetShipCostumeUsing(shipIndex + 1);
    }

    void PutOn(CostumeLook worn)
    {
        isCostume = true;
        if (worn.HasOwnPictures)
            ApplyCostumeExtension(worn.Costume);
        else
            Paint(worn.Palette);
        // A costume is no picture of light, whatever it is worn over.
        var (tint, glitch) = (look.Tint, look.Glitch);
        putBack.Add(() => (look.Tint, look.Glitch) = (tint, glitch));
        (look.Tint, look.Glitch) = (Color.White, default);
        foreach (var part in costumeTransforms.Where(part => part.costumeId == worn.Costume))
        {
            var (place, at, turn, scale) = (part.transform, part.transform.LocalPosition, part.transform.LocalRotation, part.transform.LocalScale);
            putBack.Add(() => (place.LocalPosition, place.LocalRotation, place.LocalScale) = (at, turn, scale));
            (place.LocalPosition, place.LocalRotation, place.LocalScale) = (at + part.pos, turn + part.rot, scale * part.scale);
        }
        foreach (var sorting in costumeSortings.Where(sorting => sorting.costumeId == worn.Costume))
        {
            var (sprite, order) = (sorting.spriteRenderer, sorting.spriteRenderer.Order);
            putBack.Add(() => sprite.Order = order);
            sprite.Order = sorting.order;
        }
        if (worn.Costume == ShipCostume.VIP15)
        {
            UICustomizer.Paint(this, true);
            putBack.Add(() => UICustomizer.Paint(this, false));
        }
        if (costumes[(int)worn.Costume] is { } own)
        {
            own.Show(true);
            putBack.Add(() => own.Show(false));
        }
    }

    void TakeOffCostume()
    {
        isCostume = false;
        RemoveCostumeExtension();
        // The first thing that was changed is put back last: two changes may be to one part.
        for (var i = putBack.Count - 1; i >= 0; i--)
            putBack[i]();
        putBack.Clear();
        Paint(null);
    }

    /// <summary>Gives the colours of a palette to all parts, and to the pieces into which they would fly. Null are the skin's own.</summary>
    internal void Paint(string palette)
    {
        if (cacheBaseSprite.Count == 0)
            foreach (var part in sprShip.Concat(deadExpPieces.Select(static piece => piece.Get<SpriteRenderer>())))
                if (part.Picture?.Path?.StartsWith("ships/", StringComparison.Ordinal) == true)
                    cacheBaseSprite[part] = part.Picture;
        foreach (var (part, own) in cacheBaseSprite)
            part.Picture = palette == null ? own : Atlas.Load(own.Path, palette);
    }

    void ApplyCostumeExtension(ShipCostume costume)
    {
        if (!costumeExtensions.TryGetValue(costume, out var extension) || extension == null)
        {
            // Beside the costume it has what this very skin can do.
            var path = $"ShipSkins/{shipIndex + 1}/{costume}/{skinIndex}";
            if (!Content.Exists(path))
            {
                Log.Warn($"There is no \"{path}\": ship {shipIndex + 1} stays without its costume {costume}.");
                isCostume = false;
                return;
            }
            var made = Content.Load(path).Build();
            made.SetActive(false);
            extension = costumeExtensions[costume] = made.Get<WKShipSkin>();
            (extension.shipIndex, extension.skinIndex, extension.canShine) = (shipIndex, skinIndex, canShine);
            (extension.isUI, extension.isProfile, extension.muted) = (isUI, isProfile, true);
            made.Place(Transform);
            (made.Transform.LocalPosition, made.Transform.LocalRotation, made.Transform.LocalScale) = (default, 0, Vector2.One);
            ctrl?.RelinkCostumeExtension(extension);
        }
        (oriAnim, oriAnims, costumeExtension) = (anim, anims, extension);
        extension.Host.SetActive(true);
        anim.Host.SetActive(false);
        (anim, anims) = (extension.anim, [.. extension.anims]);
    }

    void RemoveCostumeExtension()
    {
        if (costumeExtension == null)
            return;
        (anim, anims) = (oriAnim, oriAnims);
        costumeExtension.Paint(null);
        costumeExtension.Host.SetActive(false);
        costumeExtension = null;
        anim.Host.SetActive(true);
    }

    /// <summary>Where a part stands in a costume, against its usual place.</summary>
    public class PartTransform
    {
        public ShipCostume costumeId;
        public Transform transform;
        public Vector2 pos, scale = Vector2.One;
        public float rot;
    }

    /// <summary>In which order a part is drawn in a costume.</summary>
    public class CostumeSorting
    {
        public ShipCostume costumeId;
        public SpriteRenderer spriteRenderer;
        public int order;
    }
}
