/*
 * Shows a skin in one of its numbered variants, with a line for each bonus the number brings.
 * ShowVar comes first: it sets the skin and asks for the variants' pictures. NextRandom draws six
 * digits and OnEndEdit_Id reads a typed number, and both end in RenderVar, which dresses the skin
 * and writes the texts. Until the pictures arrive, or if one bundle is missing, Dress turns the
 * hues instead.
 */
namespace Torvane;

/// <summary>Draws variants of a skin by chance, or shows the one whose number is typed. Each digit turns the colours of one part.</summary>
public class WKUI_SkinVariant : Component
{
    /// <summary>The lowest and the highest digit of each rarity, and how often it comes.</summary>
    static readonly (int Low, int High, float Rate)[] parts = [(0, 2, 0.5f), (3, 5, 0.32f), (6, 7, 0.15f), (8, 9, 0.03f)];

    static readonly string[] colors = ["58B3FF", "52EE67", "FFC01A", "FF49F2"];

    public WKShipSkin skin;
    public TextBox txtName;
    public Label txtOptions;

    /// <summary>Pictures by the digit of a part; null where there are none to be had.</summary>
    Dictionary<string, Picture>[] spriteVariants;

    /// <summary>For developers: its number, its bonuses, and a button to the next one.</summary>
    internal static Sheet Panel(out WKUI_SkinVariant variants)
    {
        var made = variants = new();
        return new Sheet("Variants")
        {
            made,
            new TextBox(230, height: 52) { Ended = made.OnEndEdit_Id }.At(-75, 0).Out(out made.txtName),
            new SmallButton(Text("btn_next"), made.NextRandom, 140).At(125, 0),
            new Label("", 24, width: 420, height: 100).At(0, -84).Out(out made.txtOptions),
        };
    }

    public void ShowVar(WKShipSkin targetSkin)
    {
        skin = targetSkin;
        (txtName.Text, txtOptions.Text, spriteVariants) = ("#0", "", null);
        // The fields must be reset before this call: with cached bundles the callback runs at
        // once, and a later reset would wipe its result. Ships count from 1 here, but from 0 in
        // shipIndex.
        WKDownloadManager.LoadShipSpriteBundles(skin.shipIndex + 1, skin.skinIndex, 1, found =>
        {
            // An answer may arrive after another skin has been put on view; it must not give that
            // one foreign pictures.
            if (skin == targetSkin)
                spriteVariants = found;
        });
        Host.SetActive(true);
    }

    public void Hide() => Host.SetActive(false);

    public void NextRandom()
    {
        var id = 0L;
        // Drawn from the highest digit down: 3, 0, 0, 7, 1, 2 make 300712. Leading zeros vanish
        // from the number, but DigitOf still gives 0 for them.
        for (var part = 0; part < WKBlockchainManager.PART_COUNT; part++)
            id = id * 10 + Draw();
        RenderVar(id);
    }

    public void RenderVar(long id)
    {
        Dress(id);
        txtName.Text = $"#{id}";
        txtOptions.Text = GetOptions(WKBlockchainManager.GenOption(skin.shipIndex + 1, skin.skinIndex, id));
    }

    /// <summary>Where no pictures are to be had, the skin's own take other colours.</summary>
    void Dress(long id)
    {
        skin.GenRendererPairs();
        // Parts take digits from the right in the order of the keys, and start over after six.
        // With 300712 the first part gets 2, the second 1, and a seventh 2 again.
        var digits = skin.spriteRendererPairs.Keys.Select((name, part) => (name, digit: WKBlockchainManager.DigitOf(id, part % WKBlockchainManager.PART_COUNT)))
            .ToDictionary();
        // Digit 0 picks the first bundle, 9 the tenth. A part that its bundle does not name gets
        // its original picture back, so nothing of the variant before remains.
        if (spriteVariants != null)
            skin.SetPartVars(digits.ToDictionary(static part => part.Key,
                part => spriteVariants[part.Value].GetValueOrDefault(part.Key) ?? skin.oriSkinSprites[skin.spriteRendererPairs[part.Key][0]]));
        // Digit 7 turns the hue by 0.7. With pictures it goes back to 0, which also undoes a turn
        // made before they arrived.
        foreach (var (name, sprites) in skin.spriteRendererPairs)
            foreach (var sprite in sprites)
                sprite.OwnLook.Hue = spriteVariants == null ? digits[name] / 10f : 0;
    }

    [Tests("Skins")]
    static (string, Action)[] Tests() =>
    [
        ("Downloaded variant N of the skin on view",
            static () =>
                WKShipSkinController.currentUIShipSkinCtrl.OrNull()?.currentSkin?.LoadVariant(WKDebugHotkey.Number,
                    static isThere => ToastManager.Show(isThere ? "It is on" : "There is none"))),
        ("Forget downloaded variants", WKDownloadManager.ClearCache),
    ];

    public void OnEndEdit_Id(string text)
    {
        // Text that is no whole number from 0 to 4294967295 leaves the view alone. Digits above
        // the sixth do not reach the colours.
        if (uint.TryParse(text.Replace("#", ""), out var id))
            RenderVar(id);
    }

    static int Draw()
    {
        var luck = Rand.Value;
        // The test itself uses up the luck, so the order of the rates counts: 0.6 less 0.5 leaves
        // 0.1, less 0.32 falls below zero, and the digit is 3 to 5. The last rarity catches a rest
        // left by rounding.
        var (low, high, _) = parts.FirstOrDefault(one => (luck -= one.Rate) <= 0, parts[^1]);
        return Rand.Range(low, high + 1);
    }

    internal static string GetOptions(SkinVariantData made) => string.Join("\n", new[]
    {
        (made.dm, "damage"), (made.fi, "fire rate"), (made.ar, "bullet speed"),
    }
        .Where(static one => one.Item1 > 0).Select(static one => $"<color=#{GetColor(one.Item1)}>{one.Item1}% {one.Item2}</color>"));

    /// <summary>
    /// One colour for each ten percent: 10 gives index 0, 11 gives 1, and all from 31 up share the
    /// last.
    /// </summary>
    internal static string GetColor(int percent) => colors[Math.Clamp((percent - 1) / 10, 0, colors.Length - 1)];

    [GalleryPage("Ships/Variants of a skin")]
    static SceneObject Example()
    {
        var loader = new WKShipSkinLoader();
        return new("Page")
        {
            new StarBackground(),
            new SceneObject("Ship", at: new(0, 1.4f), scale: 0.03f) { loader },
            new Canvas("Screen") { Panel(out var variants).At(0, -240) }.Host,
            new PopupPages.Opener
            {
                open = () =>
                {
                    // ShowVar goes first, as NextRandom dresses the skin that it sets.
                    variants.ShowVar(loader.LoadShipSkin(1, 1, 0));
                    variants.NextRandom();
                },
            },
        };
    }
}
